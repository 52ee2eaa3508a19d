/*
 * Turns the server's address keys and channel types into route keys through two maps built once
 * from the same rows. Each row gives one address key, its route and any number of types. Both
 * lookups answer "" for what they don't know, which `MainRouterHelper.route` takes as nothing to
 * open.
 */
import type { TabName } from "../../core/router/routes";
import { RouterTypeEnum as Type } from "../main/mainVocabulary";

/** The server names screens by address keys and by the channel types of home floors; both map to route keys. */

type Row = [url: string, router: TabName, ...types: number[]];

// A later row wins over an earlier one with the same address key or type.
const ROWS: Row[] = [
  ["CourseClassify", "courseClassifyList", Type.COURSE_1, Type.COURSE_2],
  ["CourseType", "courseTypeList", Type.COURSE_1, Type.COURSE_2],
  ["Course", "courseList", Type.COURSE_1, Type.COURSE_2],
  ["SmallVideo", "smallVideo", Type.LESSON],
  ["Test", "homeExamList", Type.EXAM],
  ["Person", "person"],
  ["Oto", "appointment"],
  ["Index", "index"],
  ["Record", "appointmentRecordList"],
  ["Group", "group"],
  ["ShowTeachers", "teacher", Type.TEACHER_3, Type.TEACHER_4],
  ["InviteTeacher", "periodAppointment"],
  ["GoodsList", "goods", Type.GOODS],
  ["EbookList", "ebook", Type.EBOOK],
  ["News", "news", Type.NEWS],
  ["Library", "library"],
  ["Community", "community"],
  ["Practise", "practise"],
  ["Sign", "sign", Type.SIGN],
  ["Homework", "homework", Type.HOMEWORK],
  ["MyCourse", "study"],
  ["Periods", "periods", Type.COURSE_PERIOD_PACKAGE],
  ["CoursePackage", "coursePackage", Type.COURSE_PACKAGE],
  ["OpenCourse", "openCourseList", Type.OPEN_COURSE],
  ["Classes", "classes", Type.CLASSES],
  ["StudyCalendar", "studyCalendar", Type.STUDY_CALENDAR],
  ["IntegralStore", "integralMall", Type.INTEGRAL_MALL],
  ["Message", "messageList", Type.MESSAGE],
  ["Vip", "vip", Type.VIP],
  ["CouponList", "homeCouponList", Type.COUPON],
];

const urlToRouterDict = new Map(ROWS.map(([url, router]) => [url, router]));
/**
 * One pair for each type of a row; rows without types add none. COURSE_1 stands in three rows, and
 * the last of them makes it "courseList", while "CourseClassify" and "CourseType" still reach
 * their own screens by address. Moving the "Course" row up would change that.
 */
const typeToRouterDict = new Map(
  ROWS.flatMap(([, router, ...types]) => types.map((type) => [type, router] as const)),
);

export const RouterMappingHelper = {
  // The match is exact and case-sensitive, so a caller cuts off any query first, as `mainTabs`
  // does. Web addresses are told by their prefix before the map is asked.
  getRouterByUrl: (url: string): TabName | "" =>
    url.startsWith("http") ? "url" : (urlToRouterDict.get(url) ?? ""),
  getRouterByType: (type: number): TabName | "" => typeToRouterDict.get(type) ?? "",
};
