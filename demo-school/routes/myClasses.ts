import { asOwnClass } from "../aliases.ts";
import { existing } from "../cards.ts";
import { phaseOf } from "../clock.ts";
import type { ClassMeeting } from "../data/arranged.ts";
import type { TrainingClass } from "../data/bundles.ts";
import { withoutSchool } from "../data/media.ts";
import { courseRate } from "../outline.ts";
import { ownClass, ownClasses, studyCard } from "../ownCourses.ts";
import { type Call, forLearners, get, int, ownedBy, paged, signedIn } from "../router.ts";
import { chatOf, directionOf, isClassDone } from "../trainingClasses.ts";

/** The classes that a learner has joined, and what belongs to them. */

const DONE = 2;

function rateOf(call: Call, { course_ids }: TrainingClass): number {
  const rates = course_ids.map((id) => Number(courseRate(call, id)));
  return Math.round(rates.reduce((sum, rate) => sum + rate, 0) / (rates.length || 1));
}

const classRow = (call: Call, item: TrainingClass) => ({
  class_id: asOwnClass.of(item.id),
  class_name: item.name,
  cover_image: withoutSchool(item.cover_image),
  rate: rateOf(call, item),
  courseNum: item.course_ids.length,
  valid_type: item.valid_type,
  valid_time: item.valid_time,
  is_processing: isClassDone(item, call.now) ? DONE : 1,
});

/** What a table of the school holds for a class of the learner. */
function ofClass<T extends { class_id: number }>(
  call: Call,
  id: unknown,
  table: Record<string, T>,
): T[] {
  const item = ownClass(call, asOwnClass.read(id));
  return Object.values(table).filter(({ class_id }) => class_id === item.id);
}

function meetingRow({ now }: Call, meeting: ClassMeeting) {
  const { id, meeting_name, teacher_name, start_at, end_at } = meeting;
  return {
    ...{ id, meeting_name, teacher_name, start_time: start_at, end_time: end_at },
    live_status: phaseOf(meeting, now),
    svl_encode_status: meeting.has_playback ? 1 : 2,
  };
}

export const myClassRoutes = forLearners([
  /** `is_processing` is 1 for running classes, 2 for those that are over, 3 for all. */
  get("api/app/myClassList", (call) => {
    const wanted = int(call.query.is_processing);
    const rows = ownClasses(call).map((item) => classRow(call, item));
    return paged(
      rows.filter(
        ({ is_processing }) => (wanted !== 1 && wanted !== DONE) || is_processing === wanted,
      ),
      call.query,
    );
  }),

  get("api/app/user/class/:id", (call) => {
    const item = ownClass(call, asOwnClass.read(call.params.id));
    const purchase = ownedBy(signedIn(call), call.data.purchases).find(
      ({ kind, item_id }) => kind === "class" && item_id === item.id,
    );
    const isClosed = item.state === "closed";
    return {
      id: asOwnClass.of(item.id),
      class_name: item.name,
      cover_image: withoutSchool(item.cover_image),
      head_teachers: item.head_teachers.map((head_teacher_name) => ({ head_teacher_name })),
      courses_count: item.course_ids.length,
      course_classify_name: directionOf(call, item),
      grade_name: item.grade_name,
      join_time: purchase?.created_at ?? 0,
      valid_type: item.valid_type,
      valid_end_time: item.valid_time,
      progress_rate: rateOf(call, item),
      schedule_image: item.schedule_image,
      ...chatOf(item),
      group_id: item.id,
      is_go_to_study: isClosed ? 2 : 1,
      status: isClosed ? 2 : 1,
    };
  }),

  get("api/app/user/classCourse/:id", (call) => {
    const item = ownClass(call, asOwnClass.read(call.params.id));
    return existing(call.data.courses, item.course_ids).map((course) => ({
      ...studyCard(call, course),
      course_basis_id: course.id,
      class: { id: item.id, name: item.name },
    }));
  }),

  get("api/app/announcement/list", (call) => ({
    list: ofClass(call, call.query.class_id, call.data.announcements).sort(
      (left, right) => right.created_at - left.created_at,
    ),
  })),

  get("api/app/user/classCourseWare/:id", (call) => ({
    courseWare: ofClass(call, call.params.id, call.data.classFiles),
  })),

  /** The tab is 2 for meetings on air, 3 for those to come, 4 for those that are over, 1 for all. */
  get("api/app/user/classMeeting/:id/:tab", (call) => {
    const state = { 2: 2, 3: 1, 4: 3 }[call.params.tab ?? ""];
    return {
      list: ofClass(call, call.params.id, call.data.classMeetings)
        .map((meeting) => meetingRow(call, meeting))
        .filter(({ live_status }) => !state || live_status === state)
        .sort((left, right) => right.start_time - left.start_time),
    };
  }),
]);
