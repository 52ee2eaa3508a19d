/*
 * Plays the refund form in the running app, with a school whose replies each test can set. Most
 * tests are about what follows a press on the button: a late reply, a lost one, or a request that
 * never arrived. A reply has to be set before the press that calls for it, and the route shown
 * afterwards tells how the form understood the outcome. With acts set, the school carries the
 * request out even though its reply is an error.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";

test("a learner who goes back while a refund is being requested sees it on the order's page", async () => {
  const school = await openAsLearner("orderDetail", { order_id: 6, order_type: 2 });
  await press("申请退款");
  await fireEvent.press(screen.getByRole("checkbox"));
  // The reply takes 2000 ms, so the learner has left the form while the request is still open.
  await school.answer({ path: "api/app/myOrder/application/6", delay: 2000 });
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await act(async () => globalRouter.goBack());
  // Longer than the delay, so the reply arrives after the form is gone. It must not put the
  // success page over the order, whose own state has to show the refund.
  await wait(3000);
  expect(shown()).toBe("orderDetail");
  expect(screen.getByText("退款申请中")).toBeVisible();
});

// The order's page is opened directly, without the list of orders before it. The way back from the
// success page must still lead to that list, and from there to the tabs.
test("a learner who had opened the order by a link comes from its refund to the orders, and on to the tabs", async () => {
  await openAsLearner("orderDetail", { order_id: 6, order_type: 2 });
  await press("申请退款");
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await wait(1000);
  await press("返回");
  expect(shown()).toBe("orderList");
  await fireEvent.press(screen.getByLabelText("返回"));
  await wait(1000);
  expect(shown()).toBe("index");
});

// The empty row keeps the school's usual reply. The other lets the refund happen and loses the
// reply behind a 502.
test.each([
  ["answered", {}],
  ["lost on the way back", { acts: true, status: 502, text: "" }],
])("a form whose request is %s doesn't ask for the same money again", async (_, answer) => {
  const school = await openAsLearner("orderRefund", { order_id: 6, order_type: 2 });
  await school.answer({ path: "api/app/myOrder/application/6", ...answer });
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await wait(1000);
  // In the second row the reply is an error, so success can't be read from it and has to be found
  // out from the school.
  expect(shown()).toBe("orderRefundSuccess");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  // The form was still under the success page. Its item must now be unticked and locked, or the
  // same money could be asked for twice.
  expect(screen.getByRole("checkbox", { checked: false, disabled: true })).toBeVisible();
});

test("an earlier refund doesn't pass for a request that hasn't arrived", async () => {
  const school = await openAsLearner("orderRefund", { order_id: 6, order_type: 2 });
  // Seconds, not milliseconds: an hour before now, and so before the request made below.
  const earlier = { order_id: 6, created_at: Date.now() / 1000 - 3600 };
  await school.change({ refunds: { 3: earlier } });
  // Without acts the request isn't carried out, so the older refund is the one record the school
  // has. Taking it as proof would wrongly end on the success page.
  await school.answer({ path: "api/app/myOrder/application/6", status: 502, text: "" });
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await wait(1000);
  expect(shown()).toBe("orderRefund");
});

test("the discount of a joint enrolment has a line between the price and what was paid", async () => {
  // The stores are opened by hand here, so that the order's data can be set before the screen
  // loads it.
  const { school } = openStores();
  await signIn(school);
  // The sum adds up as 9900 - 1400 = 8500, and the discount of 1400 is shown as 14.
  const items = [
    { id: 1, shop_name: "写作课", price: 9900, discount_price: 1400, paid_price: 8500 },
  ];
  await school.answer({ path: "api/app/myOrder/detail", data: { id: 1, order_type: 7, items } });
  await openScreen("orderRefund", { order_id: 1, order_type: 2 });
  expect(screen.getByText("联报优惠：")).toBeVisible();
  expect(screen.getByText("14")).toBeVisible();
});

test("while it isn't known whether a request has arrived, the form stays and doesn't send it again", async () => {
  const school = await openAsLearner("orderRefund", { order_id: 6, order_type: 2 });
  const { orders } = await school.data();
  const lost = { status: 502, text: "" };
  await school.answer({ path: "api/app/myOrder/application/6", acts: true, ...lost });
  const records = `api/app/myOrder/refundDetail/${orders[6]?.order_number}`;
  // The records are what could tell whether the refund exists. With their reply lost too, the
  // outcome stays unknown.
  await school.answer({ path: records, ...lost });
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await wait(1000);
  expect([shown(), overlays.toast?.text]).toEqual([
    "orderRefund",
    "暂时没有收到回复，操作可能已经成功，请先查看结果再重试",
  ]);
  // Even a changed reason must not turn the second press into a new request.
  await fireEvent.changeText(screen.getByPlaceholderText(/原因/), "买错了");
  await fireEvent.press(screen.getByRole("button", { name: "申请退款" }));
  await wait(1000);
  expect(shown()).toBe("orderRefundSuccess");
  // The second press reached the success page, yet the school has had one request in all.
  expect(await school.requests("GET", "/api/app/myOrder/application/6")).toHaveLength(1);
});
