import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    homework: { classId?: Id };
    homeworkSearch: object;
    homeworkDetail: { id: Id };
    /** `status` is the one of the list from which the report was opened. */
    answer: { id: Id; is_analysis?: number; status?: Id };
    homeworkReport: { id: Id; status?: Id };
  }
}
