/*
 * Runs the exam pages inside the whole app against a test school: a test opens a screen, presses
 * what a learner would press, and checks the route, the toast or the text that follows. Several
 * tests first change an exam's times or replace the answer of one path with a delay or a 502, to
 * catch the page between two states. Waits are reckoned from the exam's own start or end, plus the
 * half second by which the page's timer lags behind.
 */
import { act, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import {
  has,
  openAsLearner,
  openScreen,
  press,
  pressBack,
  shown,
  wait,
} from "../../../shell/testApp";

// Signing up sends the refresh event, so the page loads again and its button changes without a
// visit elsewhere. No report exists yet, hence no 查看详情.
test("a learner who signs up for a free exam can sit it at once", async () => {
  await openAsLearner("practiseExamDetail", { id: 915 });
  await press("立即报名");
  expect(overlays.toast?.text).toBe("报名成功！");
  expect(screen.queryByText("查看详情")).toBeNull();
  await press("开始考试");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseTestQuestion",
    params: { id: 915, report_id: expect.any(Number) },
  });
});

// The list is opened signed out, so the marks can only come from a reload that the login event
// sets off.
test("after a sign-in the list of exams shows for which the learner is signed up", async () => {
  const { school } = openStores();
  await openScreen("homeExamList");
  expect(screen.queryAllByText("已报名")).toHaveLength(0);
  await act(() => signIn(school));
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  expect(screen.queryAllByText("已报名")).not.toHaveLength(0);
});

// The offline seat outranks the price: `isFree` is false for such an exam, so `signUp` goes to the
// checkout instead of applying directly. The 24 is what `ShopTypeEnum.EXAM` has to be.
test("an exam with rooms is booked at the checkout, also by members who pay nothing", async () => {
  await openAsLearner("practiseExamDetail", { id: 904 });
  await press("立即报名");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "payConfirm",
    params: { id: 904, type: 24, isEntityGoods: false },
  });
});

// The condition is asked for before anything is booked, and an unmet one ends `signUp` with a
// dialog on the same page.
test("an exam that asks for courses names them before anybody signs up", async () => {
  await openAsLearner("practiseExamDetail", { id: 902 });
  await press("立即报名");
  expect(shown()).toBe("practiseExamDetail");
  expect(screen.getByText("考试条件")).toBeTruthy();
});

test("an exam that hasn't begun can't be entered", async () => {
  await openAsLearner("practiseExamDetail", { id: 901 });
  // The button's label holds the opening time, which varies, so it is found by its ending and then
  // pressed by its full text.
  await press(screen.getByText(/开考$/).props.children);
  expect([shown(), overlays.toast?.text]).toEqual(["practiseExamDetail", "不可进入~"]);
});

test("an exam that opened while the network was gone can be entered", async () => {
  const { school } = openStores();
  await signIn(school);
  const opensAt = Math.floor(Date.now() / 1000) + 20;
  await school.change({ exams: { 905: { start_time: opensAt } } });
  await openScreen("practiseExamDetail", { id: 905 });
  // This spoils the reload that the page's timer starts at the opening. The button keeps its old
  // label, the first press makes `enter` load again, and only the second press enters.
  await school.answer({ path: "/api/app/test/testPublicInfo/905", status: 502, text: "<html>" });
  await wait(opensAt * 1000 + 600 - Date.now());
  await press(/开考$/, "开始考试");
  expect(shown()).toBe("practiseTestQuestion");
});

test("an exam can't be entered once its time is over, even before the school says so", async () => {
  const school = await openAsLearner("practiseExamDetail", { id: 906 });
  const closesAt = (await school.data()).exams[906]?.end_time ?? 0;
  // The reload at the end hangs for nine seconds, so at 600 ms after the end only `passMoment` can
  // have closed the exam.
  await school.answer({ path: "/api/app/test/testPublicInfo/906", delay: 9000 });
  await wait(closesAt * 1000 + 600 - Date.now());
  await press("开始考试");
  expect([shown(), overlays.toast?.text]).toEqual(["practiseExamDetail", "不可进入~"]);
});

// At 0.5 s after the end the page closes itself and reloads. That answer still says open, but
// `show` keeps the exam closed because it was asked for less than a second after the end. The next
// timer fires at 1.5 s, and its answer replaces the button.
test("an exam that has just closed stays closed, although the school still calls it open for a second", async () => {
  const school = await openAsLearner("practiseExamDetail", { id: 906 });
  const closesAt = Math.floor(Date.now() / 1000) + 5;
  await school.change({ exams: { 906: { end_time: closesAt } } });
  await act(async () => sendEvent(ExamDetailRefreshKey, true));
  await wait(0);
  await wait(closesAt * 1000 + 550 - Date.now());
  await press("开始考试");
  expect([shown(), overlays.toast?.text]).toEqual(["practiseExamDetail", "不可进入~"]);
  await wait(1000);
  expect(screen.queryByText("开始考试")).toBeNull();
});

