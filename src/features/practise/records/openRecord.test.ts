/*
 * Checks where a press on a record leads. Each case builds a record, sets how the school answers
 * the question about remaining answers, and runs `openRecord`. It then expects either one route
 * and no message, or no route and exactly one message.
 */
import { plainToClass } from "../../../core/beans";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { RecordBean } from "../../../school/practise/practiseBeans";
import { openStores, signIn } from "../../../school/testStores";
import { openRecord } from "./openRecord";

/**
 * The status values as they appear in a record.
 */
const [SUBMITTED, DRAFT] = [1, 2];

// `left` isn't a field of the record. It stands for the free answers that remain, and only 0
// counts as none. The last two cases differ just in status: with none left a draft is stopped, but
// a report still opens.
test.each<[string, Partial<RecordBean> & { left?: number }, string | null]>([
  ["a draft of a composed paper", { type: 6, status: DRAFT }, "practiseFreedomQuestion"],
  ["a paper", { type: 2, status: DRAFT, is_can_do: 1 }, "practisePaperQuestion"],
  ["a report", { type: 3, status: SUBMITTED }, "practiseReport"],
  ["a paper without a right to it", { type: 2, status: SUBMITTED, is_can_do: 3 }, null],
  ["a paper without free uses", { type: 2, status: DRAFT, is_can_do: 2 }, null],
  ["a draft without free answers", { type: 8, status: DRAFT, left: 0 }, null],
  ["a report without free answers", { type: 8, status: SUBMITTED, left: 0 }, "practiseReport"],
])("%s", async (_, { left = 1, ...fields }, route) => {
  const { school } = openStores();
  await signIn(school);
  // Cases that don't name `left` get 1 and so 200; those with 0 get 203.
  const code = left ? 200 : 203;
  await school.answer({ path: "/api/app/question/checkUserAnswerCount", code });
  // The stub records the call without navigating.
  const push = jest.spyOn(globalRouter, "push").mockReturnValue(undefined);
  // Spying again on the same method returns the existing spy, so calls from earlier cases are
  // dropped first.
  push.mockClear();
  await openRecord(plainToClass(RecordBean, { report_id: 7, ...fields }));
  expect(push.mock.calls.map(([name]) => name)).toEqual(route ? [route] : []);
  // Alerts and the toast are counted together, because a refusal may use either.
  expect(overlays.alerts.length + (overlays.toast ? 1 : 0)).toBe(route ? 0 : 1);
});
