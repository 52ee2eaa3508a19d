import {
  asSent,
  beanList,
  type Id,
  listOf,
  noFile,
  noId,
  pageOf,
  plainToClass,
  recordOf,
  textList,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { Refusal } from "../../core/http/Refusal";
import { ClassifyBean, GradeBean, SubjectBean } from "../../school/course/offerBeans";
import { BookingReviewBean, TeacherInfoBean } from "../../school/teacher/teacherBeans";

/** Lessons that a learner books with a teacher out of a lesson-hour package. Times are in Unix seconds. */

export class PeriodOptionsBean {
  grades = beanList(GradeBean);
  courseClassify = beanList(ClassifyBean);
  subjects = beanList(SubjectBean);
}

export class PeriodTeacherBean {
  teacher_id = noId();
  avatar = noFile();
  teacher_name = "";
  introduction = "";
  real_teach_age = asSent(0);
  /** How often the teacher was booked. */
  invite = 0;
}

/** A teacher, as far as bookings go. */
export class InviteTeacherBean extends TeacherInfoBean {
  /** The lesson hours that a booking costs. */
  section_price = 0;
  grade = beanList(GradeBean);
  course_classify = beanList(GradeBean);
  subjects = beanList(GradeBean);
}

export class BookablePeriodBean {
  id = noId();
  teacher_id = noId();
  /** "yyyy-MM-dd" */
  start_play_date = "";
  /** The lesson time of the school's day. */
  timetable_id = noId();
  is_expired = 0;
  /** Who has booked it, 0 for nobody. */
  user_id = noId();
  confirm_at = 0;
  /** 1 online. */
  type = 0;
  start_play = 0;
  end_play = 0;
}

class LessonTimeBean {
  id = noId();
  time_name = "";
}

export class WeekTableBean {
  /** Seven days from Monday on, "yyyy-MM-dd". */
  date = textList();
  invite_course = beanList(BookablePeriodBean);
  course_time = beanList(LessonTimeBean);
}

class ContractItemBean {
  contracts_item_id = noId();
  subject_id = noId();
  sub_name = "";
  /** 1 when a lesson of an outline is chosen, too. */
  is_set_chapters = 0;
}

/** A lesson-hour package of the learner. */
export class OptionalContractBean {
  contracts_id = noId();
  contracts_title = "";
  grade_id = noId();
  grade_name = "";
  classify_id = noId();
  classify_name = "";
  contracts_item = beanList(ContractItemBean);
}

class OutlineLessonBean {
  id = noId();
  title = "";
}

class OutlineChapterBean {
  children = beanList(OutlineLessonBean);
}

class BookingReply {
  /** Why the booking was refused. */
  error = "";
}

/** An empty text doesn't filter. */
export interface PeriodTeacherQuery {
  limit: number;
  page: number;
  grade_id: Id;
  subjects_id: Id;
  course_classify_id: Id;
  start_time: string;
  end_time: string;
  teacher_name: string;
}

export const PeriodAppointmentApi = {
  getPeriodsTeacherOptions: async () =>
    plainToClass(PeriodOptionsBean, await Http.get("/api/app/inviteTeacher/extra")),

  getSearchList: async (query: PeriodTeacherQuery) =>
    pageOf(PeriodTeacherBean, await Http.get("/api/app/inviteTeacher", query)),

  getTeacherInfo: async (teacherId: Id) =>
    recordOf(
      InviteTeacherBean,
      toRecord(await Http.get(path`/api/app/teacher/${teacherId}`)).inviteTeacher,
      { teacher_id: teacherId },
      new Refusal(),
    ),

  /** `week` is 0 for this week, 1 for the next one. */
  getInviteCourse: async (week: number, teacher_id: Id) =>
    plainToClass(
      WeekTableBean,
      await Http.get("/api/app/inviteTeacher/getInviteCourseList", { week, teacher_id }),
    ),

  getOptionalContracts: async (teacherId: Id) =>
    listOf(
      OptionalContractBean,
      await Http.get(path`/api/app/inviteTeacher/optionalContracts/${teacherId}`),
    ),

  async getTeacherEvaluate(teacher_id: Id) {
    const reply = await Http.postToRead("/api/app/teacher/comment", undefined, { teacher_id });
    return listOf(BookingReviewBean, toRecord(reply).inviteComment);
  },

  inviteTeacherOptionalChapter: async (itemId: Id) =>
    listOf(
      OutlineChapterBean,
      await Http.get(path`/api/app/inviteTeacher/optionalChapter/${itemId}`),
    ),

  /** A period can be booked only once, with whichever package. */
  appointClass: async (booking: {
    invite_course_id: Id;
    contracts_item_id: Id;
    chapter_id: Id;
    teacher_id: Id;
  }) =>
    plainToClass(
      BookingReply,
      await Http.postToChange(
        "/api/app/inviteTeacher/inviteTeacherCourse",
        booking,
        {},
        { identity: booking.invite_course_id },
      ),
    ),
};
