/*
 * Runs the store against the test school without any screen: which step may be punched, what is
 * sent, and what the device keeps in between. `open` does what the screen does, in the order keep,
 * load, take. The tests then compare the toasts, the state of the store and the requests that
 * reached the school.
 */
import { overlays } from "../../../core/dialogs/overlays";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { addTranslations } from "../../../core/text/dictionary";
import { openStores, signIn } from "../../../school/testStores";
import { texts } from "../texts";
import { ClockinStepStore } from "./ClockinStepStore";

// The store takes the button's title from the dictionary, so the texts have to be there before the
// tests run.
addTranslations(texts);

const QUESTIONS = 3;
const FILM = 4;

/**
 * `steps` are the objects of this first load. The store compares steps by identity, so after a
 * punch, which loads the challenge again, a test has to take them from `store.clockin` anew.
 */
async function open(id: number) {
  const store = new ClockinStepStore(id);
  const stop = store.keep();
  store.take(await store.load());
  const steps = store.clockin.rabbit_activity;
  return { store, stop, steps };
}

async function openSchool() {
  const { school } = openStores();
  await signIn(school);
  // Gives one entry for each request that was sent, parsed from the JSON text in `dataInfo`. An
  // empty array means that no punch left the device.
  const punches = async () =>
    (await school.requests("POST", "/api/app/clockIn/take")).map(({ body }) =>
      JSON.parse((body as { dataInfo: string }).dataInfo),
    );
  return { school, punches };
}

/** Chooses the first option of a question, and the second where several are right. */
function answer(store: ClockinStepStore, ...places: number[]) {
  for (const place of places) {
    // A place beyond the items falls back to id 0. If no question has that id, `written` is
    // undefined and nothing is toggled.
    const id = store.step.item_detail[place]?.id ?? 0;
    const written = store.answerOf(id);
    written?.toggle(2);
    written?.toggle(1);
    written?.toggle(2);
  }
}

test("only the next step can be punched, once everything in it is answered", async () => {
  const { punches } = await openSchool();
  const { store, steps } = await open(QUESTIONS);
  // A page opens on its first step, which is done here, and two steps are done in all.
  expect([store.buttonTitle, store.doneCount]).toEqual(["已打卡", 2]);
  // The fourth step isn't done, but the third comes before it, so it can't be punched yet.
  store.changeItem(steps[3] as never);
  expect(store.buttonTitle).toBe("未打卡");
  store.changeItem(steps[2] as never);

  // Leaves out the item at index 1. The toast counts from 1, so it names question 2.
  answer(store, 0, 2);
  await store.punch();
  expect([overlays.toast?.text, await punches()]).toEqual(["请回答第2题", []]);
  answer(store, 1);
  // Two calls at once stand for a double tap. The single entry expected below shows that just one
  // request goes out.
  await Promise.all([store.punch(), store.punch()]);
  expect(overlays.toast?.text).toBe("打卡成功");
  expect(await punches()).toEqual([
    [
      { activity_item_detail_id: 3031, user_answer: 1 },
      { activity_item_detail_id: 3032, user_answer: "1" },
      { activity_item_detail_id: 3033, user_answer: 1 },
    ],
  ]);
  // After a punch `take` goes back to the first step instead of finding the punched one again.
  expect([store.step.id, store.doneCount]).toEqual([301, 3]);
  // This is now the next step in order, yet it stays shut: `canPunch` also wants `is_take` to be
  // NO.
  store.changeItem(store.clockin.rabbit_activity[3] as never);
  expect(store.buttonTitle).toBe("未打卡");
});

// A kind without `Input` passes the check for emptiness, but its place still counts. So the only
// real question here is called question 2.
test("a text that the questions are about wants no answer", async () => {
  const { school, punches } = await openSchool();
  const text = 12011;
  await school.change({ clockIns: { 3: { steps: [{ id: 301, question_ids: [text, 12001] }] } } });
  await school.change({ punches: null });
  const { store } = await open(QUESTIONS);
  await store.punch();
  expect(overlays.toast?.text).toBe("请回答第2题");
  answer(store, 1);
  await store.punch();
  expect(await punches()).toEqual([
    [
      { activity_item_detail_id: 3011, user_answer: "" },
      { activity_item_detail_id: 3012, user_answer: 1 },
    ],
  ]);
  expect(store.buttonTitle).toBe("已打卡");
});

// The school acts on the punch but answers with 502. `send` then loads the challenge, finds the
// step done and goes on as after a success, so the second call has nothing to punch.
test("a punch whose answer is lost isn't sent again", async () => {
  const { school, punches } = await openSchool();
  const { store, steps } = await open(QUESTIONS);
  store.changeItem(steps[2] as never);
  answer(store, 0, 1, 2);
  await school.answer({ path: "api/app/clockIn/take", acts: true, status: 502, text: "" });
  await store.punch();
  await store.punch();
  expect([(await punches()).length, store.buttonTitle]).toEqual([1, "已打卡"]);
});

// The first store is stopped while its request is under way. The second one has the same key, so
// its `load` waits for that punch before it asks for the challenge.
test("a learner who comes back while a punch is on its way finds it taken", async () => {
  const { school } = await openSchool();
  const { store, stop, steps } = await open(QUESTIONS);
  store.changeItem(steps[2] as never);
  answer(store, 0, 1, 2);
  await school.answer({ path: "api/app/clockIn/take", delay: 50 });
  const punch = store.punch();
  stop();
  const again = await open(QUESTIONS);
  again.store.changeItem(again.steps[2] as never);
  expect(again.store.buttonTitle).toBe("已打卡");
  await punch;
  // The reaction has been stopped by then, so it is the write at the end of `send` that clears the
  // device.
  expect(await StorageHelper.get(store.key)).toBeNull();
});

// The second store gets the answer from the device. After the other sign-in `unsentKey` gives
// another key, under which nothing was kept.
test("answers that aren't punched yet are there again, for the learner who gave them and nobody else", async () => {
  const { school } = await openSchool();
  const first = await open(QUESTIONS);
  first.store.changeItem(first.steps[2] as never);
  answer(first.store, 0);
  first.stop();
  const { store } = await open(QUESTIONS);
  expect(store.answerOf(3031)?.chosen).toEqual([1]);
  await signIn(school, 2);
  const other = await open(QUESTIONS);
  expect(other.store.answerOf(3031)?.chosen).toEqual([]);
});

test("two minutes of playing make a punch, whatever pauses lie between", async () => {
  const { punches } = await openSchool();
  const { store, stop } = await open(FILM);
  // The two that stay real let promises and requests go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick"] });
  store.play();
  // A second `play` keeps the running clock. With two clocks the seconds would count double, and
  // the refusal below would fail.
  store.play();
  jest.advanceTimersByTime(60_000);
  store.pause();
  jest.advanceTimersByTime(60_000);
  store.play();
  jest.advanceTimersByTime(59_000);
  // 60 and 59 seconds make 119, one short of enough; the minute of pause adds nothing.
  await store.punch();
  expect([overlays.toast?.text, await punches()]).toEqual(["至少观看2分钟", []]);
  jest.advanceTimersByTime(1000);
  store.pause();
  stop();

  // The new store starts with the 120 seconds that were kept as `watched`, so it can punch without
  // playing anything.
  const later = await open(FILM);
  await later.store.punch();
  jest.useRealTimers();
  expect(await punches()).toEqual([[{ activity_item_detail_id: 4011, user_answer: 120 }]]);
});
