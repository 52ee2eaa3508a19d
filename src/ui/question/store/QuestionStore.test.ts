/*
 * Drives the store of a question page without rendering it, through loading, answering, skipping,
 * handing in and leaving; one test calls submitTo directly instead. The school's side is a quesApi
 * written out in the test, whose closures decide when a reply comes, whether it is refused and
 * what stays stored. openStores comes first, since it yields the school that signIn and the canned
 * answers need. Expectations look at the store's own state, at the calls or values that reached
 * the made-up school, and at the overlays, which are module state shared by the tests.
 */
import { overlays } from "../../../core/dialogs/overlays";
import type { HttpOptions } from "../../../core/http/HttpClient";
import { httpHooks } from "../../../core/http/httpHooks";
import { UnansweredChange } from "../../../core/http/lost/UnansweredChange";
import { Refusal } from "../../../core/http/Refusal";
import { type CardItemBean, readCard } from "../../../school/practise/cardBeans";
import { PractiseApi, type SavedAnswer } from "../../../school/practise/PractiseApi";
import { ANSWERSTATUS, PracticeType } from "../../../school/practise/practiseVocabulary";
import { readQuestion } from "../../../school/practise/questionBeans";
import { openStores, signIn } from "../../../school/testStores";
import { SheetModalKey } from "../questionVocabulary";
import { QuestionStore } from "./QuestionStore";
import { submitTo } from "./submitTo";

/**
 * Promise callbacks that are already due run before the next immediate, so awaiting this lets
 * chains of ready replies finish. It doesn't wait for timers: a reply with a delay needs its own
 * promise awaited.
 */
const settled = () => new Promise(setImmediate);

test("an exam can be read again by its mistakes and short answers alone", async () => {
  openStores();
  // With ids equal to sort, CardWalk should stop at 2 and 4 only. From 2 the neighbour at index 2
  // has status 3 and is passed over. From 4 the last item has status 1, the index runs off the
  // list, and with no neighbour the answer card opens while question 4 stays.
  const statuses = [1, 2, 3, 4, 1];
  const child = statuses.map((status, index) => ({ status, sort: index + 1 }));
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 7, isAnalysis: true },
    onlyShowError: true,
    quesApi: {
      cardApi: async () => readCard({ list: [{ name: "全部", child }] }),
      questionApi: async ({ sort }) => readQuestion({ question_id: sort, ques_type: 1 }),
    },
  });
  await store.load();
  expect(store.question.question_id).toBe(2);
  store.onNextQuestion();
  await settled();
  expect(store.question.question_id).toBe(4);
  store.onNextQuestion();
  await settled();
  expect([store.question.question_id, store.panels.shown]).toEqual([4, SheetModalKey.CARD]);
});

test("whoever has gone on to the next question stays there, though the page was loaded twice at once", async () => {
  openStores();
  const card = readCard({ list: [{ name: "全部", child: [{ sort: 1 }, { sort: 2 }] }] });
  // Each card request parks its resolver here, so the test decides which load gets its card first.
  const answers: (() => void)[] = [];
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 7, isAnalysis: true },
    quesApi: {
      cardApi: () => new Promise((resolve) => answers.push(() => resolve(card))),
      questionApi: async ({ sort }) => readQuestion({ question_id: sort, ques_type: 1 }),
    },
  });
  const loads = [store.load(), store.load()];
  await settled();
  answers[0]?.();
  await loads[0];
  store.onNextQuestion();
  await settled();
  // The second card arrives only after the learner has moved from question 1 to 2. A load that
  // simply showed its first question again would put the page back to 1.
  answers[1]?.();
  await loads[1];
  expect(store.question.question_id).toBe(2);
});

