/*
 * Plays the learner's ways through the list and the page of a lesson against the test school:
 * filtering by a point, the offers for different lessons, buying after a sign-in, and a lesson
 * that is withdrawn. Each test opens its own stores or learner, then presses what the screen shows
 * and reads the texts that result.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { LESSON_DETAIL_KEY } from "../../school/study/studyVocabulary";
import { openStores, signIn } from "../../school/testStores";
import { comeBack, has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";
import { WAKING } from "../../ui/states/askPatiently";

test("a knowledge point filters the list, and shows all lessons again when it is pressed a second time", async () => {
  openStores();
  await openScreen("smallVideo");
  await wait(300);
  // Opens the filter each time, because choosing a point closes it.
  const choose = async () => {
    await press("筛选");
    await fireEvent.press(screen.getByLabelText("进入健康生活"));
    await wait(300);
  };
  await choose();
  expect(screen.getByText("体检报告上的箭头要紧吗")).toBeTruthy();
  expect(screen.queryByText("三分钟学会 VLOOKUP")).toBeNull();
  await choose();
  // The store shows this toast only when the point pressed is the one already selected, so it
  // proves that the second press took the choice back.
  expect(overlays.toast?.text).toBe("已取消");
  expect(screen.getByText("三分钟学会 VLOOKUP")).toBeTruthy();
});

// Each row gives a name, the lesson, further route parameters, the texts that must be there and
// those that mustn't. The bought lesson is opened with `vipType` 2 and still shows no original
// price, since the price block is left out once a lesson is bought.
test.each([
  ["a bought one", 502, { vipType: 2 }, ["立即观看"], ["免费试看(剩余1次)", "原价: "]],
  ["a free one", 501, {}, ["立即观看", "免费"], ["会员价"]],
  ["one for a member", 503, { vipType: 2 }, ["立即报名", "免费试看(剩余1次)", "原价: ", "起"], []],
])("%s offers what the learner can do", async (_, id, params, texts, missing) => {
  await openAsLearner("lessonDetail", { id, ...params });
  await wait(300);
  // A text may stand on the page more than once, and `getByText` would throw on several matches.
  for (const text of texts) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

// The first press on the buy button only leads to the sign-in. After it the button is pressed
// again, and this time the payment opens.
test("a learner who isn't a member sees the member price, and buys after the sign-in", async () => {
  const { school } = openStores();
  await openScreen("lessonDetail", { id: 503, vipType: 2 });
  await wait(300);
  await press("立即报名");
  expect(shown()).toBe("login");
  await act(async () => globalRouter.goBack());
  await act(async () => signIn(school, 2));
  await wait(300);
  await press("会员价:0.90起");
  expect(screen.getByText("享受会员价格")).toBeTruthy();
  await press("我知道了");
  await press("立即报名");
  // `type` 23 is what `buy` sends as `ShopTypeEnum.LESSON`. `toMatchObject` lets the route carry
  // further parameters, such as `isEntityGoods`.
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "payConfirm",
    params: { id: 503, type: 23 },
  });
});

test("a lesson that was taken down is read on by who comes back to it, and isn't sold once it loads anew", async () => {
  const school = await openAsLearner("lessonDetail", { id: 507 });
  // Set only after the lesson has loaded once, so there is a page to keep. The refusal is given
  // nine times, so that repeated requests meet it too.
  await school.answer({
    ...{ path: "api/app/smallCourse/info/507", times: 9 },
    ...{ code: 201, msg: "微课已下架" },
  });
  await comeBack();
  expect([has(/^简历只留一页/), has("立即报名")]).toEqual([true, true]);
  // The detail key is among the page's `renewOn` events, so the lesson loads anew. This time the
  // refusal replaces the page, and the buy button goes with it.
  await act(async () => sendEvent(LESSON_DETAIL_KEY, true));
  await wait(WAKING);
  expect([has("微课已下架"), has("立即报名")]).toEqual([true, false]);
});
