/*
 * Plays payments through WeChat against a school in memory, from a placed order over the payment
 * page and the waiting page to where the learner ends up. Two sides are set apart from each other:
 * the host's answer to "WeChat.pay" is what the app hears, while payAtWeChat is how the school
 * gets the money. The tests let the two disagree, come late or stay silent, and then count the
 * calls of WeChat and the questions asked. The waits are fitted to the waiting page, which polls
 * once a second and asks for the order itself at the 30th poll.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import type { Id } from "../../../core/beans";
import { overlays } from "../../../core/dialogs/overlays";
import { NativeAction } from "../../../core/host/NativeAction";
import { globalRouter } from "../../../core/router/RouterManager";
import { PayApi } from "../../../school/pay/PayApi";
import { PlacedOrderBean } from "../../../school/pay/payBeans";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, setAppState, shown, wait } from "../../../shell/testApp";

/**
 * The extra fields go both into the item and into the order around it, so one argument serves
 * groups as well as memberships. The result is 0 if the reply isn't a placed order.
 */
async function placeOrder(shop_id: number, shop_type: number, more = {}): Promise<Id> {
  const shop_infos = JSON.stringify([{ shop_id, shop_type, product_number: 1, ...more }]);
  const placed = await PayApi.submitOrder({ order_type: 1, shop_infos, address_id: 0, ...more });
  return placed instanceof PlacedOrderBean ? placed.id : 0;
}

/** Pays the last payment in WeChat, which tells the school. */
async function payAtWeChat(school: SchoolInMemory) {
  // Takes the last payment the school has on record, so the app must have begun one before. If two
  // were begun, only the second gets paid.
  const [payment] = Object.values((await school.data()).payments).slice(-1);
  await school.fetch(`/api/pay/page/${payment?.payment_number}`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ state: "paid" }),
  });
  // What WeChat tells the app after a success. The school has its money by then, whatever a caller
  // makes of this value.
  return { errCode: 0 };
}

