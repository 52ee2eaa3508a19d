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
  expect(await orderFree({ shop_id: 103, shop_type: 1 })).toBeUndefined();
  expect(redirect).toHaveBeenCalledWith("pay", { order_id: 2, type: 0, expected: 0 });
});

test.each<[string, object, boolean, object?]>([
  ["a gift whose order repeats the price", { order_price: 9900, pay_status: 2 }, true],
  ["what is paid, by what the order alone tells", {}, true, { order_price: 9900, pay_status: 2 }],
  ["what costs nothing, by what the order alone tells", {}, true, { order_price: 0 }],
  ["what has a price, by what the order alone tells", {}, false, { order_price: 9900 }],
])("%s", async (_, placed, isGot, order = {}) => {
  const { school } = openStores();
  await signIn(school);
  jest.spyOn(globalRouter, "redirect").mockReturnValue();
  await school.answer({ path: "api/app/order/downOrder", data: { id: 5, ...placed } });
  await school.answer({ path: "api/app/myOrder/detail", data: { id: 5, pay_status: 1, ...order } });
  expect(Boolean(await orderFree({ shop_id: 134, shop_type: 1 }))).toBe(isGot);
});
