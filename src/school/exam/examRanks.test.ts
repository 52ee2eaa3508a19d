/*
 * Checks which places a report reveals, and until when hidden ones wait, depending on who marks
 * the exam and when its ranks are published.
 */
import { plainToClass } from "../../core/beans";
import { ExamReportBean } from "./examBeans";
import { examRanks } from "./examRanks";

const NOW = 1000;
/**
 * Places come in column order: whole score 5, objective 4, subjective 6. They differ, so a swapped
 * column would show.
 */
const shown = (fields: object) => {
  const ranks = examRanks(
    plainToClass(ExamReportBean, {
      ...{ test_score_bank: 5, user_score_bank: 4, subjective_score_bank: 6 },
      ...fields,
    }),
    NOW,
  );
  return [ranks.columns.map(({ place }) => place).join(" "), ranks.waitsUntil];
};
const both = { objective_answer_count: 8, short_answer_count: 2 };

// With `NOW` at 1000, a `publish_time` of 2000 is ahead and 900 is past. Without one, the ranks
// stay hidden and `waitsUntil` is 0, not undefined.
test.each([
  [
    "nothing for a teacher to mark",
    { objective_answer_count: 8, publish_time: 2000 },
    "5",
    undefined,
  ],
  ["before the ranks are published", { ...both, publish_time: 2000 }, "?? 4 ??", 2000],
  ["afterwards", { ...both, publish_time: 900 }, "5 4 6", undefined],
  ["published at once", { ...both, publish_time: 0 }, "5 4 6", undefined],
  ["nobody has said when", both, "?? 4 ??", 0],
  ["short answers alone", { short_answer_count: 2, publish_time: 2000 }, "??", 2000],
])("%s", (_, fields, places, waitsUntil) => {
  expect(shown(fields)).toEqual([places, waitsUntil]);
});
