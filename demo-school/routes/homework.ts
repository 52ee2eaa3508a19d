/*
 * Lets learners list their homework, answer it question by question, hand it in and see the result
 * with its ranking. Stored are only the homework's status and the raw answers; entriesOf grades
 * these anew at each request, and report adds the grades up and passes the sums to the ranking.
 * Answers are saved through storeQuestion while the homework is open, and storeReport then closes
 * it, either as marked or as handed in for a teacher. Every lookup by id goes through homeworkOf,
 * which checks the owner.
 */
import { asOwnClass } from "../aliases.ts";
import type { Homework } from "../data/homework.ts";
import { teachersMark } from "../exams.ts";
import { analysis, grade, isAnswered, openQuestion } from "../practice/bank.ts";
import { rankingOf } from "../practice/ranking.ts";
import {
  type Call,
  find,
  forLearners,
  get,
  int,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

/**
 * These are states of a whole homework. OVER is worked out by statusOf and not written to the
 * record here.
 */
const [OPEN, HANDED_IN, MARKED, OVER, TAKEN_BACK] = [1, 2, 3, 4, 5];
/**
 * These are states of a single question. They reuse the numbers above, so the two sets must not be
 * mixed.
 */
const [RIGHT, WRONG, MISSING, UNMARKED, REVIEWED] = [1, 2, 3, 4, 5];
const SHORT = 5;

/**
 * The end time itself already counts as over: with end_time 1000, an open homework is OPEN at 999
 * and OVER at 1000. Homework in another state keeps it after the deadline.
 */
const statusOf = ({ now }: Call, { status, end_time }: Homework) =>
  status === OPEN && end_time <= now ? OVER : status;

/**
 * A class id that reads as 0 means all classes; another one is translated by asOwnClass before the
 * comparison.
 */
const homeworksOf = (call: Call, classId: unknown) =>
  ownedBy(signedIn(call), call.data.homeworks).filter(
    ({ class_id }) => !int(classId) || class_id === asOwnClass.read(classId),
  );

/**
 * Someone else's homework is refused as not existing, which does not reveal that the id is in use.
 */
function homeworkOf(call: Call, id: unknown): Homework {
  const homework = find(call.data.homeworks, id, "作业");
  return homework.learner_id === signedIn(call).id ? homework : refuse("作业不存在");
}

/**
 * Each section gives the same points for each of its questions: 10 questions at 2 and 4 at 5 make
 * 40. A total of 0 marks homework without points, which is then reported in percent.
 */
const totalOf = ({ sections }: Homework) =>
  sections.reduce((sum, { score, question_ids }) => sum + score * question_ids.length, 0);

function card(call: Call, homework: Homework) {
  const { id, hw_name, hw_remark, course_id, periods_name, arranged_id, end_time } = homework;
  // Homework need not belong to an arranged lesson. Without one, arrange_detail is an empty array
  // instead of an object, and hw_class_type falls back to 1.
  const lesson = call.data.arrangedLessons[arranged_id];
  return {
    ...{ id, hw_name, hw_remark, end_time, created_at: String(homework.created_at) },
    status: statusOf(call, homework),
    ques_count: homework.sections.flatMap(({ question_ids }) => question_ids).length,
    is_set_score: totalOf(homework) ? 2 : 1,
    score: totalOf(homework),
    hw_type: course_id ? 1 : 2,
    title: call.data.courses[course_id]?.title ?? "",
    periods_name: periods_name || null,
    arrange_detail: lesson
      ? {
          classify_name: lesson.classify_name,
          grade_name: lesson.grade_name,
          subject_name: lesson.sub_name,
          arrange_time: lesson.chapter_title,
        }
      : [],
    hw_class_type: lesson?.type ?? 1,
  };
}

/**
 * Flattens the sections into one list in their order, which the question numbers and pages rely
 * on. Ids without a question on record are skipped, so the list can be shorter than the ques_count
 * of the card.
 */
function entriesOf(call: Call, homework: Homework) {
  const isMarked = homework.status === MARKED;
  return homework.sections.flatMap(({ question_ids, score }) =>
    question_ids.flatMap((id) => {
      const question = call.data.questions[id];
      if (!question) return [];
      const stored = homework.answers[id];
      const own = grade(question, stored);
      // Grading alone cannot settle such an answer; once the homework is marked it counts as
      // reviewed and earns what teachersMark gives for its points. A right answer earns full
      // points, anything else 0.
      const status = own === UNMARKED && isMarked ? REVIEWED : own;
      const reached = status === RIGHT ? score : status === REVIEWED ? teachersMark(score) : 0;
      return [{ question, stored, score, status, reached }];
    }),
  );
}

function report(call: Call, homework: Homework) {
  const entries = entriesOf(call, homework);
  const count = (status: number) => entries.filter((entry) => entry.status === status).length;
  const short = entries.filter(({ question }) => question.ques_type === SHORT);
  const sum = (list: typeof entries) => list.reduce((total, { reached }) => total + reached, 0);
  const subjective = sum(short);
  // Short answers make up the subjective part, and the rest is objective by subtraction, so both
  // parts always add up to the whole.
  const objective = sum(entries) - subjective;
  const isScored = totalOf(homework) > 0;
  // Stands in for the total score when there are no points: with 2 right and 1 reviewed out of 4,
  // it is 75. Reviewed answers count in full here.
  const percent = Math.round(((count(RIGHT) + count(REVIEWED)) / entries.length) * 100);
  const ranks = rankingOf(call, homework, homework.learner_id, { objective, subjective }).summary;
  const { submit_time, answer_time, comment, rank_publish_time } = homework;
  return {
    ...card(call, homework),
    ...{ answer_time, comment, rank_publish_time, submit_time: String(submit_time) },
    completion_rate: Math.round((1 - count(MISSING) / entries.length) * 100),
    right_count: count(RIGHT),
    wrong_count: count(WRONG),
    no_review: count(UNMARKED),
    review: count(REVIEWED),
    not_count: count(MISSING),
    objective_score: objective,
    subjective_score: subjective,
    total_score: isScored ? objective + subjective : percent,
    max_score: isScored ? ranks.max_score : "100%",
    ave_score: isScored ? ranks.avg_score : "72%",
    hw_count: ranks.exam_count,
    is_submit_show: isScored ? 1 : 2,
    objective_answer_count: entries.length - short.length,
    short_answer_count: short.length,
    hw_score_bank: ranks.test_score_bank,
    hw_defeat_proportion: String(ranks.test_defeat_proportion),
    objective_score_bank: ranks.user_score_bank,
    objective_defeat_proportion: String(ranks.user_defeat_proportion),
    subjective_score_bank: ranks.subjective_score_bank,
    subjective_defeat_proportion: String(ranks.subjective_defeat_proportion),
  };
}

/** Open until it is handed in, and a moment longer: the app hands in at the last second. */
function openHomework(call: Call): Homework {
  // The checks read the stored status, not statusOf, which would report OVER from end_time on and
  // so cancel the extra 30. With end_time 1000, a request at 1030 still passes and one at 1031 is
  // refused.
  const homework = homeworkOf(call, call.body.report_id);
  if (homework.status === TAKEN_BACK) refuse("该作业已被撤回");
  if (homework.status !== OPEN) refuse("作业已经提交");
  if (call.now > homework.end_time + 30) refuse("作业截止日期已过");
  return homework;
}

export const homeworkRoutes = forLearners([
  get("api/app/user/homework/listNum", (call) => {
    // Counting the derived states puts overdue homework under expired_num and not under
    // no_submit_num.
    const all = homeworksOf(call, call.query.class_id).map((homework) => statusOf(call, homework));
    const count = (status: number) => all.filter((one) => one === status).length;
    return {
      no_submit_num: count(OPEN),
      submit_num: count(HANDED_IN),
      correction_num: count(MARKED),
      expired_num: count(OVER),
      callback_num: count(TAKEN_BACK),
      total_num: all.length,
    };
  }),

  get("api/app/user/homework/list", (call) => {
    const { status, class_id, title } = call.query;
    // Filtering comes after the cards are built, because the derived status and the course title
    // exist only there. A status of 0 keeps all, and an empty search text matches every card.
    const found = homeworksOf(call, class_id)
      .map((homework) => card(call, homework))
      .filter((one) => !int(status) || one.status === int(status))
      .filter((one) => `${one.title}${one.hw_name}`.includes(text(title)));
    return paged(found, call.query);
  }),

  get("api/app/user/homework/detail", (call) => card(call, homeworkOf(call, call.query.id))),

  post("api/app/user/homework/scantron", (call) => {
    const homework = homeworkOf(call, call.body.report_id);
    const hw_status = statusOf(call, homework);
    // While the homework is open, the status of an entry only tells answered (2) from missing (3);
    // this 2 does not mean WRONG. Afterwards it is the grade.
    const list = entriesOf(call, homework).map(({ question, stored, score, status }, index) => ({
      sort: index + 1,
      question_id: question.id,
      ques_type: question.ques_type,
      question_type: question.ques_type,
      ques_score: score,
      is_review: status === REVIEWED ? 1 : 2,
      status: hw_status === OPEN ? (isAnswered(stored) ? 2 : MISSING) : status,
    }));
    return { ...report(call, homework), hw_status, list };
  }),

  post("api/app/user/homework/question", (call) => {
    const homework = homeworkOf(call, call.body.report_id);
    // Each page holds one question, counted from 1. Page 0 or below gives the first, and a page
    // past the end gives an empty list.
    const entry = entriesOf(call, homework)[Math.max(1, int(call.body.page)) - 1];
    if (!entry) return { list: [] };
    const { question, stored, score, status, reached } = entry;
    const isOpen = statusOf(call, homework) === OPEN;
    return {
      list: [
        {
          ...openQuestion(call, question),
          ...(isOpen ? {} : analysis(call, question, stored, score)),
          ques_id: question.id,
          ques_score: score,
          user_answer: stored?.user_answer ?? "",
          attachments: stored?.attachments ?? "",
          aver_rate: `${Math.round((question.right / question.answered) * 100)}%`,
          ...(status === REVIEWED && {
            user_score: score ? reached : 70,
            review_comment: "<p>结论清楚，例子再具体一点会更好。</p>",
          }),
        },
      ],
    };
  }),

  post("api/app/user/homework/storeQuestion", (call) => {
    const homework = openHomework(call);
    const question = find(call.data.questions, call.body.question_id, "题目");
    // Keyed by question, so answering again replaces the earlier answer, its attachments included.
    homework.answers[question.id] = {
      user_answer: String(call.body.user_answer ?? ""),
      attachments: text(call.body.attachments),
      is_confirm: int(call.body.is_confirm),
      at: call.now,
    };
  }),

  post("api/app/user/homework/storeReport", (call) => {
    const homework = openHomework(call);
    // Must be worked out before the status changes: in homework already MARKED, entriesOf turns
    // UNMARKED into REVIEWED and nothing would be left for a teacher. A single such answer is
    // enough for HANDED_IN.
    const isForTeacher = entriesOf(call, homework).some(({ status }) => status === UNMARKED);
    Object.assign(homework, {
      status: isForTeacher ? HANDED_IN : MARKED,
      submit_time: call.now,
      answer_time: int(call.body.answer_time),
    });
  }),

  post("api/app/user/homework/scoreRank", (call) => {
    const homework = homeworkOf(call, call.body.report_id);
    // Taking the sums from report ranks the learner by the same scores the result screen shows.
    const { objective_score: objective, subjective_score: subjective } = report(call, homework);
    const own = { objective, subjective };
    const { all_bank, my_bank } = rankingOf(call, homework, homework.learner_id, own).of(
      int(call.body.type),
    );
    return { all_bank, my_bank };
  }),
]);
