/*
 * Sends feedback through `Http` to a school in memory, and checks when a lost change is looked
 * for, asked about or sent again. `answer` queues the school's replies, and `tell` presses send
 * and looks for the feedback if its answer is lost. Once the queued replies are used up, the
 * school answers from its own records. Where a question comes up, the press must not be awaited
 * before a button is chosen, or the test would hang.
 */
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { timeManager } from "../../dates/timeManager";
import { overlays } from "../../dialogs/overlays";
import { globalRouter } from "../../router/RouterManager";
import { Http } from "../Http";
import { showFailure } from "../showFailure";
import { orFound } from "./lostAnswers";

const [PATH, LIST] = ["api/app/feedback", "api/app/my-feedback"];
/**
 * This is no envelope, so it ends in a `NoAnswer` and counts as a silence: `mayStillCome` holds
 * for five minutes. Only with `acts` does the school carry out the change all the same.
 */
const LOST = { status: 502, text: "" };

let school: SchoolInMemory;
let page: number;

beforeEach(async () => {
  ({ school } = openStores());
  await signIn(school);
  page = 1;
  // Like the real one, it remembers the page at the time of the call, so a later `page = 2` means
  // that the learner has left.
  jest.spyOn(globalRouter, "followPage").mockImplementation(() => {
    const followed = page;
    return () => page === followed;
  });
});

const feedbacks = async () => {
  const { list } = (await Http.get(LIST, { page: 1 })) as { list: { content: string }[] };
  return list.filter(({ content }) => content === "太慢");
};
/**
 * An empty list gives undefined, which `orFound` reads as "not there"; a failed request rejects,
 * which it reads as "can't tell".
 */
const find = async () => (await feedbacks()).at(0);
const send = () => Http.post(PATH, { content: "太慢", content_images: "" });
/**
 * True means that the change counts as done, whether it was answered or found.
 */
const tell = () =>
  orFound(send(), find).then(
    () => true,
    () => false,
  );
/** How the school answers the next times, and what it says to who looks then. */
async function answer(changes: object[], looks: object[]): Promise<void> {
  for (const change of changes) await school.answer({ path: PATH, ...change });
  for (const look of looks) await school.answer({ path: LIST, ...look });
}
// The columns are the replies to the post, the replies to the look, the result of each press, and
// how many feedbacks the school has at the end. In the fourth row the second press finds the first
// change and sends nothing; in the fifth the first was found at once, so the second goes out.
test.each([
  ["is answered", [{}], [], [true], 1],
  ["is lost, and has gone through", [{ acts: true, ...LOST }], [], [true], 1],
  ["is refused", [{ code: 301, msg: "已关闭" }], [], [false, true], 1],
  ["is lost with its look-up", [{ acts: true, ...LOST }], [LOST], [false, true], 1],
  ["is sent twice on purpose", [{ acts: true, ...LOST }], [], [true, true], 2],
])("a change that %s", async (_, changes, looks, results, count) => {
  await answer(changes, looks);
  for (const result of results) expect(await tell()).toBe(result);
  expect(await feedbacks()).toHaveLength(count);
});

test.each([
  [[], "再次提交", true, 1],
  [[LOST], "再次提交", true, 1],
  [[], "不用了", false, 0],
])(
  "what the school hasn't got yet may still come, so the learner is asked for a while: %j, %s",
  async (looks, choice, result, count) => {
    await answer([LOST], looks);
    expect(await tell()).toBe(false);
    const again = tell();
    // The question appears only after the second press has looked at the school, so that has to
    // finish first.
    await school.settled();
    const [alert] = overlays.alerts;
    expect(alert?.message).toBe("上次没有回复，可能稍后才成功。\n要再提交一次吗？");
    alert?.buttons.find(({ text }) => text === choice)?.onPress?.();
    expect(await again).toBe(result);
    expect(await feedbacks()).toHaveLength(count);
  },
);

test.each([201, 203])(
  "what is refused once more, with code %d, because it has gone through late, has gone through",
  async (code) => {
    const notYet = { data: { list: [] } };
    // The first empty list answers the look after the loss, the second the look before the
    // question. After the refusal `throwIfDone` looks a third time, sees the real list and lets
    // the first change count.
    await answer(
      [
        { acts: true, ...LOST },
        { code, msg: "请勿重复提交" },
      ],
      [notYet, notYet],
    );
    expect(await tell()).toBe(false);
    const again = tell();
    await school.settled();
    overlays.alerts[0]?.buttons.find(({ text }) => text === "再次提交")?.onPress?.();
    expect(await again).toBe(true);
    expect(overlays.toast).toBeNull();
  },
);

