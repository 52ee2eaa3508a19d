import { existing, hasApplied, isMember, memberMode, memberPrices, owns } from "./cards.ts";
import { formatTime } from "./clock.ts";
import type { Exam } from "./data/exams.ts";
import type { PracticeReport } from "./data/practice.ts";
import { courseRate } from "./outline.ts";
import { grade, isAnswered } from "./practice/bank.ts";
import { type Call, nextId, ownedBy, signedIn } from "./router.ts";

/** Exams as one learner stands to them. */

const EXAM = 7;
const PRIVILEGE = "vip_key_exam_discount";
const SHORT = 5;
const TAKEN_DOWN = 3;

/** How far a sheet is. */
export const [WAITING, DOING, MARKED, TO_BE_MARKED, HANDED_IN] = [-1, 0, 1, 2, 3];

/** What becomes of the check before an exam, as the app numbers it. */
const INCOMPLETE = 0;
export const COMPLETE = 1;
const NOT_BOUGHT = 2;
const NOT_PUBLISHED = 4;
const USED_UP = 5;
const NOT_BEGUN = 6;
const OVER = 7;
const NOT_APPLIED = 8;

export const isPublic = ({ is_public }: Exam) => is_public === 1;

const hasCourse = (call: Call, exam: Exam) =>
  exam.course_ids.some((id) => owns(call, "course", id));

/** Whether the exam is the learner's to sit. */
export const isOwn = (call: Call, exam: Exam) =>
  isPublic(exam) ? hasApplied(call, exam.id) : hasCourse(call, exam);

export function apply({ data, now }: Call, examId: number, learner_id: number) {
  const exam = data.exams[examId];
  if (exam) exam.apply_num += 1;
  data.examApplications[nextId(data.examApplications)] = {
    exam_id: examId,
    learner_id,
    created_at: now,
  };
}

/** The learner's attempts, the last one first. What nobody has handed in when the exam ends is taken in. */
export function attemptsOf(call: Call, exam: Exam): PracticeReport[] {
  const own = ownedBy(signedIn(call), call.data.practiceReports)
    .filter(({ type, test_id }) => type === EXAM && test_id === exam.id)
    .reverse();
  const end = exam.access_end_time;
  // The app hands in at the last second, and its request takes a while.
  if (end && call.now > end + 30) {
    for (const draft of own) draft.submit_time ||= end;
  }
  return own;
}

export const isDraft = ({ submit_time }: PracticeReport) => submit_time === 0;

export const requirementsOf = (call: Call, exam: Exam) =>
  exam.requires.flatMap(({ course_id, rate }) =>
    existing(call.data.courses, [course_id]).map((course) => ({
      course,
      rate,
      isMet: owns(call, "course", course_id) && Number(courseRate(call, course_id)) >= rate,
    })),
  );

/** Whether the learner may enter; `courseId` is 0 outside a course. */
export function checkEntry(call: Call, exam: Exam, courseId: number): number {
  if (courseId && !owns(call, "course", courseId)) return NOT_BOUGHT;
  if (exam.status === TAKEN_DOWN) return NOT_PUBLISHED;
  if (exam.end_time && exam.end_time < call.now) return OVER;
  if (requirementsOf(call, exam).some(({ isMet }) => !isMet)) return INCOMPLETE;
  if (exam.start_time > call.now) return NOT_BEGUN;
  if (!isOwn(call, exam)) return isPublic(exam) ? NOT_APPLIED : NOT_BOUGHT;
  const attempts = attemptsOf(call, exam);
  if (attempts.some(isDraft)) return COMPLETE;
  return exam.times > 0 && attempts.length >= exam.times ? USED_UP : COMPLETE;
}

/** The button of the exam's page, and its text. */
export function buttonOf(call: Call, exam: Exam): { exam_button: number; exam_title: string } {
  const [last] = attemptsOf(call, exam);
  const button = (exam_button: number, exam_title: string) => ({ exam_button, exam_title });
  if (last && isDraft(last)) return button(3, "继续考试");
  if (exam.start_time > call.now) return button(1, `${formatTime(exam.start_time).slice(5)} 开考`);
  if (exam.end_time && exam.end_time < call.now) return button(5, "考试已结束");
  if (checkEntry(call, exam, 0) === USED_UP) return button(4, "考试次数已用完");
  return button(2, last ? "重新考试" : "开始考试");
}

/** The score of an attempt: what the school marks by itself, and what a teacher does. */
export function resultOf({ data, now }: Call, exam: Exam, report: PracticeReport) {
  const count = { right: 0, wrong: 0, open: 0, short: 0, objective: 0 };
  let objective = 0;
  let subjective = 0;
  for (const { question_ids, score } of report.sections) {
    for (const id of question_ids) {
      const question = data.questions[id];
      if (!question) continue;
      const stored = report.answers[id];
      const status = grade(question, stored);
      if (question.ques_type === SHORT) {
        count.short++;
        if (isAnswered(stored)) subjective += teachersMark(score);
        continue;
      }
      count.objective++;
      if (status === 1) {
        count.right++;
        objective += score;
      } else if (status === 2) count.wrong++;
      else count.open++;
    }
  }
  const status = () => {
    if (isDraft(report)) return DOING;
    if (count.short === 0) return MARKED;
    if (exam.audit !== 1) return HANDED_IN;
    return now < report.submit_time + exam.marking_time ? TO_BE_MARKED : MARKED;
  };
  const test_status = status();
  if (test_status !== MARKED) subjective = 0;
  return { count, objective, subjective, total: objective + subjective, test_status };
}

/** The teacher of this school is kind to whoever writes something. */
export const teachersMark = (score: number) => Math.round(score * 0.7);

/** The state of the learner's last attempt, -1 without one. */
export function stateOf(call: Call, exam: Exam) {
  const [last] = attemptsOf(call, exam);
  return last
    ? { last, ...resultOf(call, exam, last) }
    : { last: undefined, test_status: WAITING, total: 0 };
}

/** An exam in the lists of the learner's own. */
export function mineCard(call: Call, exam: Exam) {
  const { last, test_status, total } = stateOf(call, exam);
  const report = last && !isDraft(last) ? last : undefined;
  const { id, test_title, status, view_exam, pass_score, show_answer_rule, time, score } = exam;
  const { start_time, end_time, access_end_time, total_ques_num, is_public } = exam;
  const courses = existing(call.data.courses, exam.course_ids);
  const isOver = end_time > 0 && end_time < call.now;
  return {
    ...{ id, test_title, status, view_exam, pass_score, show_answer_rule, time, score },
    ...{ start_time, end_time, access_end_time, total_ques_num, is_public },
    report_title: report ? `${test_title}成绩单` : "",
    test_status,
    get_score: total,
    has_expired: isOver ? 1 : 2,
    report_button: report ? 1 : 0,
    current_report_id: report?.id ?? 0,
    submit_time: report?.submit_time ?? 0,
    test_time_type: start_time ? 1 : 2,
    access_start_time: start_time,
    allot_type: is_public === 1 ? 2 : 1,
    course_titles: courses.map(({ title }) => title).join("、"),
  };
}

export function prices(call: Call, exam: Exam) {
  const { price, vip_price } = exam;
  const mode = memberMode(call, PRIVILEGE);
  const isVip = exam.switch === 1 && isMember(call) && mode > 0;
  return {
    price,
    underlined_price: exam.underlined_price,
    vip_price: mode === 1 ? 0 : vip_price,
    switch: exam.switch,
    is_vip: isVip ? 1 : 2,
    vip_set: exam.switch ? memberPrices(call, PRIVILEGE, vip_price) : [],
  };
}
