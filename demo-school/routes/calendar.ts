/*
 * Builds the study calendar of a learner, and of one class, in two forms: the days that hold
 * something, and the rows of one day. Lessons, arranged lessons, meetings and exams are first
 * reduced to entries with a start and a function that makes the row. daysOf needs just the starts,
 * while onDay filters and sorts by start and then makes the rows of that day alone. The row
 * builders give the different sources common fields such as start_play, end_play and live_status,
 * so that one list can hold them.
 */
import { asArrangement, asEntry, asOwnClass, asPeriod, asSeat } from "../aliases.ts";
import { endOf, existing, owns, teacherName } from "../cards.ts";
import { formatDay, formatTime, phaseOf } from "../clock.ts";
import { contractOf } from "../contracts.ts";
import type { ArrangedLesson, ClassMeeting } from "../data/arranged.ts";
import { type Course, FACE, type Lesson, PUBLIC_COURSE, SMALL_LIVE } from "../data/courses.ts";
import type { Exam } from "../data/exams.ts";
import { isOwn, mineCard } from "../exams.ts";
import { playType } from "../outline.ts";
import { classOf, ownClass, ownClasses } from "../ownCourses.ts";
import { type Call, forLearners, get, int, ownedBy, signedIn, text } from "../router.ts";

/** What the days of a learner hold: lessons of every kind, meetings of classes, and exams. */

interface Entry {
  /**
   * In seconds since 1970. Both the day and the order within it come from this value, so sources
   * leave out what has no start.
   */
  start: number;
  /**
   * Delayed, because a row costs several lookups and most callers need it for one day or not at
   * all.
   */
  row: () => object;
}

/**
 * Put in periods_type, where lessons have their own kinds, so that exam rows can be told apart in
 * a mixed list.
 */
const EXAM = 20;

function courseLesson(call: Call, course: Course, lesson: Lesson): object {
  const { data, now } = call;
  const group = classOf(call, course.id);
  // Used twice below: lowered by one as live_status, and as it stands for leave_allow, which is 1
  // in state 1, 2 in later states and 0 for a course without a class.
  const state = playType(lesson, now);
  const leave = ownedBy(signedIn(call), data.leaves).find(
    ({ lesson_id }) => lesson_id === lesson.id,
  );
  // An end of 0 means that access does not run out, so valid_status becomes 2 just for an end that
  // is set and has passed.
  const end = endOf(call, course);
  const { id, title, periods_type, start_play, end_play, content, teacher_id } = lesson;
  return {
    ...{ id: asEntry.of(id), periods_id: asPeriod.of(id) },
    // Phones send it as the period of a public course.
    course_chapter_id: course.course_type === PUBLIC_COURSE ? asPeriod.of(id) : id,
    ...{ periods_type, start_play, end_play, title },
    course_id: course.id,
    course_basis_id: course.id,
    course_title: course.title,
    course_type: course.course_type,
    periods_title: title,
    // Lessons of courses count from 0.
    live_status: state - 1,
    content: periods_type === FACE ? content : "",
    teacher_name: teacherName(call, teacher_id),
    class: group ? { name: group.name } : null,
    class_min_id: group ? asOwnClass.of(group.id) : 0,
    leave_status: leave?.status ?? 0,
    leave_allow: group ? (state === 1 ? 1 : 2) : 0,
    is_approve: 1,
    contract_sign: contractOf(call, "course", course.id),
    valid_status: end && end < now ? 2 : 1,
    status: course.status,
    is_go_to_study: course.is_go_to_study ?? 1,
  };
}

function arrangedLesson(call: Call, lesson: ArrangedLesson): object {
  // Takes out the fields that go by other names or forms in the answer; what remains in fields is
  // passed on unchanged.
  const { start_at, end_at, has_attended, has_leave, teacher_id, campus_id, ...fields } = lesson;
  // The order of the spreads matters: a campus has an id too, and the id set after it puts the
  // lesson's back. The three ids below all derive from the one lesson id, each through its own
  // alias.
  return {
    ...fields,
    ...call.data.campuses[campus_id],
    id: asEntry.of(lesson.id),
    periods_type: lesson.class_type === 2 ? FACE : SMALL_LIVE,
    content: lesson.class_type === 2 ? "<p>请提前十分钟到教室，带上教材和教案。</p>" : "",
    arrange_id: asArrangement.of(lesson.id),
    student_times_id: asSeat.of(lesson.id),
    start_play: start_at,
    end_play: end_at,
    live_status: phaseOf(lesson, call.now),
    teacher_name: teacherName(call, teacher_id),
    notes_status: lesson.notes_url ? 1 : 0,
    attend_status: has_attended ? 1 : 0,
    is_leave: has_leave ? 1 : 2,
  };
}