test("what the school hasn't got for long never arrived, and is sent again without a word", async () => {
  await answer([LOST], []);
  expect(await tell()).toBe(false);
  // Ten minutes exceed `MAY_COME_WITHIN`, so a look that finds nothing now proves that the change
  // was lost.
  const later = timeManager.getPassed() + 10 * 60_000;
  jest.spyOn(timeManager, "getPassed").mockReturnValue(later);
  expect(await tell()).toBe(true);
  expect(await feedbacks()).toHaveLength(1);
});

test("what a broken line has kept from the school has failed, and is sent again without a word", async () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    // Only the post fails; the look has to get through to show that nothing arrived.
    if (init?.method !== "POST") return fetch(input, init);
    // On a phone only what fails at once was never sent.
    await new Promise((resolve) => setTimeout(resolve, 60));
    // This is no `NoAnswer`, so `mayStillCome` is false at once and the next press sends without
    // asking.
    throw new TypeError("Failed to fetch");
  };
  await orFound(send(), find).catch(showFailure);
  expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
  globalThis.fetch = fetch;
  expect(await tell()).toBe(true);
  expect(await feedbacks()).toHaveLength(1);
});

test.each([
  ["is there", [], "上次已经提交成功。\n要再提交一次吗？", "不用了", true, 1],
  ["is there", [], "上次已经提交成功。\n要再提交一次吗？", "再次提交", true, 2],
  ["can't be seen", [LOST], "上次没有回复，可能已经成功。\n要再提交一次吗？", "不用了", false, 1],
  ["can't be seen", [LOST], "上次没有回复，可能已经成功。\n要再提交一次吗？", "再次提交", true, 2],
])(
  "on another page, where the last one %s, the learner says whether to send one more",
  async (_, looks, question, choice, result, count) => {
    await answer([{ acts: true, ...LOST }], [LOST, ...looks]);
    expect(await tell()).toBe(false);
    // On the same page a change that is found would simply count as done; having left it brings up
    // the question.
    page = 2;
    const again = tell();
    await school.settled();
    const [alert] = overlays.alerts;
    expect(alert?.message).toBe(question);
    alert?.buttons.find(({ text }) => text === choice)?.onPress?.();
    expect(await again).toBe(result);
    expect(await feedbacks()).toHaveLength(count);
  },
);

test.each([{}, { acts: true, ...LOST }])(
  "what waits for its answer, %j, isn't sent a second time",
  async (reply) => {
    // The delay keeps the first post under way when the second press comes, which then joins its
    // promise. If the answer is lost, both share one failure.
    await answer([{ delay: 20, ...reply }], []);
    expect(await Promise.all([tell(), tell()])).toEqual([true, true]);
    expect(await feedbacks()).toHaveLength(1);
  },
);

test("what one learner has sent is neither looked for nor held back in another one's name", async () => {
  await answer([{ acts: true, ...LOST }], [LOST]);
  expect(await tell()).toBe(false);
  // What was sent is kept by learner, so the second one starts with nothing unanswered, and the
  // list shows only their own feedback.
  await signIn(school, 2);
  expect(await tell()).toBe(true);
  expect(await feedbacks()).toHaveLength(1);

  await answer([{ acts: true, ...LOST, delay: 20 }], []);
  const look = jest.fn();
  const late = orFound(send(), look);
  // The sign-out falls within the 20 ms of waiting, so the failure is passed on without a look.
  globalStore.accountStore.loginOut();
  await expect(late).rejects.toThrow();
  expect(look).not.toHaveBeenCalled();
});

test("whoever has to sign in first is asked nothing else", async () => {
  await answer([LOST], [LOST]);
  expect(await tell()).toBe(false);
  await school.change({ sessions: null });
  // Away from the first page an unclear result would lead to the question, but the ended session
  // makes the look itself throw before that.
  page = 2;
  expect(await tell()).toBe(false);
  expect(overlays.alerts).toEqual([]);
  expect(await school.requests("POST", `/${PATH}`)).toHaveLength(1);
});
