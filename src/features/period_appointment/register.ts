/*
 * Describes the booking feature as one object that satisfies Feature: five routes, one tab and the
 * texts. Each screen is given to lazyScreen as a dynamic import rather than imported statically.
 * The route keys have to match those declared in Routes, since routeTo and the screens' params go
 * by the same names.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * The route and the tab share this one lazy screen and the same path, so the import is wrapped
 * just once.
 */
const searchScreen = lazyScreen(() => import("./search/PeriodAppointmentScreen"));

export const periodAppointment = {
  routes: {
    periodAppointment: {
      path: "period_appointment",
      title: texts.period_appointment,
      screen: searchScreen,
    },
    periodAppointmentSearch: {
      path: "period_appointment_search",
      title: "搜索",
      screen: lazyScreen(() => import("./search/PeriodAppointmentSearchScreen")),
    },
    PeriodsTeacherDetail: {
      path: "periods_teacher_detail",
      title: texts.periods_teacher_detail,
      screen: lazyScreen(() => import("./teacher/PeriodsTeacherDetailScreen")),
    },
    periodsClassAction: {
      path: "periods_class_action",
      title: texts.periods_class_action,
      screen: lazyScreen(() => import("./booking/PeriodClassActionScreen")),
    },
    appointSuccess: {
      path: "appoint_success",
      title: texts.appoint_success,
      screen: lazyScreen(() => import("./booking/AppointSuccessScreen")),
    },
  },
  tabs: {
    periodAppointment: { path: "period_appointment", screen: searchScreen },
  },
  texts,
} satisfies Feature;
