import type { Id, PlainRecord } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    teacher: { recommend?: Id };
    teacherDetail: { id: Id };
    teacherSearch: object;
    /** `myConsult` 1 shows the learner's own consultations, `id` those of one teacher. */
    consultingCenter: { id?: Id; myConsult?: Id };
    consultation: { id: Id };
    /** The ids are for when a browser loads the page anew: its address doesn't hold the question itself. */
    consultationDetail: {
      data?: PlainRecord;
      id?: Id;
      teacher_id?: Id;
      isAll?: "1" | "0";
      isMyConsult?: "1" | "0";
    };
  }
}
