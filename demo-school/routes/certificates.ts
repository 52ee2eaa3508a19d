/*
 * Shows certificates with the learner's progress towards them, either for one course or for the
 * learner. Both routes build their cards through certificateCard, which joins the award, if there
 * is one, with a finished mark for each course and exam required.
 */
import { owns } from "../cards.ts";
import { awardsOf, hasSat, hasStudied } from "../certificates.ts";
import type { Certificate } from "../data/certificates.ts";
import { type Call, find, get, paged, signedIn } from "../router.ts";

/**
 * The app's answers to yes or no are 1 and 2, so both are truthy and must be compared by value.
 */
const YES = 1;
const NO = 2;

function certificateCard(call: Call, certificate: Certificate) {
  const { data } = call;
  const { id, name, courses, exams, option_num, exam_num } = certificate;
  const award = awardsOf(call).find(({ certificate_id }) => certificate_id === id);
  // Status is 0 without an award, 1 for one that stands and 2 for one that was withdrawn. Fields
  // of the award fall back to empty values, so the card keeps its shape before anything is earned.
  return {
    id,
    name,
    option_num,
    exam_num,
    status: award ? (award.withdrawal ? 2 : 1) : 0,
    number: award?.number ?? "",
    url: award?.url ?? "",
    created_at: award?.created_at ?? 0,
    withdraw: award?.withdrawal ?? null,
    course_info: courses.map((course) => ({
      ...course,
      course_name: data.courses[course.course_id]?.title ?? "",
      is_finish: hasStudied(call, course) ? YES : NO,
    })),
    exam_info: exams.map((exam) => ({
      type: exam.type,
      name: data.exams[exam.exam_id]?.test_title ?? "",
      gain_style: exam.must_pass ? YES : NO,
      is_finish: hasSat(call, exam) ? YES : NO,
    })),
  };
}

export const certificateRoutes = [
  get("api/app/cert/course/:course", (call) => {
    // find refuses an unknown course and turns the text of the address into the stored id that the
    // strict comparison below needs.
    const { id } = find(call.data.courses, call.params.course, "课程");
    return Object.values(call.data.certificates)
      .filter(({ courses }) =>
        courses.some(({ type, course_id }) => type === 1 && course_id === id),
      )
      .map((each) => certificateCard(call, each));
  }),

  // 1 the learner's own, 2 those that the learner's courses can still bring.
  get("api/app/user/cert/:type", (call) => {
    // The result is dropped; the call is there to require a learner before cards are made.
    signedIn(call);
    // The comparison with 0 binds first, so the two truth values must agree. A withdrawn award has
    // status 2 and therefore still counts as the learner's own.
    const isWanted = ({ status }: { status: number }) => status > 0 === (call.params.type === "1");
    // An awarded certificate stays listed even if the learner owns none of its courses; one not
    // yet awarded needs at least one owned course.
    const cards = Object.values(call.data.certificates)
      .map((certificate) => certificateCard(call, certificate))
      .filter(
        ({ status, course_info }) =>
          status > 0 || course_info.some(({ course_id }) => owns(call, "course", course_id)),
      );
    return paged(cards.filter(isWanted), call.query);
  }),
];
