/*
 * Checks the composing store against a test school, from loading the form to the request that is
 * sent. Most tests go through compose, which signs in, loads the store, fills the form and takes
 * the first step onward. The last one builds its store by hand, because it has to interleave slow
 * answers with the learner's choices.
 */
import { overlays } from "../../../core/dialogs/overlays";
import { openStores, signIn } from "../../../school/testStores";
import { PractiseFreedomStore } from "./PractiseFreedomStore";

/**
 * Passing lastRule both saves a last paper at the school and makes the store ask for it; without
 * it the store starts from its defaults.
 */
async function compose(fields: Partial<PractiseFreedomStore>, lastRule?: object) {
  const { school } = openStores();
  await signIn(school);
  const rule = {
    id: 1,
    learner_id: 1,
    title: "上次",
    is_remember: true,
    question_num: 0,
    question_custom: {},
  };
  if (lastRule) await school.change({ paperRules: { 1: { ...rule, ...lastRule } } });
  const store = new PractiseFreedomStore("11", lastRule !== undefined);
  await store.init();
  // Has to follow init, which would otherwise overwrite these values with the last rule. Direct
  // assignment also goes round the setters, so setTime's filter doesn't apply here.
  Object.assign(store, { title: "周末小测", time: "30", ...fields });
  let isOpen = false;
  const next = () =>
    store.onNextStep(() => {
      isOpen = true;
    });
  await next();
  const counts = () => Object.fromEntries(store.rows.map(({ key, count }) => [key, count]));
  const row = (key: string) => store.rows.find((one) => one.key === key);
  const sent = async () =>
    (await school.requests("POST", "/api/app/freedom/add")).map(({ body }) => body);
  return { store, counts, row, sent, next, isOpen: () => isOpen };
}

test("a random paper is sent at once, without numbers", async () => {
  const { sent, isOpen } = await compose({ is_remember: false });
  expect(isOpen()).toBe(false);
  expect(await sent()).toEqual([
    { title: "周末小测", source: 1, time: "30", type: 1, is_remember: 2 },
  ]);
});

test("numbers stay within what the bank has, and within a paper's limit", async () => {
  const { store, row, sent } = await compose({ type: 3 });
  const typed = ["999", "-5", "1.9", "abc"].map((text) => {
    row("judge")?.setCount(text);
    return row("judge")?.count;
  });
  // The four texts in turn: 999 is cut to the row's total, -5 is raised to 0, 1.9 loses its
  // fraction, and abc is no number and counts as 0.
  expect(typed).toEqual([row("judge")?.totalCount, 0, 1, 0]);
  row("judge")?.setCount(2);
  await store.onSubmit();
  // Kinds left at 0 are dropped, so judge stands alone in the JSON text.
  expect(await sent()).toMatchObject([{ type: 3, question_custom: '{"judge":2}' }]);
});

test("a paper with a number needs one", async () => {
  const { store, sent } = await compose({ type: 2 });
  await store.onSubmit();
  expect([overlays.toast?.text, await sent()]).toEqual(["请填写完整", []]);
});

test("the numbers of the last paper are offered again until the learner chooses another kind of paper", async () => {
  // The kind "gone" matches no row, so its 4 is ignored.
  const lastRule = { source: 3, type: 3, minutes: 90, question_custom: { judge: 2, gone: 4 } };
  const { store, counts, next } = await compose({ time: "" }, lastRule);
  expect(overlays.toast?.text).toBe("请填写完整");
  store.setTime("9o");
  expect(store.time).toBe("9");
  await next();
  expect(counts()).toMatchObject({ signalChoice: 0, judge: 2 });
  // Source 1 differs from the rule's 3, so the store forgets the rule and builds fresh rows, all
  // at 0.
  store.setSource(1);
  await next();
  expect(counts()).toMatchObject({ judge: 0 });
});

test("late answers undo nothing that the learner has chosen since", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.change({
    paperRules: { 1: { id: 1, learner_id: 1, title: "", source: 3, type: 3, minutes: 90 } },
  });
  const PATH = "api/app/freedom/getQuestionInfo";
  await school.answer({ path: PATH, delay: 100 });
  const store = new PractiseFreedomStore("11", true);
  const early = store.init();
  await store.init();
  Object.assign(store, { title: "周末小测", time: "30", type: 2 });
  // The second init has already begun the form, so this earlier one must leave the 30 minutes and
  // type 2 alone instead of restoring 90 and 3.
  await early;
  expect([store.time, store.type]).toEqual(["30", 2]);

  await school.answer({ path: PATH, delay: 100 });
  const open = jest.fn();
  const next = store.onNextStep(open);
  // onNextStep remembered type 2 before asking for counts. Finding type 1 when the answer arrives,
  // it doesn't open the numbers.
  store.setType(1);
  await next;
  expect(open).not.toHaveBeenCalled();
});
