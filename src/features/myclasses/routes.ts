import type { Id } from "../../core/beans";

/** What the page of a class hands to the pages of what belongs to it. */
export interface ClassParams {
  classId: Id;
  course_id?: string;
  className?: string;
  group_id?: Id;
  /** The record of the class. */
  classInfo?: object;
}

declare module "../../core/router/routes" {
  interface Routes {
    myClasses: Record<never, never>;
    myClassDetail: { id: Id };
    myClassAnnoucement: { id: Id };
    /** `content` is HTML, which no address brings. The class and the time find it again. */
    myAnnoucementDetail: { content?: string; class_id?: Id; created_at?: number };
    myClassFile: ClassParams;
    myClassesCourse: ClassParams;
    myClassMeeting: ClassParams;
    classLeave: {
      class_id: Id;
      course_id: Id;
      course_periods_id: Id;
      course_title: string;
      period_title: string;
      /** 1 when the head teacher decides. */
      is_approve: number;
    };
  }
}
