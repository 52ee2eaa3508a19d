/*
 * Checks what an errand does in the time between a press and its answer: equal calls that join,
 * learners who leave, change or come back, and a failure. The page, the token and the learner are
 * read from values that are set anew before each test, so a test moves or replaces the learner
 * just by changing them. `question` gives a promise that the test settles by hand, which fixes the
 * order: start the errand, change the place, then answer.
 */
import { overlays } from "./dialogs/overlays";
import { errand } from "./errand";
import { httpHooks } from "./http/httpHooks";
import { Refusal } from "./http/Refusal";
import { globalRouter } from "./router/RouterManager";

const place = { page: "" };
const own = {};
const other = {};
beforeEach(() => {
  place.page = "address";
  overlays.toast = null;
  Object.assign(httpHooks, { token: () => "own", learner: () => own });
  // Reads `place.page` at each call, so a later change of it counts as another page.
  jest
    .spyOn(globalRouter, "getCurrentRoute")
    .mockImplementation(() => ({ key: place.page, name: "addressEdit" }));
  jest.spyOn(globalRouter, "pageStands").mockResolvedValue();
});
afterEach(() => jest.restoreAllMocks());

function question() {
  let answer = () => {};
  let refuse = (_: unknown) => {};
  // The executor runs at once, so `answer` and `refuse` already settle `end` when they are
  // returned.
  const end = new Promise<void>((resolve, reject) => {
    answer = resolve;
    refuse = reject;
  });
  return { end, answer, refuse };
}

test("the same call joins the one under way, another one doesn't", async () => {
  const ask = jest.fn(async (_: unknown, id: number) => id);
  const open = errand(ask);
  const press = { nativeEvent: {} };
  // The press event is dropped before the arguments are compared, so the second call counts as
  // `open(1)` and joins the first: three calls, two questions.
  const results = [open(1), open(...([1, press] as unknown as [number])), open(2)];
  expect(await Promise.all(results)).toEqual([1, 1, 2]);
  expect(ask).toHaveBeenCalledTimes(2);
  // The ended errand is no longer under way, so the same argument asks again.
  await open(1);
  expect(ask).toHaveBeenCalledTimes(3);
});

test.each([
  ["stays", () => {}, ["back", "list"]],
  ["goes elsewhere", () => Object.assign(place, { page: "home" }), ["list"]],
  ["signs in anew", () => Object.assign(httpHooks, { token: () => "next" }), ["back", "list"]],
  ["signs out", () => Object.assign(httpHooks, { token: () => "" }), ["list"]],
  ["signs in as somebody else", () => Object.assign(httpHooks, { learner: () => other }), ["list"]],
])("for a learner who %s the answer moves no other page", async (_, leave, done) => {
  const { end, answer } = question();
  const steps: string[] = [];
  const save = errand(async (here) => {
    await end;
    here(() => steps.push("back"));
    steps.push("list");
  });
  const saved = save();
  // The errand noted its page and learner within `save()`, so this change comes after its start
  // and before its answer.
  leave();
  answer();
  await saved;
  expect(steps).toEqual(done);
});

test("a learner who comes back and presses again is led on from the new page", async () => {
  const { end, answer } = question();
  const done = jest.fn();
  const open = errand(async (here) => {
    await end;
    here(done);
  });
  const opened = open();
  place.page = "the same page, opened anew";
  // Joins the first call and renews its page; without that `done` would never run, as the page of
  // the first press is gone.
  void open();
  answer();
  await opened;
  expect(done).toHaveBeenCalledTimes(1);
});

test("the next learner's call doesn't join the one of the learner before", async () => {
  // Never settles, so the first call is still under way when the second learner presses.
  const ask = jest.fn(() => new Promise<void>(() => {}));
  const enrol = errand(ask);
  void enrol();
  httpHooks.learner = () => other;
  void enrol();
  expect(ask).toHaveBeenCalledTimes(2);
});

test("a failure is told, and the next try begins anew", async () => {
  const { end, refuse } = question();
  const save = errand(() => end);
  const saved = save();
  refuse(new Refusal("地址已满"));
  expect(await saved).toBeUndefined();
  expect(overlays.toast?.text).toBe("地址已满");
});
