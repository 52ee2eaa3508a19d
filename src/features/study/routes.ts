import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** `type` is one of the `MY_STUDY_COURSE_TYPE_…` lists. */
    study: { type?: number };
    studyDetail: {
      course_id?: Id;
      /** "0" signs the contract of the class, not of the course. */
      isCourseDetail?: "0" | "1";
      /** "1" for a course that is studied in a class. */
      isClassCourse?: "1";
      class_id?: Id;
      classInfo?: object;
      /** Opens the course of one lesson. */
      periods_id?: Id;
    };
    studyCalendar: Record<never, never>;
    /** `content` is HTML, which no address brings. */
    studyPictureCourse: { chapter_id: Id; content?: string };
    /** The pages on which a browser plays lessons: films, the school's web rooms, and an invitation to the app. */
    /** With `isSmallCourse` the chapter is a micro-lesson. */
    video: { chapter_id: Id; course_id: Id; isSmallCourse?: "1" };
    livePlay: {
      course_id: Id;
      chapter_id: Id;
      period_id?: Id;
      /** What the room is asked for with: a `RoomTypeEnum` value, and what it needs. */
      type?: number;
      arrange_id?: Id;
      meeting_id?: Id;
    };
    playMiddle: { chapter_id?: Id; period_id?: Id; arrange_id?: Id; course_id?: Id };
  }
}
