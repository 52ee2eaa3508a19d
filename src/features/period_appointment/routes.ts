import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    periodAppointment: Record<never, never>;
    periodAppointmentSearch: Record<never, never>;
    PeriodsTeacherDetail: { teacher_id: Id };
    /** A free period of a teacher. */
    periodsClassAction: {
      invite_course_id: Id;
      teacher_id: Id;
      /** The lesson hours that it costs. */
      section_price: number;
      /** 1 online. */
      type: number;
      start_play: number;
      end_play: number;
    };
    appointSuccess: { teacher_id?: Id };
  }
}