test("a learner who has cancelled a payment can pay again, and goes on once the school has confirmed it", async () => {
  const { host, school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  await openScreen("pay", { order_id, type: 2, shop_id: 107 });
  // No way to pay has been chosen yet, so this press brings only the hint.
  await fireEvent.press(screen.getByText("提交订单"));
  expect(overlays.toast?.text).toBe("请选择支付方式");

  // WeChat's code for a payment that the user cancelled.
  host.answers["WeChat.pay"] = () => Promise.reject({ code: -2 });
  await fireEvent.press(screen.getByText("微信支付"));
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(1600);
  expect([shown(), overlays.toast?.text]).toEqual(["pay", "支付取消"]);

  host.answers["WeChat.pay"] = () => payAtWeChat(school);
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(100);
  expect(shown()).toBe("payMiddle");
  // The polls after about 1 and 2 seconds are refused, so the page still waits at 2.5 seconds; the
  // third poll leads on within the second after that.
  await school.answer({ path: "api/pay/sync/notify", code: 203, times: 2 });
  await wait(2500);
  expect(shown()).toBe("payMiddle");
  await wait(1000);
  expect(shown()).toBe("study");
  // One request for the cancelled payment and one for the repeated one.
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(2);
});

test("a learner who leaves the page while paying in WeChat sees the result, and then their page again", async () => {
  const { host, school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  let finish = () => {};
  // WeChat's answer is held back until finish is called, which gives the learner time to move to
  // another page.
  host.answers["WeChat.pay"] = async () => {
    await new Promise<void>((resolve) => {
      finish = resolve;
    });
    return payAtWeChat(school);
  };
  await openScreen("pay", { order_id });
  await press("微信支付", "提交订单");
  await act(async () => globalRouter.goBack());
  await act(async () => globalRouter.redirect("addressList"));
  // The payment page is gone by now. The waiting page must open above the list of addresses rather
  // than replace it, or going back wouldn't return there.
  finish();
  await wait(500);
  expect(shown()).toBe("payMiddle");
  await act(async () => globalRouter.goBack());
  await wait(500);
  expect(shown()).toBe("addressList");
});

test("a learner who leaves WeChat without its own button still sees that they have paid", async () => {
  const { host, school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  // Never settles: the app gets no word from WeChat and has only the change of the app's state to
  // go by.
  host.answers["WeChat.pay"] = () => new Promise(() => {});
  await openScreen("pay", { order_id, type: 2 });
  await press("微信支付", "提交订单");
  // A first return without having paid: five seconds later the page must still be there.
  await setAppState("background");
  await setAppState("active");
  await wait(5000);
  expect(shown()).toBe("pay");

  await setAppState("background");
  await payAtWeChat(school);
  // The school learns of the payment a moment later.
  await school.answer({ path: "api/pay/sync/notify", code: 203, times: 2 });
  await setAppState("active");
  // The two refusals keep the page in place at 1.5 seconds. By 4 seconds the school has been asked
  // again and has confirmed the payment.
  await wait(1500);
  expect(shown()).toBe("pay");
  await wait(2500);
  expect(shown()).toBe("study");
});

test("after a payment for a group the list of orders doesn't offer to pay again", async () => {
  const { host, school } = openStores();
  await signIn(school);
  await school.change({ orders: null });
  await placeOrder(108, 1, { spell_id: 16002, group_id: 3 });
  host.answers["WeChat.pay"] = () => payAtWeChat(school);
  await openScreen("orderList", { from: "group" });
  // The texts are pressed in turn, from the list over the payment page to the page that follows
  // the payment.
  await press("立即支付", "微信支付", "提交订单", "前往学习");
  // This list was opened before the payment, so it has to load its orders anew to show the group
  // instead of the button to pay.
  await act(() => globalRouter.popToRoute("orderList"));
  await wait(1000);
  expect(screen.queryAllByText("拼团详情")).not.toHaveLength(0);
  expect(screen.queryByText("立即支付")).toBeNull();
});

test("while WeChat hasn't told how a payment ended, no second one begins unawares", async () => {
  const { host, school } = openStores();
  await signIn(school);
  // Collects the reject function of each call, so that the first payment can be ended while the
  // second is still open.
  const cancel: ((reason: object) => void)[] = [];
  host.answers["WeChat.pay"] = () => new Promise((_, reject) => cancel.push(reject));
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  await press("微信支付", "提交订单", "微信支付");
  await wait(2000);
  // An iPhone asks first whether WeChat may open.
  await setAppState("inactive");
  await setAppState("active");
  await wait(5000);
  // Becoming inactive and active again doesn't count as a visit to WeChat, so this press must not
  // open it a second time.
  await press("提交订单");
  expect(host.callsOf("WeChat.pay")).toHaveLength(1);

  // Now the app was really in the background and the payment may have been made. The next press
  // therefore asks first, and only the learner's choice to go on opens WeChat again.
  await setAppState("background");
  await setAppState("active");
  await wait(5000);
  await press("提交订单", "继续支付");
  expect(host.callsOf("WeChat.pay")).toHaveLength(2);
  // That tells nothing of the second one.
  cancel[0]?.({ code: -2 });

  // The school learns of the payment long after the learner's return.
  await setAppState("background");
  await setAppState("active");
  await wait(5000);
  // Pays the second payment, being the last. The press after it must find that out and lead on,
  // leaving the number of calls at 2.
  await payAtWeChat(school);
  await press("提交订单");
  expect([shown(), host.callsOf("WeChat.pay").length]).toEqual(["study", 2]);
});

test("a payment that couldn't be opened isn't called one that may have gone through", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  // The request that begins a payment fails, so there is nothing that WeChat could have finished.
  // The learner gets the network message and stays.
  await school.answer({ path: "api/app/pay", status: 502, text: "" });
  await press("微信支付", "提交订单");
  expect([shown(), overlays.toast?.text]).toEqual(["pay", "请检查网络设置，或稍微再试"]);
});

test("a price that has risen since the checkout is pointed out before the payment", async () => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  // The checkout showed 44900 and the page reports 50 more, which makes a price of 49900 in
  // hundredths.
  await openScreen("pay", { order_id, expected: 44900 });
  expect(screen.getByText("价格有变动，比您确认订单时多")).toBeVisible();
  expect(screen.getByText("50")).toBeVisible();
});

test("where a school has only Alipay, the page inside WeChat says how to pay", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.change({ available: { payConfig: { wxPay: { is_available: 0 } } } });
  const inWeChat = jest.spyOn(NativeAction, "isWeiXin").mockReturnValue(true);
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  // Lifted before the checks, so that a failing one can't leave the mock behind for the tests that
  // follow.
  inWeChat.mockRestore();
  expect(screen.getByText(/^微信里不能用支付宝/)).toBeVisible();
  expect(screen.queryByText("提交订单")).toBeNull();
});

