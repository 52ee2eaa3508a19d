/*
 * Registers the records screen both as a route and as a tab, along with the feature's texts. Both
 * share one lazy screen, whose module comes through a dynamic import.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

const screen = lazyScreen(() => import("./AppointmentRecordListScreen"));

export const appointmentRecord = {
  routes: {
    appointmentRecordList: {
      path: "appointment_record_list",
      title: texts.appointmentRecord,
      screen,
    },
  },
  tabs: {
    appointmentRecordList: { path: "appointmentRecordList", screen },
  },
  texts,
} satisfies Feature;
