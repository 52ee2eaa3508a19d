/*
 * Drives the order page, and in places the order list, through the whole app against a school
 * whose answers the tests set. Some tests replace a single answer with `answer`, others alter a
 * stored order with `change` and let the page reload. They check what is on the screen and which
 * requests were sent, above all that the page acts on what the school says now and not on what it
 * loaded earlier. Countdowns are tested by letting time pass with `wait`.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { refreshOrders } from "../../../school/order/orderBeans";
import { openStores, signIn } from "../../../school/testStores";
import { comeBack, openAsLearner, openScreen, press, wait } from "../../../shell/testApp";

test("an order whose time to pay has run out is cancelled once, whatever the school answers", async () => {
  const { school } = openStores();
  await signIn(school);
  // `order_time_out` is the number of seconds left, not a point in time.
  const order = { id: 1, order_status: 1, pay_status: 1, order_time_out: 62 };
  await school.answer({ path: "api/app/myOrder/detail", data: order });
  // The cancelling is refused, so the order stays unpaid with no time left: just the case in which
  // a second attempt could follow.
  await school.answer({ path: "api/app/myOrder/cancel", code: 201, msg: "请稍后再试" });
  const late = { ...order, order_time_out: 0 };
  // More answers than the test expects to use, so that surplus requests would still be answered
  // and counted.
  await school.answer({ path: "api/app/myOrder/detail", data: late, times: 9 });
  const sent = async (what: string) =>
    (await school.requests("POST", `/api/app/myOrder/${what}`)).length;

  await openScreen("orderDetail", { order_id: 1 });
  await wait(1000);
  // At most 61 of the 62 seconds are left, and parts of a second are cut off.
  expect(screen.getByText(/01分00秒/)).toBeTruthy();
  // 51 seconds have passed, so 11 are left and nothing may be sent yet.
  await wait(50_000);
  expect(await sent("cancel")).toBe(0);
  // 63 seconds have passed: the deadline is over. The five seconds after it leave time for a
  // repeated request to show up.
  await wait(12_000);
  await wait(5000);
  // Once when it opens, then before and after the order is cancelled.
  expect([await sent("cancel"), await sent("detail")]).toEqual([1, 3]);
});

// Here no countdown runs on the page before the deadline. The school keeps returning the same
// unpaid order, and still only one request may go out.
test("an order whose time to pay is just up when it opens is cancelled, too", async () => {
  const { school } = openStores();
  await signIn(school);
  const order = { id: 1, order_status: 1, pay_status: 1, order_time_out: 0 };
  await school.answer({ path: "api/app/myOrder/detail", data: order, times: 9 });
  await openScreen("orderDetail", { order_id: 1 });
  expect(await school.requests("POST", "/api/app/myOrder/cancel")).toHaveLength(1);
});

const paid = () => ({ order_status: 2, pay_status: 2 });
/**
 * Without an argument `order_time_out` is undefined, which stands for an order that has no
 * deadline.
 */
const unpaid = (order_time_out?: number) => () => ({
  order_status: 1,
  pay_status: 1,
  order_time_out,
});
/**
 * `auto_confirm_at` is a point in time in seconds, unlike `order_time_out`. The inner function
 * reads the clock when the test calls it, not when the table is built.
 */
const sent = (seconds: number) => () => ({
  order_status: 1,
  pay_status: 2,
  ship_status: 3,
  logistics_info: [{ auto_confirm_at: Date.now() / 1000 + seconds }],
});

