/*
 * Serves the study pages: a learner's courses, the detail of one course, its exams, materials,
 * leave and ratings, and a calendar of what is ahead. Most course pages check ownership first, and
 * lessons marked as free to try are let through without it. Whether a course is hidden or barred
 * is kept in an enrolment record per learner and course, which may not exist yet. Leave and
 * ratings are rows of their own, and the routes here check for an earlier one before they add
 * another.
 */
import { asOwnClass, asPeriod } from "../aliases.ts";
import { endOf, owns } from "../cards.ts";
import { earnedWith } from "../certificates.ts";
import { contractOf } from "../contracts.ts";
import { type Course, PUBLIC_COURSE } from "../data/courses.ts";
import type { Exam } from "../data/exams.ts";
import { filmOn } from "../data/media.ts";
import { attemptsOf, isDraft } from "../exams.ts";
import { outlineOf, playType } from "../outline.ts";
import {
  classOf,
  enrolmentOf,
  ownClass,
  ownClasses,
  ownCourses,
  ratingOf,
  studyCard,
} from "../ownCourses.ts";
import {
  type Call,
  del,
  find,
  get,
  insert,
  int,
  ownedBy,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { reward } from "../sales/exchange.ts";

const CLASS = 2;

/** "open", "hidden" or "expire". Public courses stand apart. */
export function coursesOf(call: Call, list: string) {
  const courses = ownCourses(call)
    .map((course) => studyCard(call, course))
    .filter(({ course_id, valid_status }) => {
      // Expiry is decided before hiding, so a hidden course that has expired shows up under expire
      // and not under hidden.
      if (valid_status === 2) return list === "expire";
      // A course without an enrolment record counts as open.
      return enrolmentOf(call, course_id)?.is_hidden ? list === "hidden" : list === "open";
    });
  return {
    courses: courses.filter(({ course_type }) => course_type !== PUBLIC_COURSE),
    publicCourses: courses.filter(({ course_type }) => course_type === PUBLIC_COURSE),
  };
}

function studyDetail(call: Call, course: Course) {
  const { data } = call;
  const learner = signedIn(call);
  if (!owns(call, "course", course.id)) refuse("您还没有报名该课程");
  const card = studyCard(call, course);
  const { chapters, periods } = outlineOf(call, course);
  // The lesson studied most recently in this course. It is undefined for a learner who hasn't
  // started, and both lastStudy fields then become 0.
  const [last] = ownedBy(learner, data.progress)
    .filter(({ lesson_id }) => data.lessons[lesson_id]?.course_id === course.id)
    .sort((left, right) => right.updated_at - left.updated_at);
  // withLeave is used here though it stands below the return; function declarations are hoisted,
  // and it still sees the learner and the course.
  return {
    course: {
      course_id: course.id,
      title: course.title,
      course_type: card.course_type,
      contract_sign: contractOf(call, "course", course.id),
      valid_status: card.valid_status,
      valid_end_timestamp: endOf(call, course),
      status: course.status,
      is_go_to_study: course.is_go_to_study ?? 1,
      is_comment: card.is_comment,
      my_study_status: enrolmentOf(call, course.id)?.is_hidden ? 2 : 1,
      section_num: card.section_num,
      progress_rate: card.progress_rate,
    },
    cert: earnedWith(call, ({ courses }) =>
      courses.some(({ course_id }) => course_id === course.id),
    ),
    chapter: chapters.map((chapter) => ({ ...chapter, child: chapter.child.map(withLeave) })),
    periods: periods.map(withLeave),
    lastStudyChapterId: last?.lesson_id ?? 0,
    lastStudyChapterType: data.lessons[last?.lesson_id ?? 0]?.periods_type ?? 0,
  };

  /** In a class, learners who can't come to a lesson ask for leave. */
  function withLeave<Row extends { id: number; play_type: number }>(row: Row) {
    // At most one leave per learner and lesson is expected, which the leave route ensures by
    // removing an old one before it adds another.
    const leave = Object.values(data.leaves).find(
      ({ lesson_id, learner_id }) => lesson_id === row.id && learner_id === learner.id,
    );
    const isInClass = classOf(call, course.id) !== undefined;
    // leave_allow is 0 outside a class or when play_type is 0. In a class, play_type 1 gives 1 and
    // higher values give 2. The leave route accepts that same play type 1 and no other.
    return {
      ...row,
      leave_status: leave?.status ?? 0,
      leave_allow: !isInClass || !row.play_type ? 0 : row.play_type === 1 ? 1 : 2,
      is_approve: 1,
    };
  }
}

/** 1 until the learner has the course, then 2 to enter, 3 with a report alone, 5 with both. */
function examStatus(call: Call, exam: Exam, courseId: number) {
  // Without the course, earlier attempts aren't looked at and both report ids are 0.
  if (!owns(call, "course", courseId)) return { status: 1, report_id: 0, draft_report_id: 0 };
  const attempts = attemptsOf(call, exam);
  // The first finished attempt in the order of attemptsOf is used, and the first draft on the next
  // line; 0 stands for none.
  const report_id = attempts.find((report) => !isDraft(report))?.id ?? 0;
  const draft_report_id = attempts.find(isDraft)?.id ?? 0;
  // An end time of 0 means that the exam has no end, so it never closes.
  const isClosed = exam.end_time > 0 && exam.end_time < call.now;
  // A finished report gives 5 while the exam is open and 3 once it has closed. A draft alone
  // leaves the status at 2, and its id tells the page that there is one.
  return { status: report_id ? (isClosed ? 3 : 5) : 2, report_id, draft_report_id };
}

export const studyRoutes = [
  get("api/app/myStudy/:kind", (call) => {
    const list = text(call.query.type) || "open";
    const { courses, publicCourses } = coursesOf(call, list);
    const kind = int(call.params.kind);
    // Classes are counted under the open list alone. For the class tab the course list stays
    // empty.
    return {
      typeNum: [
        { type: 1, name: "课程", num: courses.length },
        { type: CLASS, name: "班级", num: list === "open" ? ownClasses(call).length : 0 },
        { type: PUBLIC_COURSE, name: "公开课", num: publicCourses.length },
      ],
      courseList: kind === PUBLIC_COURSE ? publicCourses : kind === 1 ? courses : [],
    };
  }),

  get("api/app/myStudy/course/:id", (call) =>
    studyDetail(call, find(call.data.courses, call.params.id, "课程")),
  ),

  post("api/app/periodsCode", (call) => {
    // A lesson's code opens the study page of its whole course. studyDetail checks ownership, so
    // scanning gives no access by itself.
    const lesson = find(call.data.lessons, asPeriod.read(call.body.periods_id), "课时");
    return studyDetail(call, find(call.data.courses, lesson.course_id, "课程"));
  }),

  del("api/app/myStudy/course/:id", (call) => {
    const learner = signedIn(call);
    const course = find(call.data.courses, call.params.id, "课程");
    if (!owns(call, "course", course.id)) refuse("您还没有报名该课程");
    // The key joins learner and course, so there is one record for each pair.
    const id = `${learner.id}-${course.id}`;
    const known = call.data.enrolments[id];
    // This switches hiding on and off: the first call hides the course, the next one shows it
    // again, and ownership isn't touched. The record is replaced as a whole, so is_barred and
    // is_void have to be carried over or hiding a course would clear them. With no record yet,
    // !undefined gives true and the course is hidden.
    call.data.enrolments[id] = {
      learner_id: learner.id,
      course_id: course.id,
      is_barred: known?.is_barred ?? false,
      is_void: known?.is_void ?? false,
      is_hidden: !known?.is_hidden,
    };
  }),

  get("api/app/myStudy/courseQrcode/:id", (call) => {
    signedIn(call);
    const group = call.data.studyGroups[find(call.data.courses, call.params.id, "课程").id];
    // A course without a group gets the same fields with empty values, not a refusal.
    return group ?? { code_type: 0, code_title: "", code_img: "" };
  }),

  get("api/app/course/limit/visit/:id", (call) => {
    signedIn(call);
    const course = find(call.data.courses, call.params.id, "课程");
    return { limit: enrolmentOf(call, course.id)?.is_barred ? 1 : 0 };
  }),

  get("api/app/course/getTest/:id", (call) => {
    signedIn(call);
    const { id: courseId } = find(call.data.courses, call.params.id, "课程");
    // Exams that name no courses are left out. A start time of 0 gives test_time_type 0, any other
    // gives 1.
    return Object.values(call.data.exams)
      .filter(({ course_ids }) => course_ids?.includes(courseId))
      .map((exam) => ({
        id: exam.id,
        name: exam.test_title,
        ...examStatus(call, exam, courseId),
        test_time_type: exam.start_time ? 1 : 0,
        access_start_time: exam.start_time,
        access_end_time: exam.end_time,
      }));
  }),

  /** The id is that of a course on the study pages, and that of a rating in messages. */
  get("api/app/myStudy/comment/:id", (call) => {
    const id = int(call.params.id);
    const own = ownedBy(signedIn(call), call.data.comments);
    // The id is tried as a course first and as a rating second, so the course wins if a number
    // fits both. The second search covers the learner's own comments alone, which keeps other
    // people's ratings out.
    const rating = ratingOf(call, id) ?? own.find((comment) => comment.id === id);
    // A missing rating is a normal answer here, since the page also asks before one has been
    // written.
    if (!rating) return null;
    return {
      course_id: rating.type_id,
      is_comment: 1,
      grade: rating.grade,
      content: rating.content,
      content_title: call.data.courses[rating.type_id]?.title ?? "",
      reply: rating.reply ?? null,
    };
  }),

  post("api/app/myStudy/comment", (call) => {
    const { data, body, now } = call;
    const learner = signedIn(call);
    const course = find(data.courses, body.course_id, "课程");
    if (!owns(call, "course", course.id)) refuse("报名后才能评价");
    // One rating per course, checked before the reward so that it can't be earned twice for the
    // same course.
    if (ratingOf(call, course.id)) refuse("您已经评价过了");
    const grade = int(body.grade);
    // Grades run from 1 to 5; 0 and 6 are both refused.
    if (grade < 1 || grade > 5) refuse("请评分");
    // Comes after all the checks, so a refused rating earns nothing.
    reward(call, learner, "comment");
    // Type 1 is the number that the comment deletion route expects for the kind course, so a
    // rating can be removed there.
    return insert(data.comments, {
      type: 1,
      type_id: course.id,
      learner_id: learner.id,
      grade,
      content: text(body.content),
      created_at: now,
    });
  }),

  get("api/app/chapterDatum/:id/:index", (call) => {
    // Materials are stored inside their lessons, so the lesson has to be found first; it also
    // tells which course must be owned.
    const lesson = Object.values(call.data.lessons).find(({ materials }) =>
      materials.some(({ id }) => id === int(call.params.id)),
    );
    const material = lesson?.materials.find(({ id }) => id === int(call.params.id));
    if (!lesson || !material) return refuse("资料不存在");
    // Materials of a lesson that is free to try are open to guests. For others signedIn comes
    // first in the condition, so a guest is turned away there before ownership is looked at.
    if (!lesson.is_try_see && signedIn(call) && !owns(call, "course", lesson.course_id))
      refuse("报名后才能查看资料");
    const { file_name, file_url } = material;
    // A material with an address gets fid 0. One without gets its own id, which the preview route
    // below takes as video_id.
    return { file_name, file_url, fid: file_url ? 0 : material.id };
  }),

  /** Materials without an address are films; one that isn't ready has no id yet. */
  get("api/app/user/CourseWare/video/preview", (call) => {
    signedIn(call);
    const id = int(call.query.video_id);
    const lesson = Object.values(call.data.lessons).find(({ materials }) =>
      materials.some((material) => material.id === id),
    );
    const course = lesson && call.data.courses[lesson.course_id];
    // The film is chosen by the first attribute value of the course, not by the material itself.
    // An id of 0 gives an empty list.
    return id ? [{ url: filmOn(course?.attr_val_ids[0]) }] : [];
  }),

  get("api/app/chapterInfo/:id", (call) => {
    const lesson = find(call.data.lessons, call.params.id, "课时");
    // The same rule as for materials: free to try, or signed in and owning the course.
    if (!lesson.is_try_see && signedIn(call) && !owns(call, "course", lesson.course_id))
      refuse("您还没有报名该课程");
    return { course_content: lesson.content };
  }),

  post("api/app/leave", (call) => {
    const { data, body, now } = call;
    const learner = signedIn(call);
    const lesson = find(data.lessons, asPeriod.read(body.course_periods_id), "课时");
    if (!text(body.leave_cause)) refuse("请输入请假原因");
    // Play type 1 is the state before the lesson starts, and the only one in which leave is
    // accepted.
    if (playType(lesson, now) !== 1) refuse("已经开课，不能再请假");
    const known = ownedBy(learner, data.leaves).find(({ lesson_id }) => lesson_id === lesson.id);
    // An earlier request blocks a new one unless its status is 3, after which the learner may ask
    // again.
    if (known && known.status !== 3) refuse("您已经请过假了");
    // The old request goes before the new one is added, so that withLeave can't find the outdated
    // status first.
    if (known) delete data.leaves[known.id];
    insert(data.leaves, {
      learner_id: learner.id,
      class_id: ownClass(call, asOwnClass.read(body.class_id)).id,
      lesson_id: lesson.id,
      leave_cause: text(body.leave_cause),
      status: 1,
      created_at: now,
    });
  }),

  get("api/app/appCalendar", (call) => {
    const { data, now } = call;
    const learner = signedIn(call);
    // Lessons stay in the calendar until they end, so a running one is still listed.
    const lessons = Object.values(data.lessons)
      .filter((lesson) => lesson.end_play > now && owns(call, "course", lesson.course_id))
      .map((lesson) => ({
        course_chapter_id: lesson.id,
        start_play: lesson.start_play,
        end_play: lesson.end_play,
        title: lesson.title,
        course_title: data.courses[lesson.course_id]?.title ?? "",
      }));
    // Exams come from the learner's applications, not from owned courses. An application whose
    // exam no longer exists is dropped by the empty array.
    const exams = ownedBy(learner, data.examApplications)
      .flatMap((application) => data.exams[application.exam_id] ?? [])
      .filter((exam) => exam.end_time > now)
      .map(({ id, test_title, start_time, end_time }) => ({
        exam_id: id,
        start_time,
        end_time,
        test_title,
        exam_title: test_title,
      }));
    // Lessons stand before exams and the two aren't merged by time. A row with course_chapter_id
    // is a lesson, one with exam_id an exam.
    return [...lessons, ...exams];
  }),
];
