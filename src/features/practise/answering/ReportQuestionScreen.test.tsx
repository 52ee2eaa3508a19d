/*
 * Drives the paper screen through the app against a test school: saving answers, moving between
 * questions, the clock, the hand-in, and what happens when replies fail or the session ends.
 * `openPaper` creates a draft, applies a test's changes to it and opens the screen.
 * `school.answer` plans a refusal, a delay or a lost reply for a path, and has to be called before
 * the step that sends the request. Time moves by `wait`, so the order of presses and waits decides
 * what is still on its way when something is checked.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, setAppState, shown, wait } from "../../../shell/testApp";

type School = ReturnType<typeof openStores>["school"];

/** Opens a draft of a paper: three single choices, three multiple ones, two judgments and two fill-ins. */
async function openPaper(changes: object = {}, params: object = {}) {
  const { school } = openStores();
  await signIn(school);
  // The draft is created by a direct request and not through the app, so its id is known before
  // the screen opens.
  const response = await school.fetch("/api/app/practice/report", {
    method: "POST",
    headers: { authorization: "Bearer session-of-1" },
    body: JSON.stringify({ type: 2, package_id: 1104, exam_id: 14002 }),
  });
  const { data: report_id } = await response.json();
  // The changes go in before the first opening, since the clock and the way of confirming have to
  // be in place when the screen loads the paper.
  await school.change({ practiceReports: { [report_id]: changes } });
  const open = () => openScreen("practisePaperQuestion", { report_id, is_record: 1, ...params });
  await open();
  // `open` goes back to the same draft with the same params, for the tests in which the learner
  // leaves and returns.
  return { school, report_id, open };
}

/**
 * The bodies come in the order of sending and include requests that the school refused. What a
 * replaced `fetch` rejects doesn't get here.
 */
const bodies = async (school: School, path: string) =>
  (await school.requests("POST", `/api/app/practice/${path}`)).map(({ body }) => body);

/**
 * The second after going back leaves time for what the screen still sends on its way out.
 */
const leave = async () => {
  await act(async () => globalRouter.goBack());
  await wait(1000);
};

const toast = () => overlays.toast?.text;

test("answers are saved on the way through a paper; a question that was skipped stays open", async () => {
  const { school } = await openPaper();
  await press("会计主体");
  await press("下一题");
  await press("上一题");
  await press("下一题");
  await press("下一题");
  // Going on sends an empty answer for a skipped question, while going back sends nothing. So
  // 12004, passed twice on the way forward, is there twice, and 12008 once.
  const saved = await bodies(school, "storeQuestion");
  expect(saved).toMatchObject([
    { question_id: 12001, user_answer: "1", is_confirm: 1 },
    // What was skipped can still be answered where answers are confirmed one by one.
    { question_id: 12004, user_answer: "", is_confirm: 0 },
    { question_id: 12004, user_answer: "", is_confirm: 0 },
    { question_id: 12008, user_answer: "", is_confirm: 0 },
  ]);
  // The next part of the paper says what it is about.
  await press(/少选、多选、错选均不得分/);
  // A multiple choice is sent when it has changed.
  await press("下一题");
  await press("上一题");
  await press("会计分期");
  await press("会计主体");
  await press("上一题");
  // Passing the untouched multiple choice sent nothing. After the two taps, going back sends one
  // answer with the options in the order in which they were tapped: 3, then 1.
  expect((await bodies(school, "storeQuestion")).slice(saved.length)).toMatchObject([
    { question_id: 12003, user_answer: "3,1", is_confirm: 0 },
  ]);
});

test("a double tap on an answer doesn't answer the next question, too", async () => {
  const { school } = await openPaper();
  await fireEvent.press(screen.getByText("会计主体"));
  // After 150 ms the next question is already shown, yet a press is still taken for the second
  // half of a double tap. Both the choice and 下一题 have to be ignored, which leaves one saved
  // answer.
  await wait(150);
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
  await fireEvent.press(screen.getAllByRole("radio")[0] as never);
  await fireEvent.press(screen.getByText("下一题"));
  await wait(1000);
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
  expect(await bodies(school, "storeQuestion")).toMatchObject([{ question_id: 12001 }]);
});

