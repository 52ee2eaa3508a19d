import { existing, owns } from "../cards.ts";
import { courseRate } from "../outline.ts";
import { find, get, int, signedIn } from "../router.ts";

/** What becomes of the check before an exam, as the app numbers it. */
const INCOMPLETE = 0;
const COMPLETE = 1;
const NOT_BOUGHT = 2;
const NOT_BEGUN = 6;
const OVER = 7;

export const examRoutes = [
  get("api/app/test/doTest/:exam/:course", (call) => {
    const { data, params, now } = call;
    signedIn(call);
    const exam = find(data.exams, params.exam, "考试");
    const courseId = int(params.course);
    const required = (exam.requires ?? []).flatMap(({ course_id, rate }) =>
      existing(data.courses, [course_id]).map((course) => ({ course, rate })),
    );
    const isStudied = required.every(
      ({ course, rate }) =>
        owns(call, "course", course.id) && Number(courseRate(call, course.id)) >= rate,
    );
    const state = () => {
      if (courseId && !owns(call, "course", courseId)) return NOT_BOUGHT;
      if (exam.end_time && exam.end_time < now) return OVER;
      if (exam.start_time > now) return NOT_BEGUN;
      return isStudied ? COMPLETE : INCOMPLETE;
    };
    return {
      isFinishCondition: state(),
      conditionType: 1,
      conditionDetail: required.map(({ course, rate }) => ({
        course_id: course.id,
        title: course.title,
        course_type: course.course_type,
        rate,
        isCanBuy: course.status === 1 ? 1 : 2,
      })),
      testTitle: exam.test_title,
    };
  }),
];
