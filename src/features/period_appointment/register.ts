import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const periodAppointment = {
  routes: {
    periodAppointment: { path: "period_appointment", title: "课时约课", screen: NotBuiltScreen },
    periodAppointmentSearch: {
      path: "period_appointment_search",
      title: "搜索",
      screen: NotBuiltScreen,
    },
    PeriodsTeacherDetail: {
      path: "periods_teacher_detail",
      title: "约课讲师详情",
      screen: NotBuiltScreen,
    },
    periodsClassAction: {
      path: "periods_class_action",
      title: "课时包约课",
      screen: NotBuiltScreen,
    },
    appointSuccess: { path: "appoint_success", title: "提交成功", screen: NotBuiltScreen },
  },
  tabs: {
    periodAppointment: { path: "period_appointment", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