/**
 * The phase is lowered by one here, unlike in arrangedLesson, so meetings count from 0 as lessons
 * of courses do.
 */
function meeting({ now }: Call, one: ClassMeeting) {
  const { id, meeting_name, teacher_name, start_at, end_at } = one;
  return {
    id,
    course_type: 0,
    meeting_name,
    class_teacher_name: teacher_name,
    start_play: start_at,
    end_play: end_at,
    live_status: phaseOf(one, now) - 1,
  };
}

/**
 * Slicing drops eleven characters, a ten-character day and its separator, which leaves the times
 * alone, as in 09:00-11:00.
 */
const examRow = (call: Call, exam: Exam) => ({
  ...mineCard(call, exam),
  periods_type: EXAM,
  live_time: `${formatTime(exam.start_time).slice(11)}-${formatTime(exam.end_time).slice(11)}`,
});

const lessonsOf = (call: Call, isWanted: (course: Course) => boolean): Entry[] =>
  Object.values(call.data.lessons).flatMap((lesson) => {
    const course = call.data.courses[lesson.course_id];
    // Lessons without a set time have no day to stand on, and a lesson whose course is gone could
    // not fill its row.
    if (!lesson.start_play || !course || !isWanted(course)) return [];
    return [{ start: lesson.start_play, row: () => courseLesson(call, course, lesson) }];
  });

const meetingsOf = (call: Call, classIds: number[]): Entry[] =>
  Object.values(call.data.classMeetings)
    .filter(({ class_id }) => classIds.includes(class_id))
    .map((one) => ({ start: one.start_at, row: () => meeting(call, one) }));

/**
 * Gathers the sources without sorting them; onDay does that after it has picked the day. Exams
 * that have no start_time are left out, as they belong to no day.
 */
function allOf(call: Call): Entry[] {
  const learner = signedIn(call);
  const classIds = ownClasses(call).map(({ id }) => id);
  return [
    ...lessonsOf(call, ({ id }) => owns(call, "course", id)),
    ...ownedBy(learner, call.data.arrangedLessons).map((lesson) => ({
      start: lesson.start_at,
      row: () => arrangedLesson(call, lesson),
    })),
    ...meetingsOf(call, classIds),
    ...Object.values(call.data.exams)
      .filter((exam) => exam.start_time && isOwn(call, exam))
      .map((exam) => ({ start: exam.start_time, row: () => examRow(call, exam) })),
  ];
}

function ofClass(call: Call): Entry[] {
  // The id in the address is an alias that asOwnClass.of gave out, so it is read back before the
  // class is looked up among the learner's own.
  const courses = existing(
    call.data.courses,
    ownClass(call, asOwnClass.read(call.params.id)).course_ids,
  );
  // Compares objects, not ids: it works because both sides hold the very rows of data.courses.
  // Copies on either side would match nothing.
  return lessonsOf(call, (course) => courses.includes(course));
}

/**
 * Several entries on one day give that day once, in the order in which the sources bring it and
 * not by date.
 */
const daysOf = (entries: Entry[]) => [...new Set(entries.map(({ start }) => formatDay(start)))];

/** The app asks with a moment of today, or with midnight UTC of another day. */
function onDay(entries: Entry[], moment: unknown) {
  const seconds = int(moment);
  // Midnight UTC divides by 86400 without remainder, which tells the two kinds of moment apart.
  // 172800 is read as the third day of 1970 in UTC whatever formatDay would call it, while 172801
  // goes through formatDay.
  const day =
    seconds % 86400 === 0
      ? new Date(seconds * 1000).toISOString().slice(0, 10)
      : formatDay(seconds);
  return entries
    .filter(({ start }) => formatDay(start) === day)
    .sort((left, right) => left.start - right.start)
    .map(({ row }) => row());
}

/**
 * The date of the schedule is matched as a prefix, so a year and month keep all days of that month
 * and a full date keeps one.
 */
export const calendarRoutes = forLearners([
  get("api/app/study/schedule", (call) =>
    daysOf(allOf(call)).filter((day) => day.startsWith(text(call.query.date))),
  ),
  get("api/app/study/live/:moment", (call) => onDay(allOf(call), call.params.moment)),

  get("api/app/user/classCalendar/:id", (call) => daysOf(ofClass(call))),
  get("api/app/user/classCalendar/:id/:moment", (call) => onDay(ofClass(call), call.params.moment)),
]);
