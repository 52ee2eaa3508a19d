/*
 * Turns a practice request into a stored report and reads such reports back as questions, card
 * cells and counts. openReport first looks for an unfinished exam attempt, then lets plan choose
 * questions and settings by the type in the body, and inserts a draft. A report keeps question ids
 * in its sections and answers by question id, so the questions are looked up again on each read
 * and ids without a question are dropped. Progress is computed from the learner's own reports,
 * while entriesOf and cellsOf work on whatever report they are handed.
 */
import { blankReport, type PracticeReport } from "../data/practice.ts";
import type { Question, QuestionNode } from "../data/questions.ts";
import { attemptsOf, COMPLETE, checkEntry, isDraft } from "../exams.ts";
import { type Call, find, insert, int, intList, ownedBy, refuse, signedIn } from "../router.ts";
import { answerable, grade, isAnswered, isUnder, treeOf } from "./bank.ts";
import { isOpen } from "./packages.ts";
import { checkFree } from "./quota.ts";

/** Reports: what each kind of practice asks, and how an attempt is going. */

const [RANDOM, PAPER, SPECIAL, AGAIN, FREE, EXAM, POINT] = [1, 2, 3, 5, 6, 7, 8];
/**
 * Used for random practice and for composed papers whose rule type is neither 2 nor 3.
 */
const RANDOM_LENGTH = 15;

/**
 * What one kind of practice contributes to a new report. `questions` is taken out again before
 * storing, where only the ids remain; the other fields overwrite the defaults in openReport.
 */
type Plan = Partial<PracticeReport> & { title: string; questions: Question[] };

const BOTH_MODES = { practise_module: "1,2", mode: 2 };

/**
 * Each item gets one random key before sorting, so comparisons stay consistent, which a comparator
 * that rolls anew would not ensure. The given list keeps its order.
 */
const shuffled = <T>(list: T[]): T[] =>
  list
    .map((item) => ({ item, order: Math.random() }))
    .sort((left, right) => left.order - right.order)
    .map(({ item }) => item);

/** Questions to answer that have each of some attribute values, which are joined by ",". */
export function questionsFor({ data }: Call, attribute: unknown): Question[] {
  // intList drops zeros and words, so an empty attribute sets no condition. With "4,9" a question
  // must carry both, one as attr_val_id and the other as source_id.
  const wanted = intList(attribute);
  return Object.values(data.questions).filter(
    (question) =>
      answerable(question) &&
      wanted.every((id) => id === question.attr_val_id || id === question.source_id),
  );
}

/** Stages or knowledge points, with what the learner, if there is one, has answered of each. */
export function countedTree(call: Call, kind: QuestionNode["tree"], attribute: unknown) {
  const field = kind === "special" ? "practise_id" : "point_id";
  const answered = answeredBy(call);
  // insert hands out rising ids and Object.values lists such keys in ascending order, so the last
  // match is the newest report with this field set.
  const last = reportsOf(call)
    .filter((report) => report[field])
    .at(-1);
  const all = questionsFor(call, attribute);
  return treeOf(call, kind, all, "children", ({ id }, questions) => ({
    answer_num: questions.filter((question) => answered.has(question.id)).length,
    ques_num: questions.length,
    question_amount: questions.length,
    is_last_practice: last?.[field] === id ? 1 : 0,
  }));
}

/**
 * Visitors get an empty list rather than a refusal, so countedTree also works for them. Exams are
 * left out, so their answers do not count as progress.
 */
const reportsOf = ({ data, learner }: Call) =>
  learner ? ownedBy(learner, data.practiceReports).filter(({ type }) => type !== EXAM) : [];

/** The ids of the questions that the learner has answered, with the time of the last answer. */
function answeredBy(call: Call): Map<number, number> {
  const answered = new Map<number, number>();
  for (const { answers } of reportsOf(call)) {
    for (const [id, stored] of Object.entries(answers)) {
      // Keeps the latest time whatever the order of the reports: answers at 100 and 250 leave 250.
      // The ids are text as keys of `answers`, hence Number, since callers look them up as
      // numbers.
      if (isAnswered(stored))
        answered.set(Number(id), Math.max(stored.at, answered.get(Number(id)) ?? 0));
    }
  }
  return answered;
}

export const mistakesOf = (call: Call) => ownedBy(signedIn(call), call.data.mistakes);