test("a double tap doesn't close the introduction to the next part of the paper", async () => {
  await openPaper();
  await press("下一题", "下一题");
  await fireEvent.press(screen.getByText("下一题"));
  // The introduction is on screen after 350 ms, but a press so soon after the last one must not
  // close it, or the learner would miss it.
  await wait(350);
  await fireEvent.press(screen.getByText(/少选、多选、错选均不得分/));
  await wait(1000);
  expect(screen.getByText(/少选、多选、错选均不得分/)).toBeTruthy();
});

/** What another device of the learner has answered meanwhile, by question. */
async function answerElsewhere(school: School, report_id: number, answers: object): Promise<void> {
  await wait(3000);
  // The answers are written straight into the school's data, so they leave no `storeQuestion`
  // request that a test might count as the screen's own.
  const stored = Object.entries(answers).map(([id, user_answer]) => [
    id,
    { user_answer, attachments: "", is_confirm: 1, at: 0 },
  ]);
  await school.change({
    practiceReports: { [report_id]: { answers: Object.fromEntries(stored) } },
  });
}

/**
 * Gives pairs such as [12001, "2"], in ascending order of the ids, as integer-like keys are listed
 * that way. A report without answers gives an empty list.
 */
const answersIn = async (school: School, report_id: number) =>
  Object.entries((await school.data()).practiceReports[report_id]?.answers ?? {}).map(
    ([id, { user_answer }]) => [Number(id), user_answer],
  );

// Going on from an unanswered question sends an empty answer, as the first test shows. Here the
// school holds answers that this screen hasn't seen, and an empty one must not replace them. In
// the second row the question request is refused as well, and the learner isn't bothered with
// that.
test.each([
  ["in an exam", {}, {}],
  ["in an exam, though the school doesn't tell of it", {}, { code: 201, msg: "系统繁忙" }],
  ["where answers are confirmed one by one", { mode: 2, practise_module: "1,2" }, {}],
])("who goes on %s empties no answer of another device", async (_, changes, look) => {
  const { school, report_id } = await openPaper(changes);
  await answerElsewhere(school, report_id, { 12001: "2", 12004: "3" });
  const path = `/api/app/practice/question/${report_id}`;
  if ("code" in look) await school.answer({ path, ...look });
  await press("下一题", "下一题", "下一题");
  expect(await answersIn(school, report_id)).toEqual(
    expect.arrayContaining([
      [12001, "2"],
      [12004, "3"],
    ]),
  );
  expect(toast()).toBeUndefined();
});

test("an answer that was refused goes out again, though another device has given one", async () => {
  const { school, report_id } = await openPaper();
  await answerElsewhere(school, report_id, { 12001: "2" });
  // `refusal` is declared further down. That works because the bodies of the tests run after the
  // whole module has been evaluated.
  await school.answer({ ...refusal, msg: "系统繁忙" });
  // The one planned refusal meets the choice, and 下一题 sends it again. A real answer, 3, does
  // replace the 2 of the other device, whereas an empty one would not.
  await press("会计分期", "下一题");
  expect(await answersIn(school, report_id)).toEqual([[12001, "3"]]);
});

test("who answers in one place has a slow school read no question twice", async () => {
  const { school, report_id, open } = await openPaper();
  await leave();
  await school.forgetRequests();
  const path = `/api/app/practice/question/${report_id}`;
  await school.answer({ path, delay: 3000, times: 9 });
  await school.answer({ path: "/api/app/practice/storeQuestion", delay: 3000, times: 9 });
  await open();
  await wait(4000);
  for (const option of ["会计分期", "资产总额增加"]) {
    await press(option);
    await wait(4000);
  }
  // Two answers take the learner from question 1 to question 3, and page 4 has been read ahead.
  // Each page is there once, although every reply took three seconds.
  const pages = (await school.requests("GET", path)).map(({ query }) => query.page);
  expect(pages).toEqual(["1", "2", "3", "4"]);
});