test("an order that was paid elsewhere can't be paid again", async () => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  // Sets the order to paid directly in the school, without any payment begun in this app.
  await school.change({ orders: { [order_id]: { pay_status: 2 } } });
  await openScreen("pay", { order_id });
  expect(screen.getByText("订单已支付")).toBeVisible();
  expect(screen.queryByText("微信支付")).toBeNull();
  await fireEvent.press(screen.getByText("查看订单"));
  expect(shown()).toBe("orderDetail");
});

// In both cases the school gets the money; they differ in what the app hears. The list must ask
// the school again even after a cancellation, since WeChat's word alone would leave the button to
// pay in place.
test.each([
  { what: "by a learner who doesn't wait", ends: ["已完成支付"], at: "orderDetail" },
  { what: "which WeChat calls cancelled", isCancelled: true, ends: [], at: "pay" },
])("after a payment $what the list no longer asks for it", async (payment) => {
  const { host, school } = openStores();
  await signIn(school);
  await school.change({ orders: null });
  await placeOrder(108, 1);
  host.answers["WeChat.pay"] = async () => {
    const result = await payAtWeChat(school);
    return payment.isCancelled ? Promise.reject({ code: -2 }) : result;
  };
  await openScreen("orderList");
  await press("立即支付", "微信支付");
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(100);
  // Presses nothing in the cancelled case, whose list of texts is empty.
  await press(...payment.ends);
  await wait(2000);
  expect(shown()).toBe(payment.at);

  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(shown()).toBe("orderList");
  expect(screen.queryByText("立即支付")).toBeNull();
});

// The field paid completes the test's name, choice is the button pressed in the question, calls
// counts how often WeChat was opened in all, and at is the last page. An empty choice means that
// no question may appear.
test.each([
  { paid: "and the school still waits for the money", choice: "再等等", calls: 1, at: "payMiddle" },
  { paid: "and hasn't paid", choice: "继续支付", calls: 2, at: "payMiddle" },
  { paid: "and the school has heard of it since", choice: "", calls: 1, at: "study" },
  {
    paid: "and the school is silent",
    choice: "继续支付",
    calls: 2,
    at: "payMiddle",
    isSilent: true,
  },
])("a learner who leaves an unconfirmed payment $paid pays once", async (payment) => {
  const { choice, calls, at, isSilent } = payment;
  const { host, school } = openStores();
  await signIn(school);
  // WeChat reports a success of which the school hears nothing, so the payment stays unconfirmed
  // until a test calls payAtWeChat.
  host.answers["WeChat.pay"] = async () => ({ errCode: 0 });
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  await press("微信支付", "提交订单", "其他方式支付");
  await wait(1600);
  await press("微信支付");
  // The school hears of the first payment just before the second press, which must then lead on
  // without a question.
  if (!choice) await payAtWeChat(school);
  // With no usable reply the app can't rule out the earlier payment, so it has to ask just as
  // after a refusal.
  if (isSilent) await school.answer({ path: "api/pay/sync/notify", status: 502, text: "" });
  await press("提交订单");
  expect(overlays.alerts).toHaveLength(choice ? 1 : 0);
  if (choice) await press(choice);
  expect([shown(), host.callsOf("WeChat.pay").length]).toEqual([at, calls]);
});

