/*
 * Answers scans of a question, a paper or a question bank with its content and a lock state. The
 * exchange routes compare a typed code with the stored one and record a match in the exchanges
 * table. The lock state is worked out from that table on each scan, so a successful exchange shows
 * up on the next one.
 */
import type { Question } from "../data/questions.ts";
import type { ExchangeCode } from "../data/scannedCodes.ts";
import { analysis, MATERIAL, openQuestion } from "../practice/bank.ts";
import { countedTree } from "../practice/reports.ts";
import { type Call, find, insert, ownedBy, post, refuse, signedIn, text } from "../router.ts";

/** What printed codes lead to. Some of it takes another code, printed beside it. */

const MULTIPLE = [3, 4];
const [SHORT, BLANK] = [5, 7];

/**
 * Undefined means that the item has no code of its own, which lockOf reads as nothing to exchange.
 */
const codeFor = ({ data }: Call, kind: ExchangeCode["kind"], id: number) =>
  Object.values(data.exchangeCodes).find((one) => one.kind === kind && one.target_id === id);

/**
 * A guest has exchanged nothing, so this is false without a learner.
 */
const hasExchanged = ({ data, learner }: Call, code: ExchangeCode): boolean =>
  Boolean(learner && ownedBy(learner, data.exchanges).some(({ code_id }) => code_id === code.id));

function lockOf(call: Call, kind: ExchangeCode["kind"], id: number) {
  const code = codeFor(call, kind, id);
  // 2 means that a code is still wanted. 1 covers both an item without a code and one whose code
  // this learner has already entered.
  return { is_exchange: code && !hasExchanged(call, code) ? 2 : 1 };
}

function exchange(call: Call, kind: ExchangeCode["kind"], id: unknown) {
  const learner = signedIn(call);
  const code = codeFor(call, kind, Number(id));
  // Input is trimmed and put in upper case, so " ab12 " matches a stored "AB12"; stored codes must
  // therefore be in upper case. An id that isn't a number becomes NaN, finds no code and gets the
  // same refusal as a wrong code.
  if (!code || text(call.body.exchange_number).trim().toUpperCase() !== code.code)
    return refuse("兑换码不正确，请核对后重新输入");
  // Entering a right code again succeeds without adding a second row.
  if (!hasExchanged(call, code))
    insert(call.data.exchanges, { learner_id: learner.id, code_id: code.id });
}

/** The learner's last answer, in the form of these pages. */
function lastAnswer({ data, learner }: Call, { id, ques_type }: Question) {
  const reports = learner ? ownedBy(learner, data.practiceReports) : [];
  // Reports without an answer to this question drop out before the last one is taken. If reports 1
  // and 2 hold an answer and report 3 doesn't, the one from report 2 is shown. This counts on the
  // reports coming oldest first.
  const last = reports.flatMap(({ answers }) => answers[id] ?? []).at(-1);
  // An empty answer adds no fields at all to the question.
  if (!last?.user_answer) return {};
  const { user_answer, attachments } = last;
  if (ques_type === SHORT) return { user_answer: JSON.parse(user_answer), attachments };
  if (ques_type === BLANK) return { user_answer: user_answer.split("@@") };
  if (MULTIPLE.includes(ques_type)) return { user_answer: user_answer.split(",").map(Number) };
  return { user_answer: Number(user_answer) };
}

const shown = (call: Call, question: Question) => ({
  ...openQuestion(call, question),
  ...analysis(call, question),
  ...lastAnswer(call, question),
});

const partsOf = ({ data }: Call, { id }: Question) =>
  Object.values(data.questions).filter(({ parent_id }) => parent_id === id);

export const scannedCodeRoutes = [
  post("api/app/questionCode", (call) => {
    const question = find(call.data.questions, call.body.question_id, "题目");
    return {
      ...shown(call, question),
      child: partsOf(call, question).map((part) => shown(call, part)),
      ...lockOf(call, "question", question.id),
    };
  }),

  post("api/app/examCode", (call) => {
    const paper = find(call.data.papers, call.body.exam_id, "试卷");
    const ids = paper.sections.flatMap(({ question_ids }) => question_ids);
    // Ids without a question drop out. The set below then holds each parent once: parts 11 and 12
    // of material 10 leave just 10, at the place of the first part.
    const questions = ids.flatMap((id) => call.data.questions[id] ?? []);
    // The questions of a material stand under it.
    const top = new Set(questions.map((one) => call.data.questions[one.parent_id] ?? one));
    // The counter runs on across the sections, so sections of two and three questions are numbered
    // 1, 2 and 3, 4, 5.
    let sort = 0;
    return {
      question: [...top].map((one) => ({
        ...shown(call, one),
        ...(one.ques_type === MATERIAL && {
          children: questions
            .filter(({ parent_id }) => parent_id === one.id)
            .map((part) => shown(call, part)),
        }),
      })),
      card_info: paper.sections.map(({ name, question_ids }, index) => ({
        id: index + 1,
        name,
        child: question_ids.map((id) => ({
          sort: ++sort,
          question_type: call.data.questions[id]?.ques_type,
        })),
      })),
      ...lockOf(call, "exam", paper.id),
    };
  }),

  post("api/app/bankCode", (call) => {
    const bank = find(call.data.questionBanks, call.body.bank_id, "题库");
    return {
      bank_info: bank,
      list: countedTree(call, "point", bank.attr_val_id),
      ...lockOf(call, "bank", bank.id),
    };
  }),

  post("api/app/exchangeQuestionCode", (call) => exchange(call, "question", call.body.question_id)),
  post("api/app/exchangeExamCode", (call) => exchange(call, "exam", call.body.exam_id)),
  post("api/app/exchangeBankCode", (call) => exchange(call, "bank", call.body.bank_id)),
];