/** The keys under which a composed paper counts its questions. */
export function countKey({ parent_id, ques_type }: Question): string {
  // A question with a parent counts as material whatever its own type, so this test must come
  // before the lookup by type.
  if (parent_id) return "material";
  // The position is the mapping, at ques_type minus 1: type 2 gives "judge" and type 7 "blank".
  // Removing an entry would shift all those after it.
  const keys = [
    "signalChoice",
    "judge",
    "multiChoice",
    "indefiniteChoice",
    "shortAnswer",
    "",
    "blank",
  ];
  return keys[ques_type - 1] ?? "";
}

/** Questions that a composed paper takes first: 1 mistakes, 2 those not answered yet, 3 any. */
function sourceOf(call: Call, source: number, attribute: unknown): Question[] {
  const all = questionsFor(call, attribute);
  if (source === 1) {
    const wrong = new Set(mistakesOf(call).map(({ ques_id }) => ques_id));
    return all.filter(({ id }) => wrong.has(id));
  }
  const answered = answeredBy(call);
  return source === 2 ? all.filter(({ id }) => !answered.has(id)) : all;
}

/**
 * Builds a paper from a stored rule. The preferred questions lead and the others fill up behind
 * them: with 4 mistakes and a rule for 10 questions, the paper has those 4 and up to 6 more.
 */
function composed(call: Call): Plan {
  const rule = find(call.data.paperRules, call.body.freedom_rule_id, "组卷规则");
  const attribute = call.body.attr_val_id;
  const preferred = shuffled(sourceOf(call, rule.source, attribute));
  // Keeps a question from appearing twice. Comparing by identity works because both lists hold the
  // same objects out of data.questions.
  const others = shuffled(questionsFor(call, attribute)).filter((one) => !preferred.includes(one));
  const all = [...preferred, ...others];
  // Type 3 takes a number for each countKey, so { judge: 3, blank: 2 } gives three judge questions
  // and then two blanks, or fewer when the bank runs short.
  const questions =
    rule.type === 3
      ? Object.entries(rule.question_custom).flatMap(([key, count]) =>
          all.filter((question) => countKey(question) === key).slice(0, count),
        )
      : all.slice(0, rule.type === 2 ? rule.question_num : RANDOM_LENGTH);
  // Minutes become seconds: 90 gives 5400.
  const limit_time = rule.minutes * 60;
  return {
    title: rule.title,
    questions,
    limit_time,
    practise_module: "1,2",
    freedom_rule_id: rule.id,
  };
}

/**
 * The node's own attribute narrows the bank before isUnder picks. The computed key stores the node
 * under the field that countedTree later searches for the last practice.
 */
function under(call: Call, id: unknown, field: "practise_id" | "point_id"): Plan {
  const node = find(call.data.questionNodes, id, "题目");
  const questions = questionsFor(call, node.attr_val_id).filter((one) => isUnder(call, one, node));
  return { ...BOTH_MODES, title: node.name, questions, [field]: node.id };
}

/**
 * Repeats an earlier report of the same learner with its settings but without its answers.
 * Returning the old type matters: openReport then checks the quota and stores the report under
 * that kind instead of AGAIN.
 */
function again(call: Call): Plan & { type: number } {
  const old = reportOf(call, call.body.report_id);
  const ids = old.sections.flatMap(({ question_ids }) => question_ids);
  // A question that has left the bank yields an empty list, which flatMap drops, so no undefined
  // gets into the plan.
  const questions = ids.flatMap((id) => call.data.questions[id] ?? []);
  const { type, title, mode, practise_module, limit_time, sections } = old;
  const { attr_val_id, practise_id, point_id, package_id, exam_id } = old;
  const source = { attr_val_id, practise_id, point_id, package_id, exam_id };
  return { type, title, mode, practise_module, limit_time, sections, questions, ...source };
}

function attempt(call: Call): Plan {
  const exam = find(call.data.exams, call.body.test_id, "考试");
  if (checkEntry(call, exam, 0) !== COMPLETE) refuse("现在不能参加该考试");
  const { id: test_id, test_title: title, time: limit_time, sections } = exam;
  const ids = sections.flatMap(({ question_ids }) => question_ids);
  const questions = ids.flatMap((id) => call.data.questions[id] ?? []);
  return { title, test_id, limit_time, sections, questions };
}

/** The id of the unfinished attempt with which the learner goes on; 0 for none. */
function openAttempt(call: Call): number {
  const exam = call.data.exams[int(call.body.test_id)];
  const open = exam && int(call.body.type) === EXAM ? attemptsOf(call, exam).find(isDraft) : null;
  return open?.id ?? 0;
}