test("who wanted to pay anew doesn't pay twice once the school has heard of the earlier payment", async () => {
  const { host, school } = openStores();
  await signIn(school);
  host.answers["WeChat.pay"] = async () => ({ errCode: 0 });
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  await press("微信支付", "提交订单", "其他方式支付");
  await wait(1600);
  await press("微信支付", "提交订单");
  // Set while the question is open, so that it meets the new payment. As that one can't begin, the
  // earlier one has to stay remembered although the learner chose to pay anew: it is the one paid
  // below, and the last press must find it.
  await school.answer({ path: "api/app/pay", status: 502, text: "" });
  await press("继续支付");
  await payAtWeChat(school);
  await wait(1600);
  await press("提交订单");
  expect([shown(), host.callsOf("WeChat.pay").length]).toEqual(["study", 1]);
});

test("whoever leaves while the school looks for an earlier payment isn't asked about it elsewhere", async () => {
  const { host, school } = openStores();
  await signIn(school);
  host.answers["WeChat.pay"] = async () => ({ errCode: 0 });
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  await press("微信支付", "提交订单", "其他方式支付");
  await wait(1600);
  // The reply takes 3 seconds. The learner goes back before it arrives, and the wait of 4 seconds
  // outlasts it, so a late question would show up in the alerts.
  await school.answer({ path: "api/pay/sync/notify", code: 203, delay: 3000 });
  await press("微信支付", "提交订单");
  await act(async () => globalRouter.goBack());
  await wait(4000);
  expect(overlays.alerts).toEqual([]);
});

test("an unconfirmed payment doesn't hold back that of another order", async () => {
  const { host, school } = openStores();
  await signIn(school);
  host.answers["WeChat.pay"] = async () => ({ errCode: 0 });
  await openScreen("pay", { order_id: await placeOrder(107, 2) });
  await press("微信支付", "提交订单");
  // The first order's payment is still unconfirmed here. What the device remembers is kept by
  // order number, so this order starts with nothing to ask about.
  const order_id = await placeOrder(114, 1);
  await act(async () => globalRouter.replace("pay", { order_id }));
  await wait(1600);
  await press("微信支付", "提交订单");
  expect(overlays.alerts).toEqual([]);
  expect(host.callsOf("WeChat.pay")).toHaveLength(2);
});

// Each case reopens the waiting page with changed parameters. Without a number it sends no polls
// at all; with another number, even a confirmation says nothing about the payment that was begun
// here. The device must go on remembering that one in all four cases.
test.each([
  ["that it isn't paid", {}, 203],
  ["nothing, since its page has lost the payment's number", { payment_number: undefined }, 203],
  ["that another payment hasn't come", { payment_number: "another" }, 203],
  ["that another payment has come", { payment_number: "another" }, 200],
])("an order isn't paid twice unasked after the school has said %s", async (_, link, code) => {
  const { host, school } = openStores();
  await signIn(school);
  host.answers["WeChat.pay"] = async () => ({ errCode: 0 });
  const order_id = await placeOrder(107, 2);
  await openScreen("pay", { order_id });
  await press("微信支付", "提交订单");
  // Read while the waiting page is still the current one, since its parameters hold the number of
  // the payment.
  const params = { ...globalRouter.getCurrentRoute()?.params, ...link };
  await school.answer({ path: "api/pay/sync/notify", code, data: { shop_type: 2 } });
  await act(async () => globalRouter.replace("payMiddle", params as never));
  // Outlasts the 30 polls after which a page that is still waiting asks for the order itself.
  await wait(31_000);
  await act(async () => globalRouter.replace("pay", { order_id }));
  await wait(1600);
  await press("微信支付", "提交订单");
  expect(overlays.alerts).toHaveLength(1);
  expect(host.callsOf("WeChat.pay")).toHaveLength(1);
});

