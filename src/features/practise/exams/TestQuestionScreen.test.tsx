/*
 * Checks when an attempt is handed in, by counting the requests that reach the test school and
 * reading which page is shown at the end.
 */
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";

/**
 * A fixed pair of method and path, since TypeScript lets only a tuple be spread into separate
 * parameters.
 */
const HANDED_IN = ["POST", "/api/app/practice/storeReport"] as const;

test("an address that names another exam, which is over, doesn't hand in the attempt", async () => {
  const school = await openAsLearner("practiseTestQuestion", { id: 910, report_id: 15106 });
  await wait(6000);
  expect(await school.requests(...HANDED_IN)).toEqual([]);
  expect(shown()).toBe("practiseTestQuestion");
});

test("an exam goes in when it ends, also where the school says nothing of an attempt before", async () => {
  const school = await openAsLearner("practiseExamDetail", { id: 906 });
  await school.answer({ path: "/api/app/testDetail/getTestReport", code: 500, times: 9 });
  await press("开始考试", "请点击继续作答");
  await wait(60_000);
  // Exactly one: the end of the exam must hand the attempt in, but not repeatedly.
  expect(await school.requests(...HANDED_IN)).toHaveLength(1);
  expect(shown()).toBe("practiseExamReport");
});
