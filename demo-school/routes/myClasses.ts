import { existing, isClassOver } from "../cards.ts";
import type { TrainingClass } from "../data/bundles.ts";
import { courseRate } from "../outline.ts";
import { ownClasses, studyCard } from "../ownCourses.ts";
import { type Call, find, get, int, paged, refuse } from "../router.ts";

/** The classes that a learner has joined. */

const DONE = 2;

function classRow(call: Call, item: TrainingClass) {
  const rates = item.course_ids.map((id) => Number(courseRate(call, id)));
  return {
    class_id: item.id,
    class_name: item.name,
    cover_image: item.cover_image,
    rate: Math.round(rates.reduce((sum, rate) => sum + rate, 0) / (rates.length || 1)),
    courseNum: item.course_ids.length,
    valid_type: item.valid_type,
    valid_time: item.valid_time,
    is_processing: isClassOver(item, call.now) ? DONE : 1,
  };
}

export const myClassRoutes = [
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

  get("api/app/user/classCourse/:id", (call) => {
    const item = find(call.data.classes, call.params.id, "班级");
    if (!ownClasses(call).includes(item)) refuse("您还没有加入这个班级");
    return existing(call.data.courses, item.course_ids).map((course) => ({
      ...studyCard(call, course),
      class: { id: item.id, name: item.name },
    }));
  }),
];
