import { WaitingEvent } from "../../core/WaitingEvent";

/** What the study centre, the study calendar and the micro-lessons share with other features. */

/** The lists of the study tab. */
export const MY_STUDY_COURSE_TYPE_OPEN = 0;
export const MY_STUDY_COURSE_TYPE_HIDE = 1;
export const MY_STUDY_COURSE_TYPE_EXPIRE = 2;

/** The learner has hidden a course or taken it back; data `{ refresh: true }`. */
export const UPDATE_COURSE_STUDY_LIST = "update_study_list";
/** The study detail reloads. */
export const UPDATE_COURSE_STUDY_DETAIL = "update_study_detail";
/** The study calendar reloads. */
export const UPDATE_COURSE_CALENDAR_LIST = "update_calendar_list";
/** A payment leads to the study tab, which then shows the poster of the school's WeChat account. */
export const coursePaid = new WaitingEvent<undefined>();

/** The list of micro-lessons reloads. */
export const LESSON_LIST_KEY = "LESSON_LIST_KEY";
/** The micro-lesson on show reloads. */
export const LESSON_DETAIL_KEY = "LESSON_DETAIL_KEY";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [UPDATE_COURSE_STUDY_LIST]: { refresh: true } | undefined;
    [UPDATE_COURSE_STUDY_DETAIL]: true;
    [UPDATE_COURSE_CALENDAR_LIST]: boolean | undefined;
    [LESSON_LIST_KEY]: boolean | undefined;
    [LESSON_DETAIL_KEY]: boolean | undefined;
  }
}