function plan(call: Call): Plan {
  const { data, body } = call;
  switch (int(body.type)) {
    case RANDOM: {
      const attribute = int(body.attr_val_id);
      const questions = shuffled(questionsFor(call, body.attr_val_id)).slice(0, RANDOM_LENGTH);
      const name = data.attributes[1]?.value.find(({ id }) => id === attribute)?.name;
      return { ...BOTH_MODES, title: name ?? "随机练习", questions, attr_val_id: attribute };
    }
    case PAPER: {
      const { id, name, limit_time, sections } = find(data.papers, body.exam_id, "试卷");
      const questions = sections.flatMap(({ question_ids }) =>
        question_ids.flatMap((questionId) => data.questions[questionId] ?? []),
      );
      const package_id = int(body.package_id);
      if (!isOpen(call, find(data.paperPackages, package_id, "套卷"))) refuse("请先解锁套卷");
      return { title: name, limit_time, sections, questions, exam_id: id, package_id };
    }
    case SPECIAL:
      return under(call, body.practise_id, "practise_id");
    case POINT:
      return under(call, body.point_id, "point_id");
    case FREE:
      return composed(call);
    case EXAM:
      return attempt(call);
    case AGAIN:
      return again(call);
    default:
      return refuse("没有这种练习");
  }
}

/** The id of a new draft, or an empty list when there is nothing to practise. */
export function openReport(call: Call): number | [] {
  const learner = signedIn(call);
  // An unfinished attempt is returned before plan runs, so neither checkEntry nor checkFree is
  // asked again for it.
  const open = openAttempt(call);
  if (open) return open;
  const { questions, ...fields } = plan(call);
  const type = fields.type ?? int(call.body.type);
  checkFree(call, type);
  if (questions.length === 0) return [];
  const question_ids = questions.map(({ id }) => id);
  // The order of the spreads matters. The single unnamed section is a default that `fields`
  // replaces when a paper, an exam or an earlier report brings sections of its own. `type` stands
  // last so that the value worked out above is stored.
  return insert(call.data.practiceReports, {
    ...blankReport(),
    sections: [{ name: "", introduce: "", score: 0, question_ids }],
    learner_id: learner.id,
    start_time: call.now,
    ...fields,
    type,
  }).id;
}

/**
 * Another learner's report is refused much like a missing one, so callers only get reports of the
 * signed-in learner.
 */
export function reportOf(call: Call, id: unknown): PracticeReport {
  const report = find(call.data.practiceReports, id, "练习记录");
  return report.learner_id === signedIn(call).id ? report : refuse("练习记录不存在");
}

/** The questions of a report in their order, each with its score, answer and grade. */
export function entriesOf({ data }: Call, report: PracticeReport) {
  return report.sections.flatMap(({ question_ids, score }, section) =>
    question_ids.flatMap((id) => {
      // Skipping a question that is gone also closes the gap in the numbering, because cellsOf
      // counts entries and not ids.
      const question = data.questions[id];
      if (!question) return [];
      const stored = report.answers[id];
      return [{ section, question, stored, score, status: grade(question, stored) }];
    }),
  );
}

/** The cells of a card, by section for papers and exams. `onlyWrong` leaves out the rest and counts anew. */
export function cellsOf(
  report: PracticeReport,
  entries: ReturnType<typeof entriesOf>,
  isGraded: boolean,
  isMarked: (entry: ReturnType<typeof entriesOf>[number]) => unknown = () => false,
) {
  // Numbers run on through the whole report: after a section of 3 entries, the next one starts at
  // sort 4. Until isGraded, only status 3 is passed on and any other becomes 2, so the card does
  // not tell the remaining grades apart.
  const cells = entries.map((entry, index) => {
    const { section, question, status } = entry;
    return {
      sort: index + 1,
      question_id: question.id,
      question_type: question.ques_type,
      section_id: section + 1,
      status: isGraded ? status : status === 3 ? 3 : 2,
      is_sign: report.marked_ids.includes(question.id) ? 1 : 2,
      is_review: isMarked(entry) ? 1 : 2,
      child: [],
    };
  });
  if (report.type !== PAPER && report.type !== EXAM) return cells;
  return report.sections.flatMap(({ name, introduce }, section) => {
    // section_id was raised by 1 above, so the same shift is needed here. Sections without cells
    // are dropped but the others keep their ids: when the first is empty, the list starts at id 2.
    const child = cells.filter(({ section_id }) => section_id === section + 1);
    return child.length > 0 ? [{ id: section + 1, name, introduce, child }] : [];
  });
}