test("an answer of an earlier visit gives way to one that another device has given since", async () => {
  const { school, report_id, open } = await openPaper();
  const { fetch } = globalThis;
  // Rejecting with a TypeError is what `fetch` does without a network. The choice can't reach the
  // school and stays on the device when the learner leaves.
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
  await press("会计主体");
  await leave();
  // With the network back, the kept answer could be sent on opening. It must give way to the later
  // one, so neither the stored answer changes nor does the toast speak of saving.
  globalThis.fetch = fetch;
  await answerElsewhere(school, report_id, { 12001: "2" });
  await open();
  expect(await answersIn(school, report_id)).toEqual([[12001, "2"]]);
  expect(toast()).not.toBe("上次没来得及保存的答案已经保存");
});

test("an answer that is chosen while another question loads is saved, too", async () => {
  const { school, report_id } = await openPaper();
  await fireEvent.press(screen.getByLabelText("答题卡"));
  await wait(400);
  await school.answer({ path: `/api/app/practice/question/${report_id}`, delay: 900 });
  await fireEvent.press(screen.getByLabelText(/^第10题/));
  // 500 of the 900 ms are over: question 10 is still loading and the first question can still be
  // answered. The answer has to be saved without moving to question 2, since the jump to question
  // 10 stands.
  await wait(500);
  await fireEvent.press(screen.getByText("会计主体"));
  await wait(1500);
  expect(screen.getByText(/有借必有/)).toBeTruthy();
  expect(await bodies(school, "storeQuestion")).toMatchObject([
    { question_id: 12001, user_answer: "1" },
  ]);
});

test("a second press neither adds a favourite again nor reports a fault twice", async () => {
  const { school } = await openPaper();
  // Both presses fall into the 200 ms in which the first request has no reply. At 400 ms the log
  // must hold one request for the path.
  const twice = async (button: ReturnType<typeof screen.getByText>, path: string) => {
    await school.answer({ path, delay: 200 });
    await fireEvent.press(button);
    await fireEvent.press(button);
    await wait(400);
    expect(await school.requests("POST", path)).toHaveLength(1);
  };
  await twice(screen.getByLabelText("收藏"), "/api/app/collect");
  await fireEvent.press(screen.getByLabelText("报告题目错误"));
  await wait(400);
  await press("题干错误");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入原因"), "少了一个字");
  await twice(screen.getByText("确认"), "/api/app/question/error/record");
});

test("a favourite that was removed without an answer of the school shows as removed", async () => {
  const { school } = await openPaper();
  // The question may or may not be a favourite at the start, so it is made one if the button
  // doesn't offer to cancel.
  if (!screen.queryByLabelText("取消收藏")) await fireEvent.press(screen.getByLabelText("收藏"));
  await wait(1200);
  const favourites = Object.values((await school.data()).favourites);
  // The request to cancel names the favourite's own id and not that of the question, so the id is
  // looked up by question and type.
  const id = favourites.find(({ ques_id, type }) => ques_id === 12001 && type === 3)?.id;
  const path = `/api/app/collect/cancel/${id}/3`;
  // The favourite is removed although the reply is a 502. The button has to offer 收藏 again
  // afterwards, in line with what the school now holds.
  await school.answer({ path, acts: true, status: 502, text: "" });
  await fireEvent.press(screen.getByLabelText("取消收藏"));
  await wait(1200);
  expect(screen.getByLabelText("收藏")).toBeTruthy();
});

test("before the first question there is a notice, and after the last one the answer card", async () => {
  await openPaper();
  await press("上一题");
  expect(toast()).toBe("当前已是第一题！");
  await fireEvent.press(screen.getByLabelText("答题卡"));
  await wait(400);
  // The paper has 3 + 3 + 2 + 2 = 10 questions, so number 10 is the last one and 下一题 leads to the
  // answer card.
  await fireEvent.press(screen.getByLabelText(/^第10题/));
  await wait(400);
  await press("下一题");
  expect(screen.getByText("继续答题")).toBeTruthy();
});

test("a number on the answer card opens its question once the last answer is saved", async () => {
  const { school } = await openPaper();
  await school.answer({ path: "/api/app/practice/storeQuestion", delay: 900 });
  await fireEvent.press(screen.getByText("会计主体"));
  await wait(200);
  await fireEvent.press(screen.getByLabelText("答题卡"));
  await wait(400);
  // The number is pressed about 600 ms after the answer, which takes 900 ms to save. The jump has
  // to wait for that and still happen, without a second press.
  await fireEvent.press(screen.getByLabelText(/^第10题/));
  await wait(1500);
  expect(screen.getByText(/有借必有/)).toBeTruthy();
});

