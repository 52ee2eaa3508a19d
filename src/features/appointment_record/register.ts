import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const appointmentRecord = {
  routes: {
    appointmentRecordList: {
      path: "appointment_record_list",
      title: "约课记录",
      screen: NotBuiltScreen,
    },
  },
  tabs: {
    appointmentRecordList: { path: "appointmentRecordList", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
