/*
 * Follows an e-book from its sale to its reader, and checks who may buy it and when coupons are
 * offered. The tests change the school's data and then look at the page or at the route that was
 * opened.
 */
import { act, screen } from "@testing-library/react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores } from "../../../school/testStores";
import { openAsLearner, opened, openScreen, press, shown, wait } from "../../../shell/testApp";

test("an e-book is sold once, and read from then on", async () => {
  const school = await openAsLearner("eBooksDetail", { id: 702 });
  await press("立即购买");
  expect(opened()).toEqual(["payConfirm", { id: 702, type: 22, isEntityGoods: true }]);

  // The purchase is written straight into the school, without paying. The page must notice it on
  // return, or it would sell the e-book again.
  const bought = { id: 900, learner_id: 1, kind: "ebook", item_id: 702, order_id: 0 };
  await school.change({ purchases: { 900: bought } });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("立即阅读");
  // `[^/]` before the path rules out a doubled slash where the host and the path meet.
  const uri = expect.stringMatching(/^http.*[^/]\/book\/read-book\?book_id=702$/);
  expect(opened()).toEqual(["webView", { uri, title: "" }]);
});

test("a visitor signs in first", async () => {
  openStores();
  await openScreen("eBooksDetail", { id: 702 });
  await press("立即购买");
  expect(shown()).toBe("login");
});

test.each([
  [1, true],
  [2, false],
])("of the sale type %d, coupons are offered: %j", async (sale_type, isOffered) => {
  const { school } = openStores();
  await school.change({ ebooks: { 702: { sale_type } } });
  await openScreen("eBooksDetail", { id: 702 });
  expect(screen.queryByText("优惠") !== null).toBe(isOffered);
});