test("an answer survives a dead network and a page that was left", async () => {
  const { school, open } = await openPaper();
  const { fetch } = globalThis;
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
  await press("会计主体");
  expect(toast()).toBe("网络不佳，已作答的内容不会丢失，请稍后再试");
  // The screen stays on the first question, so the learner sees that this answer hasn't gone out.
  // The notice on leaving is a different one, as the answer now waits for the next visit.
  expect(screen.getByText(/首先要明确的会计基本假设/)).toBeTruthy();
  await leave();
  expect(toast()).toBe("网络不佳，答案已存在本机，下次进入时自动保存");

  globalThis.fetch = fetch;
  await open();
  expect(await bodies(school, "storeQuestion")).toMatchObject([
    { question_id: 12001, user_answer: "1" },
  ]);
  // The kept answer was sent before the paper was shown, so the visit goes on with the second
  // question, the first one without an answer.
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
});

test("a paper opens although the school refuses an answer, which is sent again with the hand-in", async () => {
  const { school, open } = await openPaper();
  const refusal = { path: "/api/app/practice/storeQuestion", status: 500, text: "<html>" };
  await school.answer({ ...refusal, times: 3 });
  await press("会计主体");
  await leave();
  await open();
  // This is the first question again: the answer was refused on opening, too, so the school has
  // none for it. In the test before this one it was accepted, and the paper opened at the second.
  expect(screen.getByText(/首先要明确的会计基本假设/)).toBeTruthy();
  await press("交卷", "确定");
  expect(shown()).toBe("practiseReport");
  // Integer-like keys are listed in ascending order, so the last report is the one with the
  // highest id.
  const [report] = Object.values((await school.data()).practiceReports).slice(-1);
  expect(report?.answers[12001]?.user_answer).toBe("1");
});

const refusal = { path: "/api/app/practice/storeQuestion", code: 201, msg: "题目不存在" };

test.each([
  ["at the end", {}],
  ["one by one", { mode: 2, practise_module: "1,2" }],
])(
  "a second refusal of an answer lets the learner go on, with solutions %s",
  async (_, changes) => {
    const { school, report_id } = await openPaper(changes);
    await school.answer({ ...refusal, times: 3 });
    await press("会计主体");
    // After the first refusal the screen stays where it is and shows the school's own message. The
    // next press on 下一题 is refused as well but moves on, so one bad answer can't hold the learner
    // up.
    expect([toast(), screen.queryByText(/买了一台制冰机/)]).toEqual(["题目不存在", null]);
    await press("下一题");
    expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
    // The answer is still there, and is sent again with the hand-in.
    await press("上一题", "上一题");
    expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
    await press("交卷", "确定");
    expect(shown()).toBe("practiseReport");
    const report = (await school.data()).practiceReports[report_id];
    expect(report?.answers[12001]?.user_answer).toBe("1");
  },
);

test("after a refused hand-in the answers that were sent with it are still shown", async () => {
  const { school, report_id } = await openPaper();
  await press("下一题");
  await school.answer({ ...refusal, times: 3 });
  await press("资产总额不变", "下一题", "上一题", "上一题");
  await school.answer({ path: "/api/app/practice/storeReport", code: 201, msg: "请稍后再交" });
  // The hand-in first sends the kept answer, which is accepted now, and is then refused itself.
  // The learner is back in the paper with an answer that the school got in between.
  await press("交卷", "确定", "下一题");
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  await press("下一题");
  // Going on once more must not put an empty or older answer over the 3 that was saved during the
  // refused hand-in.
  const report = (await school.data()).practiceReports[report_id];
  expect(report?.answers[12004]?.user_answer).toBe("3");
});

/** Delays the next answer on its way to the school. */
function holdUp(ms: number) {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    // Other requests pass at once, so the screen can be left and opened again while the answer is
    // held.
    if (!String(input).includes("storeQuestion")) return fetch(input, init);
    // The old `fetch` is put back before the wait and not after it. Only this one answer is held,
    // and a later one can overtake it.
    globalThis.fetch = fetch;
    await new Promise((resolve) => setTimeout(resolve, ms));
    return fetch(input, init);
  };
}

