/*
 * Plays payments in coins against a school in memory, from a placed order to the page the learner
 * ends on. The tests vary the balance, the order's group and the school's answer to the payment,
 * then check the page shown, the coins left and the number of payment requests. Amounts are in
 * hundredths, so 6899 coins appear as 68.99.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { PayApi } from "../../../school/pay/PayApi";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, shown, wait } from "../../../shell/testApp";

/** A group of another learner, for course 108. */
const OPEN_GROUP = {
  ...{ id: 77, offer_id: 2, created_at: 0, end_time: 9e9, status: 2 },
  members: [{ learner_id: 6, order_id: 0, join_at: 0 }],
};

/** Opens a payment while the app is in review, when prices are in coins. */
async function openInReview(coins: number, shop_id = 117, group = {}, answer = {}) {
  const { host, school } = openStores({ "AppActionModule.appCompareStatus": "0" });
  await signIn(school);
  // The orders are emptied first because the screen below is opened for order 1, which has to be
  // the one placed here.
  await school.change({
    learners: { 1: { coins } },
    orders: null,
    groups: { 77: OPEN_GROUP },
  });
  const shop_infos = JSON.stringify([{ shop_id, shop_type: 1, product_number: 1 }]);
  await PayApi.submitOrder({ order_type: 1, shop_infos, address_id: 0, ...group });
  await openScreen("pay", { order_id: 1, type: 0 });
  // Longer than a double press, whose second half mustn't pay.
  await wait(1600);
  await school.answer({ path: "api/app/pay", ...answer });
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(600);
  return { host, school };
}

test("coins that are enough pay at once", async () => {
  // Exactly the price of the item, so that nothing remains afterwards.
  const { school } = await openInReview(6900);
  expect(shown()).toBe("study");
  expect((await school.data()).learners[1]?.coins).toBe(0);
});

test("a payment with coins that gets no answer leads on if the coins were taken", async () => {
  // The school takes the coins but replies with an empty 502, so the app can't tell from the reply
  // whether it has paid.
  const { school } = await openInReview(6900, 117, {}, { acts: true, status: 502, text: "" });
  expect(shown()).toBe("study");
  // A single request shows that the app found out without paying a second time.
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(1);
});

test("with too few coins the learner can buy some first, and then pays", async () => {
  // One coin below the price of 6900, the smallest shortage there is.
  const { host, school } = await openInReview(6899);
  const [question] = overlays.alerts;
  expect([question?.title, question?.message]).toEqual(["确定", "学币不足,立即充值"]);
  expect(host.callsOf("AppActionModule.hideLoadingDialog")).not.toHaveLength(0);
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(0);
  // The question's title and its button carry the same text; the last match is the button.
  await fireEvent.press(screen.getAllByText("确定").at(-1) as never);
  await wait(1000);
  expect(shown()).toBe("mygold");
  expect(screen.getByText("68.99")).toBeVisible();

  await school.change({ learners: { 1: { coins: 12800 } } });
  // The new balance is already in the school, but the page learns of it through this event.
  await act(async () => host.emit("goldStatusChange"));
  await wait(0);
  expect(screen.getByText("128.00")).toBeVisible();
  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("提交订单");
  expect(shown()).toBe("study");
  const { learners, coinRecords } = await school.data();
  // 12800 coins less the price of 6900.
  expect(learners[1]?.coins).toBe(5900);
  expect(Object.values(coinRecords).at(-1)).toMatchObject({ change_price: 6900, type: 2 });
});

// The balance equals the price in each case, 45900 with group_id 0 and 49900 with group_id 3,
// which is why 0 coins are left in both.
test.each([
  [{ spell_id: 16002, group_id: 0 }, 45900, "groupDetail"],
  // This payment fills the group.
  [{ spell_id: 16002, group_id: 3 }, 49900, "study"],
])("a payment for group %j leads to the group or to the course", async (group, coins, page) => {
  const { school } = await openInReview(coins, 108, group);
  expect(shown()).toBe(page);
  expect((await school.data()).learners[1]?.coins).toBe(0);
});

test("a double press at the checkout places the order, and doesn't pay as well", async () => {
  const { school } = openStores({ "AppActionModule.appCompareStatus": "0" });
  await signIn(school);
  // More than enough coins, so a shortage can't be what holds the payment back.
  await school.change({ learners: { 1: { coins: 99999 } }, orders: null });
  await openScreen("payConfirm", { id: 117, type: 1 });
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(300);
  expect(shown()).toBe("pay");
  // Both pages have a button with this text. The second press comes 300 ms after the first and
  // lands on the payment page.
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(600);
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(0);
  // The third press follows the first by 300 + 600 + 1000 = 1900 ms, too late to belong to a
  // double press.
  await wait(1000);
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(600);
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(1);
});