test("an attempt that has begun without an answer of the school can be continued", async () => {
  const school = await openAsLearner("practiseExamDetail", { id: 915 });
  await press("立即报名");
  // The attempt is begun at the school behind the page's back, while the page's own request gets a
  // 502. `begin` sends the refresh event even when it fails, which is what turns the button into
  // 继续考试.
  const begun = school.ask(
    "POST",
    "api/app/practice/report",
    { type: 7, test_id: 915 },
    "session-of-1",
  );
  await school.answer({ path: "/api/app/practice/report", status: 502, text: "<html>" });
  await begun;
  await press("开始考试", "继续考试");
  expect(shown()).toBe("practiseTestQuestion");
});

// The first back press only opens the question, so the route must be unchanged until 确定 is
// pressed.
test("the back key asks before it leads out of an exam", async () => {
  await openAsLearner("practiseTestQuestion", { id: 907, report_id: 15106 });
  await press("请点击继续作答");
  await pressBack();
  expect(shown()).toBe("practiseTestQuestion");
  await press("确定");
  expect(shown()).toBe("index");
});

test("back from an exam that was handed in, a press on the old button doesn't begin a second attempt", async () => {
  const school = await openAsLearner("practiseExamDetail", { id: 915 });
  await press("立即报名", "开始考试", "请点击继续作答", "交卷");
  // Both reloads after the handing in are held up, so the page still offers 继续考试 when it is
  // pressed. `enter` waits for the newest answer, finds another title there and stops, which
  // leaves the one POST of the first attempt.
  await school.answer({ path: "/api/app/test/testPublicInfo/915", delay: 5000, times: 2 });
  await press("确定");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("继续考试");
  await wait(6000);
  expect(shown()).toBe("practiseExamDetail");
  expect(screen.getByText("重新考试")).toBeTruthy();
  expect(await school.requests("POST", "/api/app/practice/report")).toHaveLength(1);
});

test("an attempt goes on without another check", async () => {
  // The id comes as text, as it would from a link, and has to reach the next route as a number.
  const school = await openAsLearner("practiseExamDetail", { id: 907, report_id: "15106" });
  await press("继续考试");
  expect(globalRouter.getCurrentRoute()?.params).toMatchObject({ report_id: 15106, is_record: 1 });
  // Conditions are checked only before a new attempt; this one is already under way.
  expect(await school.requests("GET", "/api/app/test/doTest/907/0")).toEqual([]);
});

// Covers both ways for an exam with status 3 to be gone: `view_exam` 2 by itself, and 1 only while
// the report has no title.
test.each([
  [2, "", true],
  [1, "", true],
  [1, "成绩单", false],
])("taken down, with view_exam %i and the report %p", async (view_exam, report_title, isGone) => {
  const { school } = openStores();
  await signIn(school);
  const data = { id: 913, name: "摸底考", status: 3, view_exam, report_title };
  await school.answer({ path: "/api/app/test/testPublicInfo/913", data });
  await openScreen("practiseExamDetail", { id: 913 });
  expect(screen.queryByText("看看其他考试") !== null).toBe(isGone);
});

// The last one, since each test's clock goes on where the one before has ended.
test("nobody signs up for an exam that is over, however long the page stood open", async () => {
  const { school } = openStores();
  await signIn(school);
  const now = Math.floor(Date.now() / 1000);
  await school.change({ exams: { 902: { start_time: now, end_time: now + 3 * 86_400 } } });
  await openScreen("homeExamList");
  expect(has("省考行测全真模拟卷")).toBe(true);
  await press("省考行测全真模拟卷");
  expect(has("立即报名")).toBe(true);
  // The network is gone meanwhile.
  await school.answer({
    path: "/api/app/test/testPublicInfo/902",
    status: 502,
    text: "",
    times: 9,
  });
  // Goes day by day because the page's timer waits a day at most and is then set anew. The two
  // seconds after that take in the timers at 0.5 s and 1.5 s past the end; with every reload
  // failing, `isOver` must come from the clock alone.
  for (let day = 0; day < 3; day++) await wait(86_400_000);
  await wait(2000);
  expect([has("立即报名"), has("考试已结束")]).toEqual([false, true]);
  await pressBack();
  await wait(1000);
  expect(has("省考行测全真模拟卷")).toBe(false);
});