// The first row has no presses before the late answer. In the second the school already holds 2
// when 1 is held up, so choosing 2 again must not be dropped as unchanged, or the late 1 could be
// the last to arrive.
test.each([
  ["a newer answer", []],
  ["the answer before it, chosen again", ["持续经营", "上一题"]],
])("an answer that arrives late doesn't replace %s", async (_, first) => {
  const { school, report_id } = await openPaper();
  await press(...first);
  holdUp(10_000);
  await press("会计主体");
  await leave();
  await act(async () => routeTo("practisePaperQuestion", { report_id, is_record: 1 }));
  await wait(2000);
  // Where the school already has an answer to the first question, the paper may open at the second
  // one, so the test goes back if needed.
  if (!screen.queryByText("持续经营")) await press("上一题");
  await press("持续经营");
  // By now the held answer has arrived, so the stored answer shows which of the two has won.
  await wait(10_000);
  const report = (await school.data()).practiceReports[report_id];
  expect(report?.answers[12001]?.user_answer).toBe("2");
});

test("an answer is saved although the learner leaves at once", async () => {
  const { school } = await openPaper();
  await fireEvent.press(screen.getByText("会计主体"));
  await leave();
  expect(await bodies(school, "storeQuestion")).toMatchObject([
    { question_id: 12001, user_answer: "1" },
  ]);
});

test("an answer that can never be sent stops neither the other answers nor the hand-in", async () => {
  const { open } = await openPaper();
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    // The body is matched as text, so only requests with the answer to 12001 fail, while other
    // answers and the hand-in get through.
    if (String(init?.body).includes('"question_id":12001')) throw new TypeError("Connection reset");
    return fetch(input, init);
  };
  await press("会计主体");
  expect(toast()).toBe("网络不佳，已作答的内容不会丢失，请稍后再试");
  await press("下一题");
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
  await leave();
  await open();
  // The paper opens at the unsaved question and shows the choice that was kept on the device.
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  await press("交卷", "确定");
  expect([shown(), toast()]).toEqual(["practiseReport", "有答案没能保存，请联系老师"]);
  globalThis.fetch = fetch;
});

test("answers that the school refused are sent again when the learner leaves", async () => {
  const { school, report_id } = await openPaper();
  // The two refusals are used up by the choice and by 下一题. What leaving sends is accepted.
  await school.answer({ ...refusal, times: 2 });
  await press("会计主体", "下一题");
  await leave();
  const report = (await school.data()).practiceReports[report_id];
  expect(report?.answers[12001]?.user_answer).toBe("1");
});

test("one by one, each answer is confirmed before the next question", async () => {
  const { school } = await openPaper({ mode: 2, practise_module: "1,2" });
  await press("会计主体");
  expect(screen.getByText(/划清了核算的空间范围/)).toBeTruthy();
  // In this mode the first tap confirms the answer and shows the explanation. A second option
  // changes nothing, and going on sends nothing more, so one answer is in the log.
  await press("持续经营");
  await press("下一题");
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
  const answers = (await bodies(school, "storeQuestion")).map(
    (body) => (body as Answer).user_answer,
  );
  expect(answers).toEqual(["1"]);
});

interface Answer {
  user_answer: string;
}

test("a paper is handed in only after a confirmation", async () => {
  const { school, report_id } = await openPaper();
  await press("会计主体");
  await press("交卷");
  await press("取消");
  expect(shown()).toBe("practisePaperQuestion");
  await press("交卷");
  // One of the ten questions is answered, which leaves nine.
  expect(screen.getByText("还有9道题未做，确认交卷吗？")).toBeTruthy();
  await school.answer({ path: "/api/app/practice/storeReport", code: 201, msg: "请稍后再交" });
  await press("确定");
  expect([shown(), toast()]).toEqual(["practisePaperQuestion", "请稍后再交"]);
  await press("交卷");
  await press("确定");
  expect(shown()).toBe("practiseReport");
  const answer_time = expect.any(Number);
  // The refused attempt is in the log as well, so the last request is the one to look at.
  expect((await bodies(school, "storeReport")).at(-1)).toEqual({ id: report_id, answer_time });
});

