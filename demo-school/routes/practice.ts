/*
 * Runs a practice from opening the report to the result. Handlers get the report through reportOf,
 * and entriesOf joins its questions with the stored answers and gives each entry a status: 1
 * right, 2 wrong, 3 draft, 4 unanswered. Answers may be stored until storeReport sets submit_time;
 * from then on the analysis route opens and answers are refused. Wrong questions are copied to the
 * learner's mistakes at that moment.
 */
import { courseCard, owns } from "../cards.ts";
import type { PracticeReport } from "../data/practice.ts";
import { analysis, openQuestion } from "../practice/bank.ts";
import { checkFree, countFree } from "../practice/quota.ts";
import { cellsOf, entriesOf, openReport, reportOf } from "../practice/reports.ts";
import {
  type Call,
  find,
  forLearners,
  get,
  insert,
  int,
  ownedBy,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

/**
 * The report type for which canDo looks at the package's price.
 */
const PAPER = 2;
/**
 * The scantron route gets this number as `status`, the analysis route as `type`.
 */
const ONLY_WRONG = 2;
/**
 * A report mode in which a question's analysis is shown as soon as its answer is confirmed.
 */
const CONFIRMED_ONE_BY_ONE = 2;

type Entries = ReturnType<typeof entriesOf>;

/**
 * Gives one question as a list of one, with the learner's answer. The analysis is added only if
 * the caller asks for it or the answer is confirmed in the mode for that.
 */
function questionAt(call: Call, report: PracticeReport, entries: Entries, isAnalysis: boolean) {
  // Pages start at 1, so page 3 is entries[2]; 0 and negative pages show the first question. The
  // page is in the query of a GET and in the body of a POST.
  const entry = entries[Math.max(1, int(call.query.page ?? call.body.page)) - 1];
  // A page after the last gives an empty list, not a refusal.
  if (!entry) return { list: [] };
  const { question, stored, score } = entry;
  // A question with a stored answer can be opened again without asking checkFree, and so can one
  // shown for its analysis.
  if (!isAnalysis && !stored) checkFree(call, report.type);
  const is_confirm = stored?.is_confirm ?? 0;
  const isRevealed = isAnalysis || (is_confirm && report.mode === CONFIRMED_ONE_BY_ONE);
  const { limit_time, answer_time } = report;
  return {
    list: [
      {
        ...openQuestion(call, question),
        ...(isRevealed ? analysis(call, question, stored, score) : {}),
        score,
        ques_score: score,
        user_answer: stored?.user_answer ?? "",
        attachments: stored?.attachments ?? "",
        is_confirm,
        limit_time,
        answer_time,
      },
    ],
  };
}

const wrongOnly = (entries: Entries) => entries.filter(({ status }) => status === 2);

const count = (entries: Entries, status: number) =>
  entries.filter((entry) => entry.status === status).length;

/**
 * Works the figures out from the entries on each call; none of them is kept in the report.
 */
function summary(call: Call, report: PracticeReport) {
  const entries = entriesOf(call, report);
  const [right_num, wrong_num] = [count(entries, 1), count(entries, 2)];
  // Unanswered questions do not lower the accuracy, but drafts do. Of 10 questions with 4
  // unanswered and 4 right, 6 count, which gives 66.7%. If nothing was answered it is 0, which
  // avoids a division by zero.
  const graded = entries.length - count(entries, 4);
  const percent = graded ? Math.round((right_num / graded) * 1000) / 10 : 0;
  // Takes the sections, raw answers and marks out of what is sent; the answer sheet stands in for
  // them.
  const { sections: _, answers: __, marked_ids: ___, ...fields } = report;
  return {
    ...fields,
    user_score: entries.reduce((sum, { status, score }) => sum + (status === 1 ? score : 0), 0),
    right_num,
    wrong_num,
    draft_num: count(entries, 3),
    no_answer_num: count(entries, 4),
    total_num: entries.length,
    accuracy: `${percent}%`,
    answer_sheet: cellsOf(report, entries, true),
    is_can_do: canDo(call, report),
  };
}

/** 1 the paper may be practised, 3 its package has to be bought first. */
function canDo(call: Call, { type, package_id }: PracticeReport): number {
  const sold = call.data.paperPackages[package_id];
  // The price matters only for a paper whose package is known and costs something. Other types,
  // free packages and packages already owned give 1.
  return type !== PAPER || !sold?.price || owns(call, "paper", package_id) ? 1 : 3;
}

export const practiceRoutes = forLearners([
  post("api/app/practice/report", openReport),

  post("api/app/practice/scantron", (call) => {
    const report = reportOf(call, call.body.report_id);
    // Here `type` 1 asks for the sheet with analysis; the choice of wrong questions is in
    // `status`.
    const isAnalysis = int(call.body.type) === 1;
    const entries = entriesOf(call, report);
    const shown = int(call.body.status) === ONLY_WRONG ? wrongOnly(entries) : entries;
    const { title, mode, practise_module } = report;
    return { title, mode, practise_module, list: cellsOf(report, shown, isAnalysis) };
  }),

  get("api/app/practice/question/:report", (call) => {
    const report = reportOf(call, call.params.report);
    return questionAt(call, report, entriesOf(call, report), false);
  }),

  post("api/app/practice/analysis", (call) => {
    const report = reportOf(call, call.body.report_id);
    // submit_time is empty while the practice is open.
    if (!report.submit_time) refuse("交卷后才能查看解析");
    const entries = entriesOf(call, report);
    // Pages count within the chosen list, so with ONLY_WRONG page 1 is the first wrong question.
    const shown = int(call.body.type) === ONLY_WRONG ? wrongOnly(entries) : entries;
    return questionAt(call, report, shown, true);
  }),

  post("api/app/practice/getOneAnalysis", (call) => {
    const report = reportOf(call, call.body.report_id);
    const id = int(call.body.question_id);
    // Searches the report's own entries, so a question from elsewhere in the bank is refused.
    const entry = entriesOf(call, report).find(({ question }) => question.id === id);
    return entry ? analysis(call, entry.question, entry.stored, entry.score) : refuse("没有这道题");
  }),

  post("api/app/practice/storeQuestion", (call) => {
    const report = reportOf(call, call.body.report_id);
    if (report.submit_time) refuse("本次练习已经交卷");
    const question = find(call.data.questions, call.body.question_id, "题目");
    // Has to be read before the new answer replaces it: it decides on the free count and carries
    // the confirmation over.
    const old = report.answers[question.id];
    const user_answer = String(call.body.user_answer ?? "");
    // Changing an answer that is already stored is not counted again, and an empty answer is not
    // counted at all.
    if (user_answer && !old) countFree(call, report.type);
    // A confirmation cannot be taken back: once is_confirm is 1, a later 0 leaves it at 1.
    report.answers[question.id] = {
      user_answer,
      attachments: text(call.body.attachments),
      is_confirm: Math.max(int(call.body.is_confirm), old?.is_confirm ?? 0),
      at: call.now,
    };
    // While the practice is open the time only grows, so a late request with a smaller value does
    // not set it back.
    report.answer_time = Math.max(report.answer_time, int(call.body.answer_time));
  }),

  post("api/app/practice/storeReport", (call) => {
    const { data, now } = call;
    const report = reportOf(call, call.body.id);
    if (report.submit_time) refuse("本次练习已经交卷");
    // Closes the report. The time sent now replaces the stored one, even if it is smaller.
    Object.assign(report, { submit_time: now, answer_time: int(call.body.answer_time) });
    const { learner_id, exam_id } = report;
    const known = ownedBy(signedIn(call), data.mistakes);
    for (const { question } of wrongOnly(entriesOf(call, report))) {
      // A question that is already among the mistakes keeps its first record, with the paper and
      // the time of that one.
      if (known.some(({ ques_id }) => ques_id === question.id)) continue;
      insert(data.mistakes, { learner_id, ques_id: question.id, exam_id, created_at: now });
    }
  }),

  post("api/app/practice/sign", (call) => {
    const report = reportOf(call, call.body.report_id);
    const id = int(call.body.question_id);
    // The mark is removed first in either case, so marking twice leaves one entry and a value
    // other than 1 just unmarks.
    report.marked_ids = report.marked_ids.filter((marked) => marked !== id);
    if (int(call.body.is_sign) === 1) report.marked_ids.push(id);
  }),

  post("api/app/practise/storeReportMode", (call) => {
    const report = reportOf(call, call.body.report_id);
    const mode = int(call.body.mode);
    // The permitted modes are a text with commas: "1,2" allows mode 2 and refuses 3. Comparing
    // whole parts keeps 1 from matching "11".
    if (!report.practise_module.split(",").includes(String(mode))) refuse("本次练习不能切换模式");
    report.mode = mode;
  }),

  get("api/app/question/checkUserAnswerCount", (call) => checkFree(call, call.query.type ?? "")),

  post("api/app/question/error/setErrorCount", (call) => countFree(call, "error")),

  post("api/app/question/error/record", (call) => {
    const { ques_id, error_type, error_description } = call.body;
    const question = find(call.data.questions, ques_id, "题目");
    insert(call.data.questionFaults, {
      learner_id: signedIn(call).id,
      ques_id: question.id,
      error_type: text(error_type),
      error_description: text(error_description),
    });
  }),

  get("api/app/practice/detail/:report", (call) =>
    summary(call, reportOf(call, call.params.report)),
  ),

  get("api/app/practice/recommend/:report", (call) => {
    const report = reportOf(call, call.params.report);
    // The subject comes from the paper's package. Up to three courses of that subject with status
    // 1 are recommended.
    const subject = call.data.paperPackages[report.package_id]?.attr_val_id;
    return Object.values(call.data.courses)
      .filter((course) => course.attr_val_ids.includes(subject ?? 0) && course.status === 1)
      .slice(0, 3)
      .map((course) => {
        const card = courseCard(call, course);
        // The same value goes out under two names, has_buy and is_buy.
        return { ...card, is_buy: card.has_buy };
      });
  }),
]);
