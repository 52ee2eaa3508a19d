import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { refreshOrders } from "../../../school/order/orderBeans";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, wait } from "../../../shell/testApp";

test("an order whose time to pay has run out is cancelled once, whatever the school answers", async () => {
  const { school } = openStores();
  await signIn(school);
  const order = { id: 1, order_status: 1, pay_status: 1, order_time_out: 62 };
  await school.answer({ path: "api/app/myOrder/detail", data: order });
  await school.answer({ path: "api/app/myOrder/cancel", code: 201, msg: "请稍后再试" });
  const late = { ...order, order_time_out: 0 };
  await school.answer({ path: "api/app/myOrder/detail", data: late, times: 9 });
  const sent = async (what: string) =>
    (await school.requests("POST", `/api/app/myOrder/${what}`)).length;

  await openScreen("orderDetail", { order_id: 1 });
  await wait(1000);
  expect(screen.getByText(/01分00秒/)).toBeTruthy();
  await wait(50_000);
  expect(await sent("cancel")).toBe(0);
  await wait(12_000);
  await wait(5000);
  expect([await sent("cancel"), await sent("detail")]).toEqual([1, 2]);
});

test("an order whose time to pay is just up when it opens is cancelled, too", async () => {
  const { school } = openStores();
  await signIn(school);
  const order = { id: 1, order_status: 1, pay_status: 1, order_time_out: 0 };
  await school.answer({ path: "api/app/myOrder/detail", data: order });
  await openScreen("orderDetail", { order_id: 1 });
  expect(await school.requests("POST", "/api/app/myOrder/cancel")).toHaveLength(1);
});

test("the deposit for an exam room has a line of its own, and isn't part of the price", async () => {
  const { school } = openStores();
  await signIn(school);
  const seat = { join_offline_test: 1, bet_price: 3000, order_price: 990 };
  await school.change({ orders: { 6: seat } });
  await openScreen("orderDetail", { order_id: 6 });
  expect(screen.getByText("线下考场押金：")).toBeVisible();
  expect(screen.getByText("30")).toBeVisible();

  await school.change({ orders: { 6: { bet_status: 2 } } });
  await act(async () => refreshOrders());
  expect(await screen.findByText("线下考场押金（已退款）：")).toBeVisible();
});

test.each([
  ["on the order itself", (seat: object) => seat],
  ["in a record of its own", (place: object) => ({ place })],
])("the seat in an exam room is shown where it comes %s", async (_, write) => {
  const { school } = openStores();
  await signIn(school);
  const seat = write({ place_name: "滨江考点", room_name: "A101", seat_x: 3, seat_y: 5 });
  const data = { id: 1, order_status: 2, pay_status: 2, join_offline_test: 1, ...seat };
  await school.answer({ path: "api/app/myOrder/detail", data });
  await openScreen("orderDetail", { order_id: 1 });
  expect(screen.getByText("3排5列")).toBeVisible();
  expect(screen.queryByText("地址：")).toBeNull();
});

test.each([
  ["an exam at a member's price names what that saved", 1, 1],
  ["an exam that was a gift names no member's price", 2, 0],
])("%s", async (_, order_type, lines) => {
  const { school } = openStores();
  await signIn(school);
  const items = [{ id: 1, shop_type: 24, shop_name: "模拟考试", paid_price: 990 }];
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
  await school.change({ orders: { 1: { pay_status: 2, order_status: 2 } } });
  await press("确定");
  expect(overlays.toast?.text).toBe("订单已支付或已关闭，无法取消");
  expect(screen.getByText("交易完成")).toBeVisible();
  expect(screen.queryByText("取消订单")).toBeNull();
});

test("an order that can't be loaded offers nothing but another try", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/myOrder/detail", status: 500 });
  await openScreen("orderDetail", { order_id: 3, order_type: 4 });
  expect(screen.getByText("重试")).toBeTruthy();
  expect(screen.queryByText("待签署合同")).toBeNull();
});

test.each([undefined, 2, 10])("an order opened as kind %s offers a refund", async (order_type) => {
  await openAsLearner("orderDetail", { order_id: 6, order_type });
  expect(screen.getByText("申请退款")).toBeVisible();
});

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
    await openScreen("orderDetail", { order_id: 1, order_type: 2 });
    await fireEvent.press(screen.getByText("待签署合同"));
    await wait(500);
    const [signing] = await school.requests("POST", "/api/app/contract-sign/sign");
    expect(signing?.body).toEqual({ order_id: 1, content_type: 2 });
  },
);