test("the clock warns five minutes before the end, and then hands in by itself", async () => {
  const { school, report_id } = await openPaper({ limit_time: 3600, answer_time: 3298 });
  // Of 3600 seconds 3298 are used, which leaves 302, and one more has passed by now. Two seconds
  // later 299 are left, so the warning is up, and it goes away by itself.
  expect(screen.getByText("00:05:01")).toBeTruthy();
  await wait(2000);
  expect(screen.getByText("本场考试时间剩余5分钟，请尽快作答")).toBeTruthy();
  await wait(3000);
  expect(screen.queryByText("本场考试时间剩余5分钟，请尽快作答")).toBeNull();

  // Forty seconds in the background count as well.
  const before = screen.getByText(/^00:04/).props.children;
  await setAppState("background");
  await wait(40_000);
  await setAppState("active");
  // The clock has to count the time in the background too, or a learner could stretch an exam by
  // switching apps.
  expect(seconds(before) - seconds(screen.getByText(/^00:04/).props.children)).toBe(40);

  // With 2, 3 and 40 seconds before it, this makes 307 seconds, more than the 301 that were left.
  // The time sent is the limit of 3600 and doesn't run past it.
  await wait(262_000);
  expect(await bodies(school, "storeReport")).toEqual([{ id: report_id, answer_time: 3600 }]);
  expect(shown()).toBe("practiseReport");
});

/**
 * Each part is added to sixty times the total so far: "00:04:56" gives 0, then 4, then 4 * 60 + 56
 * = 296.
 */
const seconds = (text: string) =>
  text.split(":").reduce((total, part) => total * 60 + Number(part), 0);

test("a learner who leaves in the last seconds has handed in all the same, and isn't moved to the report", async () => {
  const { school } = await openPaper({ limit_time: 3600, answer_time: 3594 });
  await wait(5000);
  expect(toast()).toBe("考试已结束，即将跳转考试成绩单");
  // The learner leaves between the notice and the hand-in. The hand-in still has to go out once,
  // but the jump to the report has to be dropped.
  await leave();
  const page = shown();
  await wait(2000);
  expect(await bodies(school, "storeReport")).toHaveLength(1);
  expect(shown()).toBe(page);
});

test("what was chosen last is saved as soon as the time is over: another device may hand in first", async () => {
  const { school, report_id } = await openPaper({ limit_time: 3600, answer_time: 3580 });
  // A tap on a multiple choice isn't sent at once, so when the time runs out this one exists on
  // the screen alone.
  await press("下一题", "下一题", "下一题", /少选、多选、错选均不得分/, "会计分期");
  // Steps of 100 ms stop close to the moment the notice appears. The answer must be saved by then,
  // while the hand-in hasn't been sent yet.
  while (toast() !== "考试已结束，即将跳转考试成绩单") await wait(100);
  expect(await answersIn(school, report_id)).toContainEqual([12003, "3"]);
  expect(await bodies(school, "storeReport")).toEqual([]);
});

test("at the end the paper is locked, and without a network it can be handed in later", async () => {
  const { school } = await openPaper({ limit_time: 3600, answer_time: 3594 });
  await school.answer({ path: "/api/app/practice/storeReport", status: 502, text: "<html>" });
  await wait(8000);
  await press("稍后");
  // The time is over, so the tap must neither change nor send anything, even though the hand-in
  // has failed.
  await press("会计主体");
  expect(await bodies(school, "storeQuestion")).toEqual([]);
  // No 确定 follows here: once the time is over, the hand-in isn't confirmed again.
  await press("交卷");
  expect(shown()).toBe("practiseReport");
});

