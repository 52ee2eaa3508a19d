/*
 * Checks what a learner has studied and sat against what certificates ask for, and records the
 * awards. Nothing reports a finished lesson or exam here: awardsOf tests the certificates not yet
 * awarded whenever it is called and inserts the new ones into data.awards, so reading awards can
 * change the data. earnedWith goes through awardsOf and therefore includes an award that the same
 * request has just completed.
 */
import { lessonsOf } from "./cards.ts";
import type { Award, Certificate } from "./data/certificates.ts";
import { media } from "./data/media.ts";
import { isDraft, MARKED, stateOf } from "./exams.ts";
import { lessonRate } from "./outline.ts";
import { type Call, insert, ownedBy } from "./router.ts";

/** Certificates are the learner's as soon as all that they take is done. */

export const hasStudied = (
  call: Call,
  { course_id, progress }: Certificate["courses"][number],
): boolean => lessonsOf(call, course_id).every((lesson) => lessonRate(call, lesson) >= progress);

export function hasSat(call: Call, { exam_id, must_pass }: Certificate["exams"][number]): boolean {
  const exam = call.data.exams[exam_id];
  if (!exam || !call.learner) return false;
  const { last, test_status, total } = stateOf(call, exam);
  // Without must_pass a paper that is no longer a draft is enough, whether or not it has been
  // marked.
  if (!must_pass) return last !== undefined && !isDraft(last);
  return test_status === MARKED && total >= exam.pass_score;
}

/** Everything that is compulsory, and enough of the rest. */
function isEnough<T extends { type: 1 | 2 }>(
  tasks: T[],
  isDone: (task: T) => boolean,
  num: number,
) {
  const done = tasks.filter(isDone);
  // An unfinished task of type 1 fails the whole, however many others are done. With one task of
  // type 1, two of type 2 and num 1, it takes the first and either of the others.
  const isMissing = tasks.some((task) => task.type === 1 && !done.includes(task));
  return !isMissing && done.filter(({ type }) => type === 2).length >= num;
}

const isEarned = (call: Call, { courses, exams, option_num, exam_num }: Certificate) =>
  isEnough(courses, (course) => hasStudied(call, course), option_num) &&
  isEnough(exams, (exam) => hasSat(call, exam), exam_num);

export function awardsOf(call: Call): Award[] {
  const { data, now, learner } = call;
  if (!learner) return [];
  // Withdrawn awards are in this list too, so a withdrawn certificate isn't issued again.
  const known = ownedBy(learner, data.awards).map(({ certificate_id }) => certificate_id);
  for (const certificate of Object.values(data.certificates)) {
    if (known.includes(certificate.id) || !isEarned(call, certificate)) continue;
    insert(data.awards, {
      certificate_id: certificate.id,
      learner_id: learner.id,
      number: `HY-${certificate.id}-${10000 + learner.id}`,
      url: media("certificate.jpg"),
      created_at: now,
      withdrawal: null,
    });
  }
  // Filtered again, because the loop may have inserted awards since the first look.
  return ownedBy(learner, data.awards);
}

/** Those that a course or an exam has helped to earn, in the form of their pages. */
export const earnedWith = (call: Call, isPart: (certificate: Certificate) => boolean) =>
  awardsOf(call).flatMap(({ certificate_id, url, withdrawal }) => {
    const certificate = call.data.certificates[certificate_id];
    if (!certificate || withdrawal || !isPart(certificate)) return [];
    return [{ cert_name: certificate.name, cert_url: url }];
  });
