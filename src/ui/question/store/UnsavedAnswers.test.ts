/*
 * Checks what UnsavedAnswers keeps, sends and clears when several instances write to one storage.
 * Two instances with the same key stand for two tabs: each has its own memory, and they meet only
 * in the stored entries. A mock stands in for the school, and its calls show what went out. Each
 * test has its own report key, so that entries left by one don't turn up in another.
 */
import { NoAnswer } from "../../../core/http/NoAnswer";
import { UnsavedAnswers } from "./UnsavedAnswers";

const answer = (question_id: number) => ({
  report_id: 7,
  question_id,
  user_answer: "1",
  answer_time: 0,
  is_confirm: 0,
  attachments: "",
});

test("an answer outlives its tab, though another tab has saved all of its own", async () => {
  const [closed, other] = [new UnsavedAnswers("report_7_"), new UnsavedAnswers("report_7_")];
  const submit = jest.fn(async () => null);
  closed.keep(answer(1));
  other.keep(answer(2));
  // Without a second argument send doesn't read the storage, so only answer 2 goes out and answer
  // 1 stays stored.
  await other.send(submit);
  submit.mockClear();
  new UnsavedAnswers("report_70_").keep(answer(3));
  const next = new UnsavedAnswers("report_7_");
  expect(await next.sendOld(submit)).toEqual({ isSaved: true });
  // A partial match, because sendOld adds isTouched: false to what it sends.
  expect(submit.mock.calls).toMatchObject([[answer(1)]]);
});

test("the work takes along what another tab has kept", async () => {
  const [essay, other] = [new UnsavedAnswers("report_11_"), new UnsavedAnswers("report_11_")];
  const submit = jest.fn(async () => null);
  essay.keep(answer(1));
  await other.send(submit, true);
  expect(submit.mock.calls).toEqual([[answer(1)]]);
});

test("the work goes in with what was written last, though this tab has written there before", async () => {
  const [here, other] = [new UnsavedAnswers("report_12_"), new UnsavedAnswers("report_12_")];
  const submit = jest.fn(async () => null);
  const older = (id: number) => ({ ...answer(id), user_answer: "2" });
  for (const id of [1, 2]) {
    here.keep(older(id));
    other.keep(answer(id));
  }
  // Memory drops answer 1, but the stored entry differs from what was sent, so clear leaves it.
  await here.submit(older(1), submit);
  submit.mockClear();
  await here.send(submit, true);
  expect(submit.mock.calls).toEqual([[answer(1)], [answer(2)]]);
});

test("all answers go out at once: many that take their time would miss the end of an exam", async () => {
  const answers = new UnsavedAnswers("report_8_");
  for (const id of [1, 2, 3]) answers.keep(answer(id));
  const submit = jest.fn(() => new Promise<null>(() => {}));
  void answers.send(submit);
  // submit awaits even an empty list of others, so the calls come a little later than send itself.
  await new Promise(setImmediate);
  expect(submit).toHaveBeenCalledTimes(3);
});

test("an answer goes out again with the work when an older one may have overtaken it", async () => {
  const answers = new UnsavedAnswers("report_9_");
  const submit = jest.fn(async () => null);
  submit.mockRejectedValueOnce(new NoAnswer());
  const [older, newer] = [answer(1), { ...answer(1), user_answer: "2" }];
  await expect(answers.submit(older, submit)).rejects.toThrow();
  answers.keep(newer);
  // The older one's silence still counts after a success, so neither call lets go of the answer.
  for (const _ of ["once", "twice"]) await answers.submit(newer, submit);
  submit.mockClear();
  await answers.send(submit, true);
  expect(submit.mock.calls).toEqual([[newer]]);
});

test("an answer that was confirmed is never sent again as if it weren't", async () => {
  const answers = new UnsavedAnswers("report_10_");
  const submit = jest.fn(async () => null);
  answers.keep(answer(1));
  submit.mockRejectedValueOnce(new NoAnswer());
  await expect(answers.submit({ ...answer(1), is_confirm: 1 }, submit)).rejects.toThrow();
  submit.mockClear();
  // The kept copy has is_confirm 1 by now, which submit puts over the 0 given here.
  await answers.submit(answer(1), submit);
  await answers.send(submit, true);
  const confirmed = { ...answer(1), is_confirm: 1 };
  expect(submit.mock.calls).toEqual([[confirmed], [confirmed]]);
});
