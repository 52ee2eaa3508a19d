/*
 * Plays a school that refuses, and checks what the learner then sees: the reason in place of the
 * page, a toast over an unchanged page, or a button that goes. What the school will answer is set
 * before the request that should meet it, so its place before or after the opening of the page
 * decides whether loading or a press is refused.
 */
import { screen } from "@testing-library/react-native";
import { overlays } from "../core/dialogs/overlays";
import type { TabName } from "../core/router/routes";
import { openStores, signIn } from "../school/testStores";
import { WAKING } from "../ui/states/askPatiently";
import { has, openAsLearner, openScreen, press, shown, wait } from "./testApp";

/** The school leaves it to the app to show these. */
const refusal = { code: 203, msg: "本校暂不开放" };

test.each([
  ["practiseExamDetail", { id: 915 }, "/api/app/test/testPublicInfo/915"],
  ["goodsDetail", { id: 608 }, "/api/app/goods/detail/608"],
  ["orderList", {}, "/api/app/myOrder"],
  ["questionnaire", { code: "plan" }, "/api/app/investigate/plan"],
] satisfies [TabName, object, string][])(
  "in place of %s %j stands why the school refuses it",
  async (name, params, path) => {
    const { school } = openStores();
    await signIn(school);
    // Set before the page opens, so that its first load is refused already.
    await school.answer({ path, ...refusal, times: 9 });
    await openScreen(name, params);
    expect(screen.getAllByText(refusal.msg)).toHaveLength(1);
  },
);

test.each([
  ["practiseExamDetail", { id: 915 }, "/api/app/test/applyPublicTest/915", ["立即报名"]],
  ["orderDetail", { order_id: 20 }, "/api/app/myOrder/cancel", ["取消订单", "确定"]],
  ["courseDetail", { id: 134 }, "/api/app/order/downOrder", ["立即报名"]],
] satisfies [TabName, object, string, string[]][])(
  "on %s %j a refused request counts for nothing, and the learner reads why",
  async (name, params, path, presses) => {
    const school = await openAsLearner(name, params);
    // Set only now, so the page has loaded as usual and the presses meet the refusal.
    await school.answer({ path, ...refusal });
    await press(...presses);
    // The same page still being on top shows that the app didn't go on as if the request had
    // succeeded.
    expect([shown(), overlays.toast?.text]).toEqual([name, refusal.msg]);
  },
);

test.each([
  [
    "practiseExamDetail",
    { id: 906 },
    ["开始考试", "请点击继续作答"],
    "practiseTestQuestion",
    "下一题",
  ],
  ["payConfirm", { id: 102, type: 1 }, ["提交订单"], "pay", "微信支付"],
] satisfies [TabName, object, string[], TabName, string][])(
  "on %s %j a record with a number called code is no refusal",
  async (name, params, presses, next, text) => {
    const { school } = openStores();
    await signIn(school);
    // Written before the page opens, so that the records it loads have the number, too. Reaching
    // the next page shows that none was taken for a refusal.
    await school.write("a number called code in each record");
    await openScreen(name, params);
    await press(...presses);
    expect(shown()).toBe(next);
    expect(screen.getAllByText(text)).not.toEqual([]);
  },
);

test.each([
  ["appointmentRecordList", {}, { appointments: { 1: { cancelled_at: 1 } } }, "取消约课"],
  // It stays as it was for whoever comes back to it.
  ["communityPostDetail", { postId: 2 }, { posts: { 2: null } }, "6"],
] satisfies [TabName, object, object, string][])(
  "on %s %j a button goes once the school refuses what another device has done",
  async (name, params, done, button) => {
    const school = await openAsLearner(name, params);
    // The page has loaded by now and still offers the button, though the appointment is cancelled
    // or the post gone at the school.
    await school.change(done);
    await press(button);
    expect(overlays.toast?.text).toBeDefined();
    await wait(WAKING);
    expect(has(button)).toBe(false);
  },
);

test("whoever reads a post reads on where a busy school refuses a press, and the page with it", async () => {
  const school = await openAsLearner("communityPostDetail", { postId: 2 });
  const busy = { code: 201, msg: "操作太频繁，请稍后再试" };
  // Not just the press is refused but also the post and its comments, should the page ask for them
  // again.
  for (const path of ["post/like", "post/2", "comment"])
    await school.answer({ path: `/api/app/community/${path}`, ...busy });
  await press("6");
  expect(overlays.toast?.text).toBe(busy.msg);
  // Looked at right after the press and once more after the wait by which the test above expects
  // its button gone.
  for (const time of [0, WAKING]) {
    await wait(time);
    expect([has("6"), has(/已经画好三栏了/)]).toEqual([true, true]);
  }
});

test("a page that is itself refused something loads anew once for each press", async () => {
  const school = await openAsLearner("payConfirm", { id: 602, type: 12 });
  await school.answer({ path: "api/app/order/downOrder", code: 201, msg: "库存不足" });
  await school.answer({ path: "api/app/address", ...refusal, delay: 500, times: 99 });
  // Drops what opening the page has asked, so that only requests after the press count.
  await school.forgetRequests();
  await press("提交订单");
  await wait(5000);
  // Each refusal takes 500 ms, so a page that asked again after every one could make about ten
  // requests in these 5000 ms.
  expect(await school.requests("GET", "/api/app/address")).toHaveLength(1);
});