test.each([
  ["has refused", { code: 201, msg: "答案太长" }, false],
  ["can't store", { status: 500, text: "<html>", times: 9 }, true],
])("a paper ends on time although the school %s the last answer", async (_, answer, isLost) => {
  const { school } = await openPaper({ limit_time: 3600, answer_time: 3590 });
  await press("下一题", "下一题", "下一题");
  await press(/少选、多选、错选均不得分/);
  // This is planned after the skipped questions were passed, so their empty answers don't use up
  // the refusals.
  await school.answer({ path: "/api/app/practice/storeQuestion", ...answer });
  await press("会计分期");
  expect(shown()).toBe("practisePaperQuestion");
  await wait(4500);
  expect(await bodies(school, "storeReport")).toHaveLength(1);
  expect(shown()).toBe("practiseReport");
  // A single refusal is made good when the answer is sent again at the end, so there is no
  // warning. Nine failures outlast the attempts, and the learner is told that an answer is
  // missing.
  expect(toast() === "有答案没能保存，请联系老师").toBe(isLost);
});

test("an answer that is tapped twice is saved although its first sending fails", async () => {
  const { school, report_id } = await openPaper({ limit_time: 3600, answer_time: 3594 });
  const lost = { status: 502, text: "", delay: 500 };
  await school.answer({ path: "/api/app/practice/storeQuestion", ...lost });
  for (let tap = 0; tap < 2; tap++) {
    await fireEvent.press(screen.getByText("会计主体"));
    // The second tap comes while the first sending still waits for its 502, which takes 500 ms.
    // Ignoring the tap must not make the screen forget that the answer is still unsaved when the
    // time runs out.
    await wait(150);
  }
  await wait(8000);
  expect(shown()).toBe("practiseReport");
  const report = (await school.data()).practiceReports[report_id];
  expect(report?.answers[12001]?.user_answer).toBe("1");
});

test("an answer to a paper that was handed in already leads to the report", async () => {
  const { school, report_id } = await openPaper();
  // A `submit_time` other than 0 makes the paper count as handed in.
  await school.change({ practiceReports: { [report_id]: { submit_time: 1 } } });
  await press("会计主体");
  expect(shown()).toBe("practiseReport");
});

test("who goes on with a paper that another device has handed in finds its report", async () => {
  const { school, report_id } = await openPaper();
  await answerElsewhere(school, report_id, { 12001: "2" });
  await school.change({ practiceReports: { [report_id]: { submit_time: 1 } } });
  // Nothing was chosen here, so going on has to discover by itself that the paper is closed.
  await press("下一题");
  expect(shown()).toBe("practiseReport");
});

test("a learner whose session ends on the way to a question finds it after the sign-in", async () => {
  const { school, report_id } = await openPaper({ limit_time: 3600 });
  // Code 202 says that the session has ended, and the app shows the sign-in.
  await school.answer({ path: `/api/app/practice/question/${report_id}`, code: 202, times: 2 });
  await press("下一题");
  expect(shown()).toBe("login");
  await act(() => signIn(school));
  await leave();
  expect(screen.getByText(/买了一台制冰机/)).toBeTruthy();
  // The clock goes on sensibly after the detour: of the 3600 seconds, fewer than ten are gone.
  expect(seconds(screen.getByText(/^00:59/).props.children)).toBeGreaterThan(3590);
  await press("资产总额不变");
  expect((await bodies(school, "storeQuestion")).at(-1)).toMatchObject({ user_answer: "3" });
});

test.each([
  ["an answer", "storeQuestion", 0],
  ["a paper whose time is over", "storeReport", 3590],
])(
  "%s that is refused since the session has ended goes in after the sign-in",
  async (_, path, answer_time) => {
    const { school } = await openPaper({ limit_time: 3600, answer_time });
    await school.answer({ path: `/api/app/practice/${path}`, code: 202 });
    await press("会计主体");
    // In the second row ten seconds are left, so the time runs out during this wait and the
    // hand-in meets the 202.
    await wait(12_000);
    expect(shown()).toBe("login");
    await act(() => signIn(school));
    await leave();
    // The log holds the refused request and the one that was repeated after the sign-in.
    expect(await bodies(school, path)).toHaveLength(2);
  },
);

test("a paper that was handed in elsewhere leads to its report when it is opened again", async () => {
  const { school, report_id, open } = await openPaper();
  await leave();
  await school.change({ practiceReports: { [report_id]: { submit_time: 1 } } });
  await open();
  expect(shown()).toBe("practiseReport");
});

