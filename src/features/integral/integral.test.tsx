/*
 * Drives the points screens through a simulated school: each test opens a route, presses what a
 * learner would press, and then checks the screen, the toast, the stores or the requests that the
 * school received. school.answer prepares how a path will reply, so it has to come before the
 * press that sends the request. The waits let answers and page changes settle before the next
 * check. Two tables at the end call the record texts directly, without a screen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { ChooseAddressEvent } from "../../school/address/AddressItemBean";
import { globalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { openStores, signIn } from "../../school/testStores";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";
import { getOrderEndTime, getStatusName } from "./records/recordTexts";

const ORDER = "/api/app/order/downOrder";

test("a course is exchanged once, and the new balance shows everywhere", async () => {
  const school = await openAsLearner("integralGoods", { id: 19001 });
  expect(has("490积分")).toBe(true);
  // The delay keeps the first order under way while the second press lands, so the single body
  // expected below proves that the second press sent nothing.
  await school.answer({ path: ORDER, delay: 300 });
  await fireEvent.press(screen.getByText("立即兑换"));
  await press("立即兑换");
  expect(shown()).toBe("exchangeRecord");
  expect([has("人人都能写好的硬笔书法"), has("490积分")]).toEqual([true, true]);
  expect((await school.requests("POST", ORDER)).map(({ body }) => body)).toEqual([
    {
      integral_id: 19001,
      order_type: 6,
      shop_infos: '[{"shop_id":118,"shop_type":1,"product_number":1}]',
    },
  ]);
  // The shared store has to hold 790 now, which is what the other screens read.
  expect(globalStore.learner.points).toBe(1280 - 490);

  // 立即学习 appears only if the course was loaded anew and came back with is_check as EXCHANGED.
  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("立即学习");
  expect(shown()).toBe("studyDetail");
});

test("an exchange whose answer is lost leads to the records, which have it", async () => {
  const school = await openAsLearner("integralGoods", { id: 19006 });
  await press("立即兑换");
  // With acts the school carries out the order although its answer is an empty 502. The client
  // can't tell this from a failure until it looks the order up.
  await school.answer({ path: ORDER, acts: true, text: "", status: 502 });
  // The page and the address sheet both have a button of this name; the sheet's is the last one.
  await fireEvent.press(screen.getAllByText("立即兑换").at(-1) as never);
  await wait(1200);
  expect([shown(), overlays.toast?.text]).toEqual(["exchangeRecord", "兑换成功"]);
  expect([has("收货地址"), has("“慢慢来”帆布袋")]).toEqual([false, true]);
  expect(globalStore.learner.points).toBe(1280 - 200);
});

/**
 * Sent as a string within msg, so the toast must show the inner msg and not the JSON around it.
 */
const unpaid = { msg: "您有一笔未支付的订单", data: { order_id: 1 } };

test.each([
  [203, "活动太火爆，请稍后再试", "活动太火爆，请稍后再试"],
  [203, JSON.stringify(unpaid), unpaid.msg],
  [201, "系统维护中", "系统维护中"],
])("a refused exchange (%d) changes nothing but for its reason", async (code, msg, told) => {
  const school = await openAsLearner("integralGoods", { id: 19006 });
  await press("立即兑换");
  await school.answer({ path: ORDER, code, msg });
  const [inSheet] = screen.getAllByText("立即兑换").slice(-1);
  await fireEvent.press(inSheet as never);
  await wait(500);
  // The page stays and the sheet remains open, so the learner can try again without choosing the
  // address anew.
  expect([shown(), overlays.toast?.text]).toEqual(["integralGoods", told]);
  expect(has("收货地址")).toBe(true);
  // Read from the school's own data rather than from the store: no points were taken there.
  expect((await school.data()).learners[1]?.points).toBe(1280);
});

test("goods are sent to the address that the learner chooses in the address book, which answers no other page", async () => {
  const school = await openAsLearner("integralGoods", { id: 19006 });
  await press("查看详情信息");
  // The event comes while goodsDetail is on top and no sheet has asked for an address, so it must
  // not open one.
  await act(async () => sendEvent(ChooseAddressEvent, 2));
  await wait(500);
  expect(has("收货地址")).toBe(false);

  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("立即兑换");
  expect(has("林小满")).toBe(true);
  await fireEvent.press(screen.getByLabelText("选择收货地址"));
  await wait(1200);
  await fireEvent.press(screen.getByLabelText(/^选择 林妈妈/));
  await wait(1200);
  await fireEvent.press(screen.getAllByText("立即兑换").at(-1) as never);
  await wait(1200);
  const [order] = await school.requests("POST", ORDER);
  // The address picked in the address book goes out with the order, not the one that the sheet
  // showed first.
  expect(order?.body).toMatchObject({
    integral_id: 19006,
    address_id: 2,
    shop_infos: '[{"shop_id":605,"shop_type":12,"product_number":1}]',
  });
});

test("a learner who closes the sheet while the school answers exchanges once all the same", async () => {
  const school = await openAsLearner("integralGoods", { id: 19006 });
  await press("立即兑换");
  await school.answer({ path: ORDER, delay: 5000 });
  await fireEvent.press(screen.getAllByText("立即兑换").at(-1) as never);
  // The sheet is closed and the page's button pressed again while the order is still under way;
  // that press must not bring the sheet back.
  await press("取消", "立即兑换");
  expect(has("收货地址")).toBe(false);
  await wait(4000);
  expect([shown(), has("收货地址")]).toEqual(["exchangeRecord", false]);
  expect(await school.requests("POST", ORDER)).toHaveLength(1);
});

