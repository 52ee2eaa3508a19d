/*
 * Works out from the purchases what the asking learner owns, and builds the card that the study
 * centre shows for a course. Purchases lead to courses directly or through a package, while
 * classes go their own way through ownClasses, on which ownClass and classOf rest. Nothing is
 * stored here: the answers are read afresh from the call's data and its time.
 */
import { asPeriod } from "./aliases.ts";
import { courseCard, endOf, existing, lessonsOf } from "./cards.ts";
import { formatDay } from "./clock.ts";
import type { TrainingClass } from "./data/bundles.ts";
import type { Course } from "./data/courses.ts";
import { courseRate, playType } from "./outline.ts";
import { type Call, find, ownedBy, refuse, signedIn } from "./router.ts";

/** The courses and classes of the learner who asks. */

const CLASS = 2;
const PICTURE = 10;

/**
 * Keyed by learner and course, as in "7-31"; undefined when there is no such record, which
 * studyCard takes as neither void nor barred.
 */
export const enrolmentOf = ({ data, learner }: Call, courseId: number) =>
  data.enrolments[`${learner?.id}-${courseId}`];

/** The courses that were bought alone or in a package; those of a class stand in the class. */
export function ownCourses(call: Call): Course[] {
  const { data } = call;
  const bought = ownedBy(signedIn(call), data.purchases).flatMap(
    ({ kind, item_id, created_at }) => {
      // Classes and other kinds give no courses here, and neither does a package that is not in
      // the data.
      const ids =
        kind === "course"
          ? [item_id]
          : kind === "package"
            ? (data.coursePackages[item_id]?.course_ids ?? [])
            : [];
      return existing(data.courses, ids).map((course) => ({ course, since: created_at }));
    },
  );
  // One course may come both alone and in a package. The Map keeps one entry for each id, and the
  // later purchase in the list overwrites the earlier, so its date decides the place in the sort.
  const courses = [...new Map(bought.map((entry) => [entry.course.id, entry])).values()];
  return courses.sort((left, right) => right.since - left.since).map(({ course }) => course);
}

export const ratingOf = ({ data, learner }: Call, courseId: number) =>
  Object.values(data.comments).find(
    ({ type, type_id, learner_id }) =>
      type === 1 && type_id === courseId && learner_id === learner?.id,
  );

/** The kind of a course in the study centre, which has one of its own for courses of picture lessons alone. */
function kindOf(call: Call, course: Course): number {
  const kinds = lessonsOf(call, course.id).map(({ periods_type }) => periods_type);
  // every() also holds for an empty list, so a course without lessons gets the picture kind as
  // well.
  return kinds.every((kind) => kind === PICTURE) ? PICTURE : course.course_type;
}

/**
 * The first and last lessons stand for the whole course, so the dates rest on the order in which
 * lessonsOf gives them. An end of 0 means no limit: status 1, the "长期有效" text and 0 days. With 36
 * hours left, end_days is 1.
 */
export function studyCard(call: Call, course: Course) {
  const { now, data } = call;
  const lessons = lessonsOf(call, course.id);
  const states = lessons.map((lesson) => playType(lesson, now));
  const today = formatDay(now);
  const end = endOf(call, course);
  const enrolment = enrolmentOf(call, course.id);
  const [first] = lessons;
  const group = Object.values(data.classes).find(({ course_ids }) =>
    course_ids.includes(course.id),
  );
  return {
    id: first?.id ?? 0,
    course_id: course.id,
    title: course.title,
    cover_img: course.cover_img,
    class: course.course_type === CLASS && group ? { id: group.id, name: group.name } : null,
    course_type: kindOf(call, course),
    start_play_date: first?.start_play ?? 0,
    end_play_date: lessons.at(-1)?.end_play ?? 0,
    section_num: lessons.length,
    progress_rate: courseRate(call, course.id),
    now_course_num: states.filter((state) => state === 2).length,
    today_course_num: lessons.filter(
      ({ start_play }) => start_play && formatDay(start_play) === today,
    ).length,
    valid_status: end && end < now ? 2 : 1,
    valid_end_time: end ? formatDay(end).replaceAll("-", ".") : "长期有效",
    end_days: end ? Math.floor((end - now) / 86400) : 0,
    is_buy_order: enrolment?.is_void ? 0 : 1,
    is_comment: ratingOf(call, course.id) ? 1 : 0,
    limit: enrolment?.is_barred ? 1 : 0,
    teachers: courseCard(call, course).teachers_list,
    // A public course is its only lesson.
    periods_id: first ? asPeriod.of(first.id) : 0,
    periods_type: first?.periods_type ?? 0,
    periods_title: first?.title ?? "",
    play_type: states[0] ?? 0,
    live_status: states[0] ? states[0] - 1 : 0,
  };
}

/** The latest first. */
export const ownClasses = (call: Call): TrainingClass[] =>
  ownedBy(signedIn(call), call.data.purchases)
    .filter(({ kind }) => kind === "class")
    .sort((left, right) => right.created_at - left.created_at)
    .flatMap(({ item_id }) => existing(call.data.classes, [item_id]));

export function ownClass(call: Call, id: unknown): TrainingClass {
  const item = find(call.data.classes, id, "班级");
  // includes() compares objects, not ids, so find and ownClasses must hand out the very same
  // objects from data.classes; copying them on the way would turn every learner away.
  return ownClasses(call).includes(item) ? item : refuse("您还没有加入这个班级");
}

/** The learner's class that a course belongs to. */
export const classOf = (call: Call, courseId: number) =>
  ownClasses(call).find(({ course_ids }) => course_ids.includes(courseId));
