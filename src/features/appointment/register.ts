/*
 * Declares the routes, tab and texts of the feature. The screens are imported lazily, and
 * "satisfies" checks the shape while keeping the exact keys.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, so both show the same lazy component.
 */
const searchScreen = lazyScreen(() => import("./AppointmentScreen"));

export const appointment = {
  routes: {
    appointment: { path: "oto", title: texts.appointment, screen: searchScreen },
    appointment_search: {
      path: "appointment_search",
      screen: lazyScreen(() => import("./AppointmentSearchScreen")),
    },
    appointment_plan: {
      path: "appointment_plan",
      title: texts.appointment_detail,
      screen: lazyScreen(() => import("./plan/AppointmentPlanScreen")),
    },
  },
  tabs: {
    appointment: { path: "appointment", screen: searchScreen },
  },
  texts,
} satisfies Feature;