test("where the school refuses to tell whether a paper was handed in, the learner goes on undisturbed", async () => {
  const { school, report_id, open } = await openPaper();
  await leave();
  const path = `/api/app/practice/detail/${report_id}`;
  // A refusal here doesn't say that the paper was handed in, so the screen opens as usual and
  // shows no message.
  await school.answer({ path, code: 201, msg: "请先交卷" });
  await open();
  expect([shown(), toast()]).toEqual(["practisePaperQuestion", undefined]);
});

const lost = { path: "/api/app/practice/storeReport", status: 502, text: "" };

test.each([
  ["has acted", { acts: true }, 0, "practiseReport", undefined],
  ["hasn't", {}, 0, "practisePaperQuestion", "网络不佳，还没有交卷，请稍后再试"],
  ["says nothing of it", {}, 1, "practisePaperQuestion", "没有收到回复，可能已经交卷，请稍后再试"],
])("a hand-in without an answer, where the school %s", async (_, acts, times, page, told) => {
  const { school, report_id } = await openPaper();
  await school.answer({ ...lost, ...acts });
  // After a lost reply the screen asks for the paper's detail to find out whether the hand-in took
  // effect. When that fails as well, the message has to leave both possibilities open.
  if (times)
    await school.answer({ path: `/api/app/practice/detail/${report_id}`, status: 502, text: "" });
  await press("交卷", "确定");
  expect([shown(), toast()]).toEqual([page, told]);
});

test("a learner who comes back as a member finds the question that was refused before", async () => {
  const { school, report_id, open } = await openPaper();
  await leave();
  await school.answer({
    path: `/api/app/practice/question/${report_id}`,
    code: 203,
    msg: "次数已用完",
  });
  await open();
  await press("开通会员");
  expect(shown()).toBe("vip");
  // The refusal held for one request. Coming back from the membership page asks for the question
  // again, so the learner needn't reopen the paper.
  await leave();
  expect(screen.getByText(/首先要明确的会计基本假设/)).toBeTruthy();
});

test("a learner without free answers is told so, keeps the answer, and goes back on cancelling", async () => {
  const { school } = await openPaper();
  await school.answer({ path: "/api/app/practice/storeQuestion", code: 203 });
  await press("会计主体");
  expect(screen.getByText(/免费答题次数已用完，开通会员即可解锁/)).toBeTruthy();
  expect(screen.getByText("真题套卷 ")).toBeTruthy();
  // A phone may end the app now.
  const kept = await StorageHelper.getAll((key) => key.includes("answers_"));
  expect(kept).toMatchObject([{ question_id: 12001, user_answer: "1" }]);
  await press("取消");
  await wait(1000);
  expect(shown()).not.toBe("practisePaperQuestion");
});

test("a learner who has left the paper isn't told elsewhere that the free answers are used up", async () => {
  const { school } = await openPaper();
  await school.answer({ path: "/api/app/practice/storeQuestion", code: 203, delay: 3000 });
  await fireEvent.press(screen.getByText("会计主体"));
  await leave();
  // The 203 arrives while another page is shown. Its dialog belongs to the paper and must not
  // appear there.
  await wait(4000);
  expect(screen.queryByText(/免费答题次数已用完/)).toBeNull();
});

// Both replies carry an empty list, so the code alone tells used-up free answers from a practice
// without questions. Each row also checks that the other reason isn't shown.
test.each([
  [203, /免费答题次数已用完/, "当前没有题目可以练习"],
  [200, "当前没有题目可以练习", /免费答题次数已用完/],
])("a practice that doesn't begin with code %i says why", async (code, reason, other) => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "/api/app/practice/report", code, data: [] });
  await openScreen("practiseRandom", { id: 1 });
  expect(screen.getAllByText(reason)).not.toEqual([]);
  expect(screen.queryByText(other)).toBeNull();
});

test("a paper that is refused without free answers opens for a new member", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "/api/app/practice/report", code: 203 });
  await openScreen("practisePaperInfo", { package_id: 1104, exam_id: 14002 });
  await press("开通会员");
  expect(shown()).toBe("vip");
  // Going back from the membership page has to request the paper again, as the first request was
  // refused and left nothing to show.
  await leave();
  expect(screen.getByText("进入练习")).toBeVisible();
});
