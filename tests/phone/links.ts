/*
 * Maps the names of screens to the parameters they are opened with. The type does the checking:
 * Demanding requires an entry for each route that can't do without parameters, and Partial allows
 * one for the others. Either way an entry must have the shape its route declares, and a name that
 * isn't a route is refused. At run time it is a plain object, and looking up a screen without an
 * entry gives undefined.
 */
import type { Routes } from "../../src/core/router/routes";

/** The routes that say nothing without parameters. */
type Demanding = {
  /**
   * Record<never, never> is the empty object type. If it fits a route's parameters, as with { id?:
   * number }, the key is mapped to never and disappears from the type. With { id: number } it
   * doesn't fit, so the name stays and its entry is required. Making an optional parameter
   * required can therefore stop this object from compiling.
   */
  [Name in keyof Routes as Record<never, never> extends Routes[Name] ? never : Name]: Routes[Name];
};

/**
 * Shared by certificateShow, share, web and webView, so another address here changes what all four
 * open with.
 */
const page = "http://school.test/demo/media/pay.html";

/**
 * With what a learner comes to a screen: ids of the demo school. A screen that needs parameters doesn't compile
 * without its line here; any other may have one.
 */
export const links: Demanding & Partial<Routes> = {
  BookDetail: { id: 1 },
  ExamScanCode: { exam_id: 14002 },
  PractiseScanCode: { question_id: 12001 },
  PeriodsTeacherDetail: { teacher_id: 5 },
  appointment_plan: { id: 1 },
  answer: { id: 1 },
  bigImage: { images: [{ url: "http://school.test/demo/media/banner-1.jpg" }] },
  bindMobile: { openid: "openid", unionid: "unionid", type: 1 },
  certificateShow: { url: page },
  classPackageDetail: { id: 401 },
  classesDetail: { id: 201 },
  communicate: { id: 1, teacher_id: 3 },
  consultation: { id: 1 },
  consultationDetail: { data: { id: 1 } },
  contractOutline: { contracts_id: 41 },
  couponGoods: { type: 1, id: 1 },
  couponShare: { id: 1 },
  courseDetail: { id: 101 },
  custom: { id: 1 },
  discountDetail: { course_id: 101, discount_id: 1 },
  homeworkDetail: { id: 1 },
  homeworkReport: { id: 4 },
  landing: { id: 1 },
  lessonDetail: { id: 501 },
  livePlay: { course_id: 110, chapter_id: 11001 },
  packageCourseDetail: { id: 301 },
  packageTre: { id: 401 },
  orderCoursePackageRefund: { order_id: 7 },
  orderDetail: { order_id: 3 },
  orderLogisticsDetail: { logistics_number: "SF1024668800123" },
  orderPeriodPackageRefund: { order_id: 12 },
  orderRefund: { order_id: 6 },
  orderRefundRecord: { order_number: "1" },
  pay: { order_id: 1 },
  payConfirm: { id: 102, type: 1 },
  payMiddle: { pay_type: "1", payment_number: "1", order_id: 1 },
  point: { bank_id: 17001 },
  practiseExamDetail: { id: 903 },
  practiseExamRecord: { id: 903 },
  practiseExamReport: { id: 15102 },
  periodsClassAction: {
    invite_course_id: 20810051,
    teacher_id: 5,
    section_price: 1,
    type: 1,
    start_play: 0,
    end_play: 2700,
  },
  practisePaperDetail: { id: 1101 },
  practisePaperInfo: { package_id: 1104, exam_id: 14002 },
  practisePoint: { id: 13002 },
  practiseRank: { report_id: 15102, type: 1 },
  practiseReport: { id: 15001 },
  practiseTestQuestion: { report_id: 15106, id: 907 },
  practiseSpecial: { id: 13004 },
  questionnaireSuccess: { code: "plan" },
  scheduleComment: { id: 1, role: "student", type: 1 },
  scheduleCommunicate: { id: 2 },
  share: { id: 101, shareUrl: page },
  shortDistributionChain: { n: "1" },
  studyDetail: { course_id: 110 },
  studyPictureCourse: { chapter_id: 10101 },
  teacherDetail: { id: 1 },
  tip: { id: 101, type: 1 },
  video: { course_id: 110, chapter_id: 11001 },
  videoPlay: { url: "http://school.test/demo/media/lesson.mp4" },
  web: { uri: page },
  webView: { uri: page },
};