test("a confirmed answer isn't called wrong because the right one comes late", async () => {
  const { school } = openStores();
  await signIn(school);
  const path = "/api/app/practice/getOneAnalysis";
  // The analysis is asked for through PractiseApi and not through the quesApi below, so its late
  // reply has to come from the school itself. The question carries no right_answer of its own,
  // which is the case where QuestionSource.fetch waits for the analysis however long it takes, if
  // the answer is confirmed and revealed.
  await school.answer({ path, data: { right_answer: [{ id: 2 }] }, delay: 700 });
  const card = readCard({ mode: 2, practise_module: "1,2", list: [{ sort: 1, question_id: 1 }] });
  const question = { question_id: 1, ques_type: 1, is_confirm: 1, user_answer: "2" };
  const store = new QuestionStore({
    options: { type: PracticeType.PAPER, report_id: 7, isContinue: true },
    quesApi: {
      cardApi: async () => card,
      questionApi: async () => readQuestion(question),
      singleSubmit: async () => null,
    },
  });
  await store.load();
  expect(store.answer.status).toBe(ANSWERSTATUS.RIGHT);
  store.dispose();
});

test("a picture that arrives after the work isn't sent any more", async () => {
  const { school } = openStores();
  await signIn(school);
  const singleSubmit = jest.fn(async () => null);
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 7 },
    quesApi: {
      cardApi: async () => readCard({ list: [{ name: "全部", child: [{ sort: 1 }] }] }),
      questionApi: async () => readQuestion({ question_id: 1, ques_type: 5 }),
      singleSubmit,
    },
    submission: {
      submit: async () => null,
      isTakenIn: async () => false,
      // HandIn.finish calls this while the clock is focused, which it is from the start. So the
      // store is already disposed when send resolves, as if the page had given way to the report.
      // The arrow reads `store` only then, after the constant has been set.
      onSubmitted: () => store.dispose(),
    },
  });
  await store.load();
  await store.handIn.send();
  store.write({ images: ["https://school.test/a.png"] });
  await settled();
  expect([store.handIn.isDone, singleSubmit.mock.calls]).toEqual([true, []]);
});

test.each([
  ["a blank", 7, "a", (store: QuestionStore, text: string) => store.fill(0, text)],
  ["a text", 5, "a", (store: QuestionStore, content: string) => store.write({ content })],
  [
    "a picture",
    5,
    "",
    (store: QuestionStore, image: string) => store.write({ images: image ? [image] : [] }),
  ],
])(
  "%s that was changed back counts, though the school has the change",
  async (_, ques_type, first, answer) => {
    const { school } = openStores();
    await signIn(school);
    // Type 5 keeps its answer as JSON with content and images, the other type as the bare text.
    // The expectation compares against the same form.
    const text = ques_type === 5 ? JSON.stringify({ content: first, images: [] }) : first;
    let stored: Partial<SavedAnswer> = { user_answer: first && text };
    let isLost = true;
    const store = new QuestionStore({
      options: { type: PracticeType.TEST, report_id: 8 },
      quesApi: {
        cardApi: async () => readCard({ list: [{ name: "全部", child: [{ sort: 1 }] }] }),
        questionApi: async () => readQuestion({ question_id: 1, ques_type, ...stored }),
        singleSubmit: async ({ user_answer, attachments }) => {
          // Stored before the throw: the school has the change, but the page hears only that no
          // reply came.
          stored = { user_answer, attachments };
          if (isLost) throw new UnansweredChange();
          return null;
        },
      },
      submission: { submit: async () => null, isTakenIn: async () => false, onSubmitted: () => {} },
    });
    await store.load();
    answer(store, "b");
    await store.submitNotice();
    isLost = false;
    // For the blank the school now holds \"b\" while the page had loaded \"a\". Going back to
    // \"a\" looks like no change against what was loaded, so a store that compared with that alone
    // would send nothing and \"b\" would stay.
    answer(store, first);
    await store.submitNotice();
    expect(readQuestion({ ques_type, ...stored }).user_answer).toBe(first && text);
    store.dispose();
  },
);