test("a membership counts as bought once the school has the money, not when the learner says so", async () => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(1, 20, { type: 3, type_open_number: 1 });
  // No payment number is given, so the page doesn't poll and only the button can lead on.
  await openScreen("payMiddle", { order_id });
  await press("已完成支付");
  expect(shown()).toBe("orderDetail");

  await school.change({ orders: { [order_id]: { pay_status: 2 } } });
  // A new waiting page is needed, because the first one ended when it opened the order.
  await act(async () => globalRouter.replace("payMiddle", { order_id } as never));
  // Drops the earlier requests, so that the one counted below belongs to the order once it was
  // paid.
  await school.forgetRequests();
  await press("已完成支付");
  expect(shown()).toBe("openSuccess");
  expect(await school.requests("GET", `/api/app/orderCoupon/${order_id}`)).toHaveLength(1);
});

test.each([
  { pay_status: 1, at: "payMiddle", later: "study" },
  { pay_status: 2, at: "orderDetail", later: "orderDetail" },
])("after half a minute the order tells how the payment ended: %j", async (end) => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  // Polls 1 to 33 are refused and the 34th is confirmed, which leaves time for the page to ask for
  // the order at the 30th.
  await school.answer({ path: "api/pay/sync/notify", code: 203, times: 33 });
  await school.answer({ path: "api/pay/sync/notify", data: { shop_type: 2 } });
  await openScreen("payMiddle", { order_id, pay_type: "wx", payment_number: "1" });
  await wait(20_000);
  await school.change({ orders: { [order_id]: { pay_status: end.pay_status, order_status: 2 } } });
  expect(screen.getByLabelText("正在确认支付结果")).toBeVisible();
  // 20 + 11 = 31 seconds, just past the 30th poll. A paid order is opened at once; an unpaid one
  // brings the notice, and the polling goes on.
  await wait(11_000);
  expect(shown()).toBe(end.at);
  expect(screen.queryAllByText(/^还没有收到您的付款/)).toHaveLength(end.pay_status === 1 ? 1 : 0);
  // The money may still arrive.
  await wait(4000);
  // At 35 seconds the 34th poll has confirmed the unpaid case. In the other the polling stopped
  // when the order opened, so its page stays.
  expect(shown()).toBe(end.later);
});

test("an exam opens once it is paid, also where the school doesn't repeat which one it was", async () => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(902, 24);
  // The reply gives the type but no shop_id. The waiting page then loads the order and takes the
  // 902 from its first item.
  await school.answer({ path: "api/pay/sync/notify", data: { shop_type: 24 } });
  await openScreen("payMiddle", { order_id, pay_type: "wx", payment_number: "1" });
  await wait(1000);
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseExamDetail",
    params: { id: 902 },
  });
});

test("a paid course can be studied though the school doesn't show its order now", async () => {
  const { school } = openStores();
  await signIn(school);
  const order_id = await placeOrder(107, 2);
  await school.answer({ path: "api/pay/sync/notify", data: { shop_type: 2 } });
  // The order can't be loaded, but for this type the confirmation alone is enough to lead on.
  await school.answer({ path: "api/app/myOrder/detail", status: 502, text: "" });
  await openScreen("payMiddle", { order_id, pay_type: "wx", payment_number: "1" });
  await wait(1000);
  expect(shown()).toBe("study");
});

test("an order that is opened from its payment offers the same as from the list of orders", async () => {
  const { school } = openStores();
  await signIn(school);
  const paid = { id: 1, order_status: 2, pay_status: 2, order_price: 7900, ship_status: 2 };
  const membership = { ...paid, is_overtime: 2, is_can_refund: 1, items: [{ shop_type: 20 }] };
  // Answers twice: once for the payment page and once for the page of the order opened from it.
  await school.answer({ path: "api/app/myOrder/detail", data: membership, times: 2 });
  await openScreen("pay", { order_id: 1 });
  await fireEvent.press(screen.getByText("查看订单"));
  await wait(500);
  expect(screen.getByText("联系客服")).toBeVisible();
  expect(screen.queryByText("申请退款")).toBeNull();
});
