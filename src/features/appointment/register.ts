import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const appointment = {
  routes: {
    appointment: { path: "oto", title: "一对一约课", screen: NotBuiltScreen },
    appointment_search: { path: "appointment_search", screen: NotBuiltScreen },
    appointment_plan: { path: "appointment_plan", title: "预约详情", screen: NotBuiltScreen },
  },
  tabs: {
    appointment: { path: "appointment", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
