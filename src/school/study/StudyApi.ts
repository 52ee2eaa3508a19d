import {
  type Id,
  isRecord,
  listOf,
  type PlainRecord,
  plainToClass,
  readFile,
  readId,
  readOrNull,
  textsOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { checkEmpty } from "../../core/text/checkEmpty";
import { MineExamBean } from "../exam/examBeans";
import { CalendarLessonBean } from "./CalendarLessonBean";
import {
  ChapterDatumBean,
  CourseExamBean,
  CourseList,
  StudyBean,
  StudyComment,
  StudyDetailBean,
  StudyQrcodeBean,
} from "./studyBeans";

/** Which of the learner's courses a list shows. */
export type StudyListKind = "open" | "hidden" | "expire";

/** What a day holds. */
export type CalendarEntry = CalendarLessonBean | MineExamBean;

/** The `periods_type` of an exam. */
const EXAM_TYPE = 20;

const readEntry = (entry: PlainRecord): CalendarEntry =>
  Number(entry.periods_type) === EXAM_TYPE
    ? plainToClass(MineExamBean, entry)
    : plainToClass(CalendarLessonBean, entry);

export const StudyApi = {
  // The learner's courses

  /** One address gives the kinds of all courses, and the courses of kind 1. */
  getMyStudyTabs: async (type: StudyListKind = "open") =>
    plainToClass(StudyBean, await Http.get("api/app/myStudy/1", { type })),

  async getMyStudyList(courseKind = 2, type: StudyListKind = "open"): Promise<CourseList[]> {
    const reply = await Http.get(path`api/app/myStudy/${courseKind}`, { type });
    return listOf(CourseList, toRecord(reply).courseList);
  },

  /** Hides a course from the list, or takes it back. */
  handleMyStudy: (courseId: Id = 0) => Http.delete(path`api/app/myStudy/course/${courseId}`),

  // One course

  async getMyStudyDetail(courseId: Id = 0): Promise<StudyDetailBean> {
    const reply = await Http.get(path`api/app/myStudy/course/${courseId}`);
    const detail = plainToClass(StudyDetailBean, reply);
    if (detail.course) detail.course.course_id ||= readId(courseId);
    return detail;
  },

  /** The course of one lesson. */
  getPeriodsDetail: async (periods_id: Id = 0) =>
    plainToClass(StudyDetailBean, await Http.postToRead("api/app/periodsCode", { periods_id })),

  getStudyCourseQrcode: async (courseId: Id = 0) =>
    plainToClass(StudyQrcodeBean, await Http.get(path`api/app/myStudy/courseQrcode/${courseId}`)),

  getExaminationListInfo: async (courseId: Id) =>
    listOf(
      CourseExamBean,
      await Http.get(path`api/app/course/getTest/${courseId}`, {}, { isForLearners: true }),
    ),

  /** Whether the school has barred the learner from the course. */
  async playLimit(courseId: Id): Promise<boolean> {
    const reply = await Http.get(path`api/app/course/limit/visit/${courseId}`);
    return Boolean(Number(toRecord(reply).limit));
  },

  // Ratings

  getStudyComment: async (courseId: Id = 0) =>
    readOrNull(StudyComment, await Http.get(path`api/app/myStudy/comment/${courseId}`)),

  /** `type` is 5 for a picture course, otherwise 1. Tells whether the rating was kept. */
  async handleStudyComment(rating: {
    grade: number;
    content: string;
    course_id: Id;
    type: 1 | 5;
  }): Promise<boolean> {
    return !checkEmpty(toRecord(await Http.postToChange("api/app/myStudy/comment", rating)).id);
  },

  // Lessons

  /** The rich text of a picture lesson. */
  async getChapterInfo(chapterId: Id): Promise<string> {
    const reply = await Http.get(path`api/app/chapterInfo/${chapterId}`);
    return String(toRecord(reply).course_content ?? "");
  },

  /** A material of a lesson; `index` is its place among them, counted from 1. */
  getChapterDatum: async (datumId: Id, index: number) =>
    plainToClass(ChapterDatumBean, await Http.get(path`api/app/chapterDatum/${datumId}/${index}`)),

  /** The address of a material that has none of its own; empty when there is none. */
  async getFileUrlForFileId(video_id: Id): Promise<string> {
    const reply = await Http.get("api/app/user/CourseWare/video/preview", { video_id });
    return readFile(toRecord(Array.isArray(reply) ? reply[0] : undefined).url);
  },

  /** Asks for leave from a lesson of a class. */
  postAppLeave: (leave: {
    leave_cause: string;
    uid: Id;
    class_id: Id;
    course_id: Id;
    course_periods_id: Id;
  }) => Http.postToChange("api/app/leave", leave),

  // The calendar

  /** The days of a month ("2026-03") that have lessons or exams, as "2026-03-08". */
  getStudyCourseSchedule: async (date = "") =>
    textsOf(await Http.get("api/app/study/schedule", { date })),

  /** The lessons and exams of the day that a moment (Unix seconds) falls on. */
  async getStudyCourseLiveTime(time = 0): Promise<CalendarEntry[]> {
    const reply = await Http.get(path`api/app/study/live/${time}`);
    return Array.isArray(reply) ? reply.filter(isRecord).map(readEntry) : [];
  },
};
