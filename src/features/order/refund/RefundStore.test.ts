/*
 * Checks the sums and the request of RefundStore without any screen. The helper open fakes the
 * order's details and loads a store for one route; tests then tick items, set counts and compare
 * the price with what is sent. The API's applyRefund is made to fail, as the tests need its
 * arguments and not its success.
 */
import { plainToClass } from "../../../core/beans";
import { overlays } from "../../../core/dialogs/overlays";
import { OrderApi } from "../../../school/order/OrderApi";
import { OrderDetailBean } from "../../../school/order/orderBeans";
import { openStores } from "../../../school/testStores";
import { RefundStore } from "./RefundStore";
import { type RefundRoute, refundKinds } from "./refundKinds";

/**
 * Five lessons at 100 each, for which 450 was paid: all five are worth 450 and not 500, but four
 * are worth 4 x 100 = 400.
 */
const LESSONS = { product_number: 5, can_refund_num: 5, paid_price: 450, fact_price: 100 };
const TWO = [
  { id: 1, paid_price: 500, product_number: 2, can_refund: 1 },
  { id: 2, paid_price: 300, product_number: 1, can_refund: 1 },
];

// The void drops what openStores returns, since Jest accepts nothing but undefined or a promise
// from a hook.
beforeEach(() => void openStores());

async function open(route: RefundRoute, items: object[], ship_price = 0) {
  const order = plainToClass(OrderDetailBean, { id: 7, items, ship_price });
  jest.spyOn(OrderApi, "getDetail").mockResolvedValue(order);
  const store = new RefundStore(refundKinds[route], { order_id: "7" });
  // The order exists in the store after loading, so items can't be ticked before this.
  await store.load();
  return store;
}

/**
 * The rejection is handled within submit, so awaiting it doesn't fail the test.
 */
const applied = () => jest.spyOn(OrderApi, "applyRefund").mockRejectedValue("refused");

// The items add up to 500 + 300 = 800. Shipping of 80 joins once for orderRefund and not at all
// for a course package.
test.each<[RefundRoute, number, number]>([
  ["orderRefund", 80, 880],
  ["orderRefund", 0, 800],
  ["orderCoursePackageRefund", 80, 800],
])("%s with shipping of %i gives back %i", async (route, shipping, sum) => {
  const store = await open(route, TWO, shipping);
  expect(store.price).toBe(0);
  // Ticked from last to first, which is why item 2 leads in the request. The copy keeps reverse
  // from turning the order's own list round.
  for (const item of [...store.order.items].reverse()) store.check(item, true);
  expect(store.price).toBe(sum);

  const apply = applied();
  await store.submit();
  // An ordinary refund sends the number bought, 2 and 1; a course package sends 1 for each item.
  const [first, second] = route === "orderRefund" ? [2, 1] : [1, 1];
  // The items travel as JSON text, so the order of keys and items matters in this comparison.
  const items = `[{"order_item_id":2,"refund_num":${second}},{"order_item_id":1,"refund_num":${first}}]`;
  expect(apply).toHaveBeenLastCalledWith(7, { items, reason: "" });
});

// Counts are held between 0 and the 5 bought: -1 reads as 0, and 007 as 5. In the row with
// can_refund_num 3, five lessons are priced at 5 x 100 = 500.
test.each<[string, string, number, object?]>([
  ["5", "5", 450],
  ["4", "4", 400],
  ["25", "5", 450],
  ["5", "5", 500, { can_refund_num: 3 }],
  ["-1", "0", 0],
  ["007", "5", 450],
  ["2.", "2", 200],
  ["x", "", 0],
])("%s lessons read as %s and are worth %i", async (typed, shown, worth, changes = {}) => {
  const store = await open("orderPeriodPackageRefund", [{ id: 1, ...LESSONS, ...changes }]);
  const [item] = store.order.items;
  if (!item) throw new Error("no item");
  store.check(item, true);
  store.setCount(item, typed);
  expect([store.countOf(item), store.price]).toEqual([shown, worth]);
});

test("a number of lessons is gone once its item is unticked, and is sent as it was typed", async () => {
  const store = await open("orderPeriodPackageRefund", [{ id: 1, ...LESSONS }]);
  const apply = applied();
  const [item] = store.order.items;
  if (!item) throw new Error("no item");
  await store.submit();
  expect(overlays.toast?.text).toBe("请至少选择一门课程");
  store.check(item, true);
  store.setCount(item, "3");
  store.check(item, false);
  // Ticking again doesn't bring the 3 back, so submit asks for a number.
  store.check(item, true);
  await store.submit();
  expect(overlays.toast?.text).toBe("请输入退款课时");
  store.setCount(item, "3");
  await store.submit();
  // The count goes out as the string "3", whereas the other kinds send numbers.
  const items = '[{"order_item_id":1,"refund_num":"3"}]';
  expect(apply).toHaveBeenLastCalledWith(7, { items, reason: "" });
  // A refused request leaves the count in place for another try.
  expect(store.countOf(item)).toBe("3");
});

// Both stores load items with the same ids, so ticks kept outside the store would turn up in the
// second one.
test("what was ticked on a page that was left isn't given back with the next", async () => {
  const left = await open("orderRefund", TWO);
  for (const item of left.order.items) left.check(item, true);
  const store = await open("orderRefund", TWO);
  expect(store.checkedItems).toEqual([]);
});
