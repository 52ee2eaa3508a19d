/*
 * Joins what openQuestion and analysis tell about each entry of a report into one list, and adds
 * the answer card and the state of the exam. Entries are walked in order, and neighbours that
 * belong to the same material are gathered under one item.
 */
import type { Exam } from "../data/exams.ts";
import type { PracticeReport } from "../data/practice.ts";
import { MARKED, resultOf, teachersMark } from "../exams.ts";
import type { Call } from "../router.ts";
import { analysis, isAnswered, MATERIAL, openQuestion } from "./bank.ts";
import { cellsOf, entriesOf } from "./reports.ts";

const SHORT = 5;

/** A paper that was handed in, with everything that explains it. The questions of a material stand in it. */
export function examPaper(call: Call, exam: Exam, report: PracticeReport) {
  const entries = entriesOf(call, report);
  const { test_status } = resultOf(call, exam, report);
  const question: (Record<string, unknown> & { children?: object[] })[] = [];
  const isMarked = (of: (typeof entries)[number]) =>
    of.question.ques_type === SHORT && test_status === MARKED && isAnswered(of.stored);
  let material = 0;
  for (const [index, entry] of entries.entries()) {
    const { question: own, stored, score } = entry;
    // The order of the spreads matters: for blanks, openQuestion gives empty strings as
    // right_answer, and analysis replaces them with the accepted texts.
    const shown = {
      ...openQuestion(call, own),
      ...analysis(call, own, stored, score),
      sort: index + 1,
      question_type: own.ques_type,
      score,
      user_answer: stored?.user_answer ?? "",
      attachments: stored?.attachments ?? "",
      ...(isMarked(entry) && {
        is_review: 1,
        get_score: String(teachersMark(score)),
        remark: "结论先行，条理清楚；例子再具体一点就更好了。",
      }),
    };
    // With A on its own and B and C under one material, A is pushed, B opens an item that takes
    // its sort, 2, and C joins B's children. Questions of a material have to be adjacent, or it
    // appears twice.
    const parent = call.data.questions[own.parent_id];
    if (!parent) question.push(shown);
    else if (material === parent.id) question.at(-1)?.children?.push(shown);
    else
      question.push({
        question_type: MATERIAL,
        ques_stem: parent.ques_stem,
        sort: index + 1,
        children: [shown],
      });
    material = parent?.id ?? 0;
  }
  return {
    question,
    card_info: cellsOf(report, entries, true, isMarked),
    report_info: { test_name: exam.test_title, test_status },
  };
}