// The page first learns of a deadline 60 seconds away, if there is one. After 30 seconds the
// school changes its answer, and the deadline passes under the new one. Only an answer that still
// has the time run out may lead to a request.
test.each([
  ["an order that was paid elsewhere isn't cancelled", unpaid(60), paid, []],
  ["an order that has got more time isn't cancelled", unpaid(60), unpaid(900), []],
  ["an order that can't be asked for isn't cancelled", unpaid(60), undefined, []],
  ["an order without a deadline isn't cancelled", unpaid(), unpaid(), []],
  ["a parcel that has got more time isn't confirmed", sent(60), sent(900), []],
  ["a parcel whose time is up is confirmed", sent(60), sent(0), ["/api/app/orderShip/confirm/1"]],
])("%s", async (_, before, after, changes) => {
  const school = await openAsLearner("orderDetail", { order_id: 1 });
  const path = "api/app/myOrder/detail";
  await school.answer({ path, data: { id: 1, ...before() } });
  // The page was opened with another answer; this makes it load `before`.
  await act(async () => refreshOrders());
  await wait(30_000);
  // A row without `after` gets status 502: when the order can't be checked, nothing may be done to
  // it.
  await school.answer({
    path,
    times: 9,
    ...(after ? { data: { id: 1, ...after() } } : { status: 502 }),
  });
  // 30 and 35 seconds make 65, which is past the first deadline of 60 but far from the 900 of the
  // rows with more time.
  await wait(35_000);
  const asked = (await school.requests()).map(({ path }) => path);
  expect(asked.filter((path) => /cancel|confirm/.test(path))).toEqual(changes);
});

// The rating is sent under the id of the goods, and the page shows the new state without being
// opened again.
test("goods are rated from the page of their order", async () => {
  const school = await openAsLearner("orderDetail", { order_id: 4 });
  await press("去评价");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入评价内容"), "按键清楚");
  await press("发布");
  const [rating] = await school.requests("POST", "/api/app/goods/comment");
  expect(rating?.body).toMatchObject({ goods_id: "604", content: "按键清楚" });
  expect(screen.getByText("已评价")).toBeVisible();
});

// The first round changes nothing at the school, so the reload brings back the unsigned contract
// although the learner reported it done. In the second round the school agrees, and the contract
// can be read.
test("a contract reads as the school says, whatever the learner has said before", async () => {
  const school = await openAsLearner("orderDetail", { order_id: 13 });
  await press("待签署合同", "已完成", "已签署请点击刷新");
  expect(screen.getByText("待签署合同")).toBeVisible();
  await press("待签署合同", "已完成");
  await school.change({ orders: { 13: { sign_status: 1 } } });
  await press("已签署请点击刷新");
  expect(screen.getByText("查看合同")).toBeVisible();
});

// "已完成" is never pressed here. Closing the sheet alone must make the page ask again, which is what
// `onClosed` in `OrderButtonWrap` is for.
test.each(["orderList", "orderDetail"] as const)(
  "a signed contract reads so on %s, too, when its sheet is closed without a word",
  async (route) => {
    const school = await openAsLearner(route, { order_id: 13 });
    await press("待签署合同");
    await school.change({ orders: { 13: { sign_status: 1 } } });
    await fireEvent.press(screen.getByLabelText("关闭"));
    await wait(1000);
    expect(screen.queryByText("待签署合同")).toBeNull();
  },
);

// The list shows two unpaid orders and the page one. Closing order 1 takes away one button in both
// places: 2 becomes 1, and 1 becomes 0.
test.each([
  ["orderList", 2],
  ["orderDetail", 1],
] as const)(
  "%s offers no payment for an order that was closed meanwhile",
  async (page, offered) => {
    const school = await openAsLearner(page, { order_id: 1 });
    expect(screen.getAllByText("立即支付")).toHaveLength(offered);
    await comeBack(() => school.change({ orders: { 1: { order_status: 3 } } }));
    expect(screen.queryAllByText("立即支付")).toHaveLength(offered - 1);
  },
);

test("the deposit for an exam room has a line of its own, and isn't part of the price", async () => {
  const { school } = openStores();
  await signIn(school);
  // Amounts are in hundredths: a `bet_price` of 3000 is shown as 30.
  const seat = { join_offline_test: 1, bet_price: 3000, order_price: 990 };
  await school.change({ orders: { 6: seat } });
  await openScreen("orderDetail", { order_id: 6 });
  expect(screen.getByText("线下考场押金：")).toBeVisible();
  expect(screen.getByText("30")).toBeVisible();

  await school.change({ orders: { 6: { bet_status: 2 } } });
  await act(async () => refreshOrders());
  expect(await screen.findByText("线下考场押金（已退款）：")).toBeVisible();
});

