import {
  asSent,
  beanList,
  type Id,
  listOf,
  noId,
  pageOf,
  plainToClass,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { OtoTeacherBean } from "../../school/teacher/TeacherItemBean";

/** Lessons with one teacher, booked from the teacher's weekly plan. */

class TeacherLevelBean {
  level_id = noId();
  level_name = "";
}

class AttributeValueBean {
  attr_val_id = noId();
  attr_val_name = "";
}

export class TeacherAttributeBean {
  attr_name = "";
  child = beanList(AttributeValueBean);
}

export class OtoOptionsBean {
  otoTeacherLevel = beanList(TeacherLevelBean);
  attrList = beanList(TeacherAttributeBean);
}

export class SlotBean {
  oto_course_id = noId();
  /** In Unix seconds. */
  start_play = 0;
  /** An `InviteStatusEnum` value. */
  invite_status = 0;
}

export const InviteStatusEnum = { OPEN: -1, FREE: 0, FULL: 1, OWN: 2, OVER: 3 } as const;

export class BookingBean {
  teacher_name = "";
  /** As the school writes it; 0 is free. */
  section_price = asSent(0);
}

/** What teachers are searched by. Empty texts don't narrow the search. */
export interface OtoQuery {
  limit: number;
  page: number;
  teacher_name: string;
  start_time: string;
  end_time: string;
  level_id: Id;
  attr_val_id: string;
}

export const AppointmentApi = {
  getOtoCourseOptions: async () =>
    plainToClass(OtoOptionsBean, await Http.get("api/app/otoCourseOptions")),

  getSearchList: async (query: OtoQuery) =>
    pageOf(OtoTeacherBean, await Http.get("api/app/otoCourse", query)),

  /** The slots of one day of this week or the next. Refused where the day takes no bookings. */
  getTeacherInvite: async (day: {
    teacher_id: Id;
    /** From 1 for Monday. */
    week_day: number;
    is_next: 0 | 1;
  }) =>
    listOf(SlotBean, toRecord(await Http.postToRead("/api/app/teacher/invite", day)).otoCourseList),

  getInviteConfirm: async (oto_course_id: Id) =>
    plainToClass(
      BookingBean,
      await Http.postToRead("/api/app/oto/inviteConfirm", { oto_course_id }),
    ),
};
