/*
 * Runs `orderFree` against a school in memory, with the router's `redirect` mocked, to check when
 * a thing counts as got, when it leads to the payment page and when the call throws. In the table,
 * `orderFreeCourse` sets one answer for placing the order and one for reading it back, and the two
 * together decide the result.
 */
import { NoAnswer } from "../../core/http/NoAnswer";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../testStores";
import { orderFree } from "./orderFree";

test("what has a price by now isn't taken for a gift", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.change({ orders: null });
  const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
  expect(await orderFree({ shop_id: 134, shop_type: 1 })).toMatchObject({ id: 1 });
  expect(redirect).not.toHaveBeenCalled();

  // The membership that covered the course has ended.
  await school.change({ memberships: null });
  // The first order took id 1, so this one is 2, and the redirect has to name it for the learner
  // to pay the right order.
  expect(await orderFree({ shop_id: 103, shop_type: 1 })).toBeUndefined();
  expect(redirect).toHaveBeenCalledWith("pay", { order_id: 2, type: 0, expected: 0 });
});

/** A free course is ordered. Gives whether the learner has got it. */
async function orderFreeCourse(placed: object, order: object): Promise<boolean> {
  const { school } = openStores();
  await signIn(school);
  jest.spyOn(globalRouter, "redirect").mockReturnValue();
  await school.answer({ path: "api/app/order/downOrder", data: placed });
  await school.answer({ path: "api/app/myOrder/detail", ...order });
  return Boolean(await orderFree({ shop_id: 134, shop_type: 1 }));
}

/**
 * As the answer for the order's detail it makes `getOrderInfo` fail, so `isToPay` falls back on
 * the price that came with the placed order.
 */
const LOST = { status: 502, text: "" };
const unpaid = (order_price: number) => ({ data: { id: 5, pay_status: 1, order_price } });

// In the first row `pay_status` 2 sets `is_zero_buy`, so the repeated 9900 is never weighed. In
// the last one there is no id to ask with, so the detail's 9900 goes unread and the thing counts
// as got.
test.each<[string, object, boolean, object]>([
  ["a gift whose order repeats the price", { id: 5, order_price: 9900, pay_status: 2 }, true, LOST],
  ["what is paid", { id: 5 }, true, { data: { id: 5, order_price: 9900, pay_status: 2 } }],
  ["what costs nothing", { id: 5 }, true, unpaid(0)],
  ["what has a price", { id: 5 }, false, unpaid(9900)],
  ["what has a price, where the order can't be read", { id: 5, order_price: 9900 }, false, LOST],
  ["what costs nothing, where the order can't be read", { id: 5, order_price: 0 }, true, LOST],
  ["what the page calls free, where nobody tells a price", { id: 5 }, true, LOST],
  ["an order that the school neither names nor lists", {}, true, unpaid(9900)],
])("%s", async (_, placed, isGot, order) => {
  expect(await orderFreeCourse(placed, order)).toBe(isGot);
});

// A price without an id can't be sent to the payment page. `isToPay` throws `UnansweredChange`
// then, which has to pass as a `NoAnswer`, and `orderFree` rethrows it after its refresh.
test("what has a price isn't told as free, though nobody tells which order it is", async () => {
  await expect(orderFreeCourse({ order_price: 9900 }, LOST)).rejects.toThrow(NoAnswer);
});

test("an order that the school doesn't name is found among the learner's", async () => {
  const { school } = openStores();
  await signIn(school);
  const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
  await school.change({ orders: null, memberships: null });
  // The school places the order but answers with an empty record, so the id 1 in the redirect can
  // only come from the learner's list.
  await school.answer({ path: "api/app/order/downOrder", acts: true, data: {} });
  expect(await orderFree({ shop_id: 103, shop_type: 1 })).toBeUndefined();
  expect(redirect).toHaveBeenCalledWith("pay", { order_id: 1, type: 0, expected: 0 });
});