test("a question that is read while its answer is on its way shows that answer", async () => {
  const { school } = openStores();
  await signIn(school);
  const onTheirWay: (() => void)[] = [];
  const open = (arrive: () => Promise<void>) =>
    new QuestionStore({
      options: { type: PracticeType.TEST, report_id: 9 },
      quesApi: {
        cardApi: async () => readCard({ list: [{ name: "全部", child: [{ sort: 1 }] }] }),
        questionApi: async () => {
          // The old answer is read before `arrive` is awaited, so the reply is already out of date
          // when the page gets it.
          const old = { user_answer: "old", is_confirm: 1 };
          const question = readQuestion({ question_id: 1, ques_type: 7, ...old });
          await arrive();
          return question;
        },
        // No submission ends by itself; each leaves its resolver for the second store's read to
        // release.
        singleSubmit: () => new Promise((done) => onTheirWay.push(() => done(null))),
      },
    });
  const left = open(async () => {});
  await left.load();
  left.fill(0, "a");
  void left.submitNotice();
  await settled();
  // Typed while \"a\" is still unanswered, and the page is left at once. \"b\" therefore has to
  // outlive the store it was written in.
  left.fill(0, "b");
  left.dispose();
  const store = open(async () => {
    // Releasing one submission may let the next one go out, which adds another resolver. Hence the
    // pause after each and the fresh look at the list, until none is left.
    for (let arrived = onTheirWay.shift(); arrived; arrived = onTheirWay.shift()) {
      arrived();
      await settled();
    }
  });
  await store.load();
  expect(store.answer.text).toBe("b");
  store.dispose();
});

test("the work goes in once the school has the question that was skipped last", async () => {
  const { school } = openStores();
  await signIn(school);
  const sent: string[] = [];
  const send = async (what: string, time: number) => {
    await new Promise((resolve) => setTimeout(resolve, time));
    // Noted when the send ends, not when it begins. The skipped question takes 50 ms and the work
    // 0, so work that didn't wait would come first in the list.
    sent.push(what);
    return null;
  };
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 7, isContinue: true },
    quesApi: {
      cardApi: async () => readCard({ mode: 1, list: [{ sort: 1, question_id: 1 }] }),
      questionApi: async () => readQuestion({ question_id: 1, ques_type: 1 }),
      singleSubmit: () => send("skipped", 50),
    },
    submission: {
      submit: () => send("work", 0),
      isTakenIn: async () => false,
      onSubmitted: () => {},
    },
  });
  await store.load();
  store.sight.isUnseen = false;
  await store.onNextQuestion();
  await store.handIn.send();
  expect(sent).toEqual(["skipped", "work"]);
  store.dispose();
});

test("an answer that the school calls not confirmed can be confirmed", async () => {
  const { school } = openStores();
  await signIn(school);
  const singleSubmit = jest.fn(async () => null);
  const store = new QuestionStore({
    options: { type: PracticeType.PAPER, report_id: 10 },
    quesApi: {
      cardApi: async () => readCard({ mode: 2, list: [{ sort: 1 }] }),
      // 2 is truthy, so a check for any value but 0 would take this question for confirmed and
      // leave nothing to confirm.
      questionApi: async () => readQuestion({ question_id: 1, ques_type: 3, is_confirm: 2 }),
      singleSubmit,
    },
  });
  await store.load();
  await store.confirm();
  expect(singleSubmit).toHaveBeenCalledWith(expect.objectContaining({ is_confirm: 1 }));
  store.dispose();
});

