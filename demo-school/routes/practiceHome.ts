/*
 * Serves the start page of practice: today's figures, the trees of questions, past reports, and
 * the rules by which a learner puts a random paper together. The figures are graded afresh from
 * the answers in the reports, so a change to a question in the bank also changes old results.
 * Rules are added to call.data.paperRules by one route, and lastRule gives the latest back to two
 * others.
 */
import { formatDay } from "../clock.ts";
import { grade } from "../practice/bank.ts";
import { countedTree, countKey, questionsFor } from "../practice/reports.ts";
import {
  type Call,
  forLearners,
  get,
  insert,
  int,
  isRecord,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

/** A random paper takes so many questions at most. */
const RANDOM_LENGTH = 15;

/**
 * Takes the last of the learner's rules as the newest, which holds as long as they are listed in
 * the order they were added. Undefined if there is none.
 */
function lastRule(call: Call) {
  return ownedBy(signedIn(call), call.data.paperRules).at(-1);
}

export const practiceHomeRoutes = forLearners([
  get("api/app/special/first", (call) => {
    const today = formatDay(call.now);
    // Goes through the answers of all the learner's reports, submitted or not, and keeps those
    // stored today. Questions no longer in the bank are skipped.
    const grades = ownedBy(signedIn(call), call.data.practiceReports).flatMap(({ answers }) =>
      Object.entries(answers).flatMap(([id, stored]) => {
        const question = call.data.questions[id];
        return question && formatDay(stored.at) === today ? grade(question, stored) : [];
      }),
    );
    // Result 3 counts as neither right nor wrong. The results 1, 1, 2 and 3 give 3 answers and a
    // rate of "67".
    const answer_num = grades.filter((result) => result !== 3).length;
    const right = grades.filter((result) => result === 1).length;
    return {
      answer_num,
      right_rate: answer_num ? String(Math.round((right / answer_num) * 100)) : "0",
    };
  }),

  get("api/app/special/second", (call) => countedTree(call, "special", call.query.attr_val_id)),
  get("api/app/point/pointList", (call) => countedTree(call, "point", call.query.attr_val_id)),

  post("api/app/practice/userAttr", (call) => void signedIn(call)),

  post("api/app/practice/record", (call) => {
    const type = int(call.body.type);
    // Reversed so that the report added last comes first.
    const reports = ownedBy(signedIn(call), call.data.practiceReports)
      .filter((report) => report.type === type)
      .reverse();
    const rows = reports.map((report) => {
      const questions = report.sections.flatMap(({ question_ids }) => question_ids);
      // Counts over the whole paper: unanswered questions lower this accuracy, while the summary
      // of a single report leaves them out. With 5 right of 20 it is 25%.
      const right = questions.filter((id) => {
        const question = call.data.questions[id];
        return question && grade(question, report.answers[id]) === 1;
      });
      const { id: report_id, title, submit_time, start_time } = report;
      // The status is 1 for a submitted report and 2 for one still open.
      return {
        report_id,
        type,
        title,
        status: submit_time ? 1 : 2,
        start_time,
        submit_time,
        accuracy: `${Math.round((right.length / questions.length) * 100)}%`,
        is_can_do: 1,
      };
    });
    return paged(rows, call.body);
  }),

  get("api/app/freedom/getQuestionInfo", (call) => {
    // Whatever comes first, a paper is filled up from the whole bank.
    const questions = questionsFor(call, call.query.attr_val_id);
    // The kinds start at 0 so that one without questions is still sent.
    const detail: Record<string, number> = {
      signalChoice: 0,
      judge: 0,
      multiChoice: 0,
      indefiniteChoice: 0,
      blank: 0,
      shortAnswer: 0,
      material: 0,
    };
    for (const question of questions)
      detail[countKey(question)] = (detail[countKey(question)] ?? 0) + 1;
    // Only the count is capped: with 40 questions it is 15, while the detail still adds up to 40.
    return { count: Math.min(questions.length, RANDOM_LENGTH), question_count_detail: detail };
  }),

  get("api/app/freedom/IsExistRemedied", (call) => (lastRule(call)?.is_remember ? 2 : 0)),

  get("api/app/freedom/getLastFreedRule", (call) => {
    // Rules are stored in minutes but sent in seconds, so 90 becomes 5400.
    const rule = lastRule(call) ?? refuse("还没有组过卷");
    const { source, minutes, type, is_remember, question_num, question_custom } = rule;
    return {
      source,
      time: minutes * 60,
      type,
      is_remember: is_remember ? 1 : 0,
      question_num,
      question_custom,
    };
  }),

  post("api/app/freedom/add", (call) => {
    const { title, source, time, type, is_remember, question_num, question_custom } = call.body;
    // Here the time arrives in minutes, unlike in the answer of getLastFreedRule. Both 0 and 180
    // are allowed.
    const minutes = int(time);
    if (!text(title)) refuse("请填写试卷名称");
    if (minutes < 0 || minutes > 180) refuse("答题时间不能超过180分钟");
    // Read whatever the type is, so a malformed text is refused even when only question_num
    // counts.
    const counts = readCounts(question_custom);
    // Type 2 gives one number for the whole paper; otherwise the numbers by kind are added up, so
    // 10 and 5 make 15.
    const total = int(type) === 2 ? int(question_num) : sum(Object.values(counts));
    if (total > 200) refuse("题目数不能超过200");
    return insert(call.data.paperRules, {
      learner_id: signedIn(call).id,
      title: text(title),
      source: int(source),
      minutes,
      type: int(type),
      is_remember: int(is_remember) === 1,
      question_num: int(question_num),
      question_custom: counts,
    }).id;
  }),
]);

/**
 * Declared after the routes that use it. That works because the handlers run only once the module
 * has loaded; a call while the array is being built would fail.
 */
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The number of questions by kind, sent as JSON text. */
function readCounts(source: unknown): Record<string, number> {
  // No text means no numbers by kind, which is fine for a rule that has only a total.
  if (!text(source)) return {};
  try {
    const counts: unknown = JSON.parse(text(source));
    if (isRecord(counts)) {
      // The numbers may come as text, so int is applied to each before they are added up or
      // stored.
      return Object.fromEntries(Object.entries(counts).map(([kind, count]) => [kind, int(count)]));
    }
  } catch {
    // Refused below, like any text that is no record.
  }
  // Reached by text that does not parse and by valid JSON of another shape, such as a plain
  // number.
  return refuse("题型数量格式不正确");
}