// `write` puts the same seat either straight on the order or under `place`; both must read alike.
test.each([
  ["on the order itself", (seat: object) => seat],
  ["in a record of its own", (place: object) => ({ place })],
])("the seat in an exam room is shown where it comes %s", async (_, write) => {
  const { school } = openStores();
  await signIn(school);
  // `seat_x` is the row and `seat_y` the column. No address is given, so its label must be absent,
  // too.
  const seat = write({ place_name: "滨江考点", room_name: "A101", seat_x: 3, seat_y: 5 });
  const data = { id: 1, order_status: 2, pay_status: 2, join_offline_test: 1, ...seat };
  await school.answer({ path: "api/app/myOrder/detail", data });
  await openScreen("orderDetail", { order_id: 1 });
  expect(screen.getByText("3排5列")).toBeVisible();
  expect(screen.queryByText("地址：")).toBeNull();
});

// The saving is 1990 - 990 = 1000 hundredths, shown as "10". `lines` is how often both the label
// and that amount appear, so 0 means that neither does.
test.each([
  ["an exam at a member's price names what that saved", 24, 1, 1],
  ["an exam that was a gift names no member's price", 24, 2, 0],
  ["a higher membership names what was left of the lower one", 20, 1, 1],
])("%s", async (_, shop_type, order_type, lines) => {
  const { school } = openStores();
  await signIn(school);
  const items = [{ id: 1, shop_type, shop_name: "模拟考试", paid_price: 990 }];
  const order = { id: 1, order_type, order_status: 2, pay_status: 2, items };
  const data = { ...order, original_price: 1990, order_price: 990 };
  await school.answer({ path: "api/app/myOrder/detail", data });
  await openScreen("orderDetail", { order_id: 1 });
  expect(screen.getByText("合计：")).toBeVisible();
  expect(screen.queryAllByText("会员优惠：")).toHaveLength(lines);
  expect(screen.queryAllByText("10")).toHaveLength(lines);
});

test("an order that was paid elsewhere says so once it can't be cancelled", async () => {
  const school = await openAsLearner("orderDetail", { order_id: 1, order_type: 11 });
  await press("取消订单");
  // Changed between the button and the confirmation, so the page still offers to cancel an order
  // that is already paid.
  await school.change({ orders: { 1: { pay_status: 2, order_status: 2 } } });
  await press("确定");
  expect(overlays.toast?.text).toBe("订单已支付或已关闭，无法取消");
  expect(screen.getByText("交易完成")).toBeVisible();
  expect(screen.queryByText("取消订单")).toBeNull();
});

// The params name a kind, but without a loaded order no button may be derived from it.
test("an order that can't be loaded offers nothing but another try", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/myOrder/detail", status: 500 });
  await openScreen("orderDetail", { order_id: 3, order_type: 4 });
  expect(screen.getByText("重试")).toBeTruthy();
  expect(screen.queryByText("待签署合同")).toBeNull();
});

// 10 is a kind that `actionsOf` never refunds. The button must appear all the same, because the
// kind is taken from the loaded order.
test.each([undefined, 2, 10])("an order opened as kind %s offers a refund", async (order_type) => {
  await openAsLearner("orderDetail", { order_id: 6, order_type });
  expect(screen.getByText("申请退款")).toBeVisible();
});

// Neither kind 1 nor 5 says "class"; the `shop_type` of the first item does. The request must
// carry the `content_type` of a class in both cases.
test.each([
  ["by itself", 1],
  ["in a group", 5],
])(
  "a class bought %s asks for its contract, also when its order was opened as one of a course",
  async (_, kind) => {
    const { school } = openStores();
    await signIn(school);
    const order = {
      id: 1,
      order_status: 2,
      pay_status: 2,
      order_type: kind,
      items: [{ shop_type: 19 }],
      sign_status: 0,
    };
    await school.answer({ path: "api/app/myOrder/detail", data: order });
    // Opened as kind 2 on purpose, which must not reach the request.
    await openScreen("orderDetail", { order_id: 1, order_type: 2 });
    await fireEvent.press(screen.getByText("待签署合同"));
    await wait(500);
    const [signing] = await school.requests("POST", "/api/app/contract-sign/sign");
    expect(signing?.body).toEqual({ order_id: 1, content_type: 2 });
  },
);