test.each([
  ["an exam", 1],
  ["a practice", 2],
])(
  "whoever skips a question of %s without free answers left is offered a membership, once",
  async (_, mode) => {
    const { school } = openStores();
    await signIn(school);
    // Alerts outlive a test, and the count below must cover this case alone.
    overlays.alerts = [];
    let isUsedUp = false;
    const store = new QuestionStore({
      options: { type: PracticeType.POINT, report_id: 10 + mode },
      quesApi: {
        cardApi: async () => readCard({ mode, list: [{ sort: 1 }, { sort: 2 }] }),
        questionApi: async ({ sort }) => {
          // Reading refuses by throwing, while singleSubmit refuses by resolving to a Refusal. One
          // skip can meet both, in saving the question and in fetching the next, and still only
          // one dialog may open.
          if (isUsedUp) throw new Refusal();
          return readQuestion({ question_id: sort, ques_type: 1 });
        },
        singleSubmit: async () => (isUsedUp ? new Refusal() : null),
      },
    });
    store.handIn.setFocus(true);
    await store.load();
    // Set only after loading, so that the first question still arrives and there is something to
    // skip.
    isUsedUp = true;
    store.sight.isUnseen = false;
    await store.onNextQuestion();
    await settled();
    expect(overlays.alerts).toHaveLength(1);
    store.dispose();
  },
);

test("an answer that the school can't store holds up neither the others nor the work", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 13 },
    quesApi: {
      cardApi: async () => readCard({ list: [{ sort: 1 }] }),
      questionApi: async () => readQuestion({ question_id: 1, ques_type: 7 }),
      singleSubmit: () => Promise.reject(new UnansweredChange()),
    },
    submission: {
      submit: async () => null,
      // A rejection here never becomes true in HandIn.isTakenIn, so it can't finish the work.
      // isDone can then come only from a submit that was reached in spite of the unsaved answer.
      isTakenIn: () => Promise.reject(new Refusal("尚未交卷", 201)),
      onSubmitted: () => {},
    },
  });
  await store.load();
  store.fill(0, "😀");
  // The first try may stop at the answer that can't be saved; the second must get past it.
  for (const _ of ["once", "twice"]) await store.handIn.send();
  expect(store.handIn.isDone).toBe(true);
  store.dispose();
});

test("an answer that has waited leads to the sign-in when the session is over", async () => {
  const { school } = openStores();
  await signIn(school);
  // Stubbed, so that the real handling of an ended session doesn't run and the call can be
  // checked.
  const onSessionEnd = jest.spyOn(httpHooks, "onSessionEnd").mockReturnValue();
  await school.answer({ path: "api/app/practice/question/14", code: 202 });
  const quesApi = {
    cardApi: async () => readCard({}),
    questionApi: ({ sort }: CardItemBean, options?: HttpOptions) =>
      PractiseApi.getRandomQues(14, sort, options),
  };
  const saved = { report_id: 14, question_id: 1, user_answer: "1", attachments: "" };
  // An empty `before` still counts as present: LatestAnswers.submit sends an answer straight away
  // only without it, and otherwise looks first at what the school has.
  const answer = { ...saved, answer_time: 0, is_confirm: 0, before: [] };
  await expect(submitTo(quesApi, answer)).rejects.toMatchObject({ code: 202 });
  expect(onSessionEnd).toHaveBeenCalled();
});

test("a picture that comes after its page was left isn't added, and the learner is told", async () => {
  const { school } = openStores();
  await signIn(school);
  const singleSubmit = jest.fn(async () => null);
  const store = new QuestionStore({
    options: { type: PracticeType.TEST, report_id: 15 },
    quesApi: {
      cardApi: async () => readCard({ list: [{ sort: 1 }] }),
      questionApi: async () => readQuestion({ question_id: 1, ques_type: 5 }),
      singleSubmit,
    },
  });
  await store.load();
  store.write({ content: "a" });
  store.dispose();
  store.write({ images: ["/1.png"] });
  await settled();
  const user_answer = JSON.stringify({ content: "a", images: [] });
  // The whole list of calls is compared, so there must be exactly one, with the text and no
  // picture. A second call for the late picture would fail the test just as a changed first one
  // would.
  expect(singleSubmit.mock.calls).toEqual([[expect.objectContaining({ user_answer })]]);
  expect(overlays.toast?.text).toContain("图片");
});
