/*
 * Drives the challenge page through the whole app: which button each challenge shows, what happens
 * when joining is refused or gets no answer, where a paid challenge leads, and what is shared.
 * Each test opens the page with `openAsLearner`, and uses the `school` it returns to set replies
 * before the press that asks for them.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";
import { WAKING } from "../../../ui/states/askPatiently";

/**
 * Anchored at both ends, so that longer texts containing these words don't count. `queryByText`
 * throws on several matches, so a second button would fail the test too.
 */
const BUTTONS = /^(立即参加|立即打卡|未参加|查看详情|活动已结束)$/;

test.each([
  [1, "立即参加"],
  [2, "立即参加"],
  [3, "立即打卡"],
  [6, "查看详情"],
  [8, "活动已结束"],
  [9, undefined],
  [10, "未参加"],
  [11, "立即打卡"],
])("challenge %d says %s", async (id, button) => {
  await openAsLearner("clockinDetail", { id });
  // Where no button is drawn the query gives null, and `?.` turns that into the undefined expected
  // for challenge 9.
  expect(screen.queryByText(BUTTONS)?.props.children).toBe(button);
});

test("a learner who is refused stays on the page, and can do the steps once the school takes them", async () => {
  const school = await openAsLearner("clockinDetail", { id: 1 });
  // The refusal holds for one request only: the second press below gets through.
  await school.answer({ path: "api/app/order/downOrder", code: 203, msg: "名额已满" });
  await press("立即参加");
  expect([shown(), overlays.toast?.text]).toEqual(["clockinDetail", "名额已满"]);
  await press("立即参加");
  expect(shown()).toBe("clockinStep");
  // The fresh detail is held back for a minute while only a second passes, so 立即打卡 must come from
  // what the page itself remembers and not from a reload.
  await school.answer({ path: "api/app/clockIn/take/info/1", delay: 60_000 });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getByText("立即打卡")).toBeTruthy();
});

test("a learner who takes part, though no answer came, can do the steps", async () => {
  const school = await openAsLearner("clockinDetail", { id: 1 });
  await school.answer({ path: "api/app/order/downOrder", status: 502, text: "" });
  // The order gets no usable reply, but the challenge read afterwards says that the learner takes
  // part. The page then changes its button and doesn't move on to the steps.
  const joined = { id: 1, status: 1, type: 1, participate: 1 };
  await school.answer({ path: "api/app/clockIn/take/info/1", data: joined });
  await press("立即参加");
  expect([shown(), screen.queryByText("立即打卡") !== null]).toEqual(["clockinDetail", true]);
});

test("a learner whose connection broke while joining takes part without another press", async () => {
  const school = await openAsLearner("clockinDetail", { id: 1 });
  // The order, the list of orders and the challenge are all set to fail, so the page has to ask
  // again later to learn that the learner is in.
  const lost = { status: 502, text: "" };
  await school.answer({ path: "api/app/order/downOrder", acts: true, ...lost });
  await school.answer({ path: "api/app/myOrder", ...lost });
  await school.answer({ path: "api/app/clockIn/take/info/1", ...lost });
  await press("立即参加");
  await wait(WAKING);
  expect(screen.getByText("立即打卡")).toBeTruthy();
  // Finding out must not send the order a second time.
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(1);
});

test("a paid challenge leads to the checkout", async () => {
  await openAsLearner("clockinDetail", { id: 2 });
  await press("立即参加");
  const { name, params } = globalRouter.getCurrentRoute() ?? {};
  expect([name, params]).toEqual(["payConfirm", { id: 2, type: 18, order_type: 9 }]);
});

test("a challenge is shared with the learner's own link, and with a poster if the school has one", async () => {
  const school = await openAsLearner("clockinDetail", { id: 3 });
  const share = async () => {
    await fireEvent.press(screen.getByLabelText("分享"));
    await wait(1200);
  };
  // "a.png" contains no "http", so it doesn't count as a poster and 生成海报 is missing. The second
  // share no longer gets this reply and offers the poster.
  await school.answer({ path: "api/app/clockIn/take/info/3", data: { poster_img: "a.png" } });
  await share();
  expect(screen.queryByText("生成海报")).toBeNull();
  await press("取消");
  await share();
  await press("生成海报");
  const { name, params } = globalRouter.getCurrentRoute() ?? {};
  expect(name).toBe("share");
  expect(params).toMatchObject({ punchClock: true, id: 3 });
  // The host is left open, but nothing may follow the share source.
  expect(params).toHaveProperty(
    "shareUrl",
    expect.stringMatching(/clockin_detail\?id=3&share_source=1$/),
  );
});
