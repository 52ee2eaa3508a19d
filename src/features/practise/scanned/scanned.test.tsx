/*
 * Runs the scanned question, the scanned paper and the question bank against a test school whose
 * replies can be staged by path. The locking tests follow `is_exchange` from the reply to the code
 * dialog and back; the card tests follow a number to the question it opens. A reply must be staged
 * before the step that asks for it, or the school's usual one arrives instead.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStore } from "../../../school/globalStore";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, pressBack, shown, wait } from "../../../shell/testApp";

test("a locked question asks for a code, and is hidden from learners without one", async () => {
  const school = await openAsLearner("PractiseScanCode", { question_id: 12008 });
  await press("兑换");
  expect(overlays.toast?.text).toMatch(/兑换码不正确/);
  // Drops the requests made so far, so that the list checked below holds only what the exchange
  // set off.
  await school.forgetRequests();
  await fireEvent.changeText(screen.getByPlaceholderText("请输入兑换码！"), "HEYU-1208");
  await press("兑换");
  expect(overlays.toast?.text).toBe("兑换成功！");
  expect(screen.queryByPlaceholderText("请输入兑换码！")).toBeNull();
  // The accepted code unlocks the page as it stands: the question isn't fetched a second time.
  expect(await school.requests("POST", "/api/app/questionCode")).toEqual([]);

  await openScreen("ExamScanCode", { exam_id: 14001 });
  await fireEvent.press(screen.getByLabelText("关闭"));
  await wait(700);
  expect(screen.getByText("请重新进入扫码")).toBeTruthy();
  expect(screen.queryByText("下一题")).toBeNull();
});

test("the back key leaves the sign-in above a question that asks for its code", async () => {
  await openAsLearner("PractiseScanCode", { question_id: 12008 });
  await pressBack();
  expect(shown()).toBe("PractiseScanCode");
  await act(async () => globalStore.accountStore.goLogin());
  await wait(1000);
  expect(shown()).toBe("login");
  await pressBack();
  expect(shown()).toBe("PractiseScanCode");
});

test("a code that was accepted without an answer reaching the learner unlocks the question", async () => {
  const school = await openAsLearner("PractiseScanCode", { question_id: 12008 });
  // An exchange whose outcome is unclear makes the page load again; the second staged reply, with
  // `is_exchange` 1, then takes the lock away.
  await school.answer({ path: "/api/app/exchangeQuestionCode", text: "" });
  await school.answer({ path: "/api/app/questionCode", data: { is_exchange: 1 } });
  await press("兑换");
  await wait(700);
  expect(screen.queryByPlaceholderText("请输入兑换码！")).toBeNull();
});

test("an answer from before the code was accepted doesn't lock the question again", async () => {
  const school = await openAsLearner("PractiseScanCode", { question_id: 12008 });
  await fireEvent.changeText(screen.getByPlaceholderText("请输入兑换码！"), "HEYU-1208");
  // Staged before the sign-in event, which makes the page ask again; this late reply still says
  // locked.
  await school.answer({ path: "/api/app/questionCode", data: { is_exchange: 2 }, delay: 3000 });
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await press("兑换");
  // Longer than the delay of 3000, so the late reply has arrived when the dialog is looked for.
  await wait(4000);
  expect(screen.queryByPlaceholderText("请输入兑换码！")).toBeNull();
});

test("a question bank without a picture and without points says that it is empty", async () => {
  const { school } = openStores();
  await school.answer({ path: "/api/app/bankCode", data: { bank_info: null, list: null } });
  await openScreen("point", { bank_id: 1 });
  expect(screen.getByText("暂无数据")).toBeTruthy();
});

const question = (question_id: number, ques_type = 2) => ({
  question_id,
  ques_type,
  ques_stem: `第${question_id}问`,
});

// The same five questions numbered in three ways; 第4题 has to mean the fourth of the paper even
// where the second section starts again at 1.
test.each([
  [
    "in sections",
    [
      { name: "一", child: [1, 2, 3] },
      { name: "二", child: [4, 5] },
    ],
  ],
  [
    "in sections that count anew",
    [
      { name: "一", child: [1, 2, 3] },
      { name: "二", child: [1, 2] },
    ],
  ],
  ["without sections", [1, 2, 3, 4, 5]],
])("a paper's card leads to each question, %s", async (_, card) => {
  const cell = (sort: number) => ({ sort, question_type: 2 });
  const card_info = card.map((part) =>
    typeof part === "number" ? cell(part) : { ...part, child: part.child.map(cell) },
  );
  // The material holds questions 2 to 4, so the paper has three entries but five numbers on its
  // card.
  const material = { ...question(9, 6), children: [question(2), question(3), question(4)] };
  const { school } = openStores();
  await signIn(school);
  await school.answer({
    path: "/api/app/examCode",
    data: { is_exchange: 1, card_info, question: [question(1), material, question(5)] },
  });
  await openScreen("ExamScanCode", { exam_id: 1 });
  expect(screen.getByText("第1问")).toBeTruthy();
  await fireEvent.press(screen.getByLabelText("答题卡"));
  await wait(700);
  await fireEvent.press(screen.getByLabelText("第4题"));
  await wait(700);
  expect(screen.getByText("第4问")).toBeTruthy();
  expect(screen.getByText("材料")).toBeTruthy();
  // From the fourth question the first press reaches the fifth; the second finds no further one
  // and only tells so.
  await press("下一题");
  await press("下一题");
  expect(overlays.toast?.text).toBe("当前已是最后一题！");
});