test("without a default address the first one stands in the sheet", async () => {
  const school = await openAsLearner("integralGoods", { id: 19006 });
  // Address 1 loses its default mark, which leaves the sheet to fall back on the first of the
  // list.
  await school.change({ addresses: { 1: { is_default: 2 } } });
  await press("立即兑换");
  expect(has("林小满")).toBe(true);
});

// Of the four standings only the first leaves the button enabled; sold or unmet conditions disable
// it under another name.
test.each([
  [19018, "立即兑换", true],
  [19019, "已兑换", false],
  [19020, "无法满足条件", false],
  [19021, "无法满足条件", false],
])("the page of the coupon %d says %s", async (id, name, isOffered) => {
  await openAsLearner("IntegralCoupon", { id });
  const button = screen.getByRole("button", { name });
  if (isOffered) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test("the mall finds courses, goods and coupons by their names, one search after the other", async () => {
  const school = await openAsLearner("integralSearch");
  const search = async (text: string) => {
    await fireEvent.changeText(screen.getByLabelText("搜索课程或实物商品"), text);
    await press("搜索");
  };
  // The ampersand has to reach the school as part of the name and not split the query in two.
  await search("会计 & 书");
  await search("会计");
  expect(has("初级会计实务·零基础精讲班")).toBe(true);
  await press("热门实物");
  expect(has("初级会计真题卷 近五年合集")).toBe(true);
  await press("优惠券");
  await search("文具");
  expect([has("文具券 满29减10"), has("满￥29可用")]).toEqual([true, true]);
  const asked = await school.requests("GET", "/api/integral/shop/index");
  // A tab asks when it is first opened, hence types 1, 2 and 3 for 会计 one by one. By the last
  // search all three lists exist, so 文具 is asked for in all of them at once.
  expect(asked.map(({ query }) => [query.type, query.name])).toEqual([
    ["1", "会计 & 书"],
    ["1", "会计"],
    ["2", "会计"],
    ["3", "会计"],
    ["1", "文具"],
    ["2", "文具"],
    ["3", "文具"],
  ]);
});

test("a parcel has come when the learner confirms it", async () => {
  const school = await openAsLearner("exchangeRecord");
  // Cancelling the question must send no PUT at all; only the second round, which confirms, may do
  // so.
  await press("确认收货", "取消");
  expect(await school.requests("PUT")).toEqual([]);
  await press("确认收货", "确定");
  expect((await school.requests("PUT")).map(({ path }) => path)).toEqual([
    "/api/app/orderShip/confirm/21",
  ]);
  expect(has("确认收货")).toBe(false);
});

// ship_status 3 doesn't settle the text alone: it reads 已完成 with order_status 2, 已发货 with
// order_status 1, and nothing if is_virtual is 1.
test.each([
  [{ order_status: 2, is_virtual: 2, ship_status: 3 }, "已完成"],
  [{ order_status: 1, is_virtual: 2, ship_status: 1 }, "待发货"],
  [{ order_status: 1, is_virtual: 2, ship_status: 3 }, "已发货"],
  [{ order_status: 1, is_virtual: 1, ship_status: 3 }, ""],
])("an exchange in the state %j reads %j", (state, name) => {
  expect(getStatusName(state)).toBe(name);
});

test("a record tells until when a thing can be used", () => {
  // Months count from 0, so 4 is May, and the division turns milliseconds into the seconds that
  // the school uses.
  const valid_end_time = new Date(2024, 4, 1).getTime() / 1000;
  const texts = [1, 2, 3, 0].map((valid_type) =>
    getOrderEndTime({ valid_type, valid_end_time, valid_time: 30 }),
  );
  expect(texts).toEqual([
    "长期有效",
    "2024/05/01到期 (截止日期：2024/05/01)",
    "2024/05/01到期 (按有效天数：30天)",
    "",
  ]);
});

test("the ledger shows incomes and expenses, and an exchange even if its new balance doesn't come", async () => {
  const school = await openAsLearner("integral");
  expect(has("+20积分")).toBe(true);
  await press("积分支出");
  expect([has("+20积分"), has("-1980积分")]).toEqual([false, true]);

  await act(async () => globalRouter.redirect("integralGoods", { id: 19001 }));
  await wait(1000);
  // Only the balance request fails; the order itself goes through, so the toast must still tell of
  // success.
  await school.answer({ path: "/api/app/user/integral", status: 502 });
  await press("立即兑换");
  expect(overlays.toast?.text).toBe("兑换成功");
  await act(async () => globalRouter.popToRoute("integral"));
  await wait(1000);
  // The ledger was left on the expenses, and its list has to include the new entry on return.
  expect(has("-490积分")).toBe(true);
});

test("the mall opens where it is asked to, and knows who has signed in", async () => {
  const { school } = openStores();
  // The key is the index of the tab, counted from 0, so "2" opens the coupons. Nobody has signed
  // in yet, hence no coupon reads 已兑换.
  await openScreen("integralMall", { key: "2" });
  expect([has("自领取之日起30天内有效"), has("指定班级"), has("已兑换")]).toEqual([
    true,
    true,
    false,
  ]);
  await act(() => signIn(school));
  // Signing in alone isn't enough for the open lists: the event tells the screens to ask again,
  // and then the balance and the learner's own standings appear.
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  expect([has(/1280/), has("已兑换")]).toEqual([true, true]);
});
