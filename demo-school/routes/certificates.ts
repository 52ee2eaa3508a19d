import { lessonsOf, owns } from "../cards.ts";
import type { Certificate } from "../data/certificates.ts";
import { lessonRate } from "../outline.ts";
import { type Call, get, int, paged, signedIn } from "../router.ts";

const YES = 1;
const NO = 2;

/** Whether the learner has watched enough of every lesson. */
const hasStudied = (call: Call, courseId: number, percent: number) =>
  lessonsOf(call, courseId).every((lesson) => lessonRate(call, lesson) >= percent);

export function certificateCard(call: Call, certificate: Certificate) {
  const { data, learner } = call;
  const { id, name, courses, exams, option_num, exam_num } = certificate;
  const award = Object.values(data.awards).find(
    (other) => other.certificate_id === id && other.learner_id === learner?.id,
  );
  const hasTaken = (examId: number) =>
    Object.values(data.examApplications).some(
      (application) => application.exam_id === examId && application.learner_id === learner?.id,
    );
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
    course_info: courses.map(({ type, course_id, progress }) => ({
      type,
      course_id,
      course_name: data.courses[course_id]?.title ?? "",
      progress,
      is_finish: hasStudied(call, course_id, progress) ? YES : NO,
    })),
    exam_info: exams.map(({ type, exam_id, must_pass }) => ({
      type,
      name: data.exams[exam_id]?.test_title ?? "",
      gain_style: must_pass ? YES : NO,
      is_finish: !must_pass && hasTaken(exam_id) ? YES : NO,
    })),
  };
}

export const certificatesOf = ({ data }: Call, courseId: number) =>
  Object.values(data.certificates).filter(({ courses }) =>
    courses.some(({ type, course_id }) => type === 1 && course_id === courseId),
  );

export const certificateRoutes = [
  get("api/app/cert/course/:course", (call) =>
    certificatesOf(call, int(call.params.course)).map((each) => certificateCard(call, each)),
  ),

  // 1 the learner's own, 2 those that the learner's courses can still bring.
  get("api/app/user/cert/:type", (call) => {
    signedIn(call);
    const isWanted = ({ status }: { status: number }) => status > 0 === (call.params.type === "1");
    const cards = Object.values(call.data.certificates)
      .map((certificate) => certificateCard(call, certificate))
      .filter(
        ({ status, course_info }) =>
          status > 0 || course_info.some(({ course_id }) => owns(call, "course", course_id)),
      );
    return paged(cards.filter(isWanted), call.query);
  }),
];
