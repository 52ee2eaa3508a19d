import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { PayApi } from "../../../school/pay/PayApi";
import { isFastDoubleClick } from "../../../school/play/timingGuards";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, shown, wait } from "../../../shell/testApp";

/** The store's reviewers see coins. */
async function openInReview(coins: number) {
  const { host, school } = openStores({ "AppActionModule.appCompareStatus": "0" });
  await signIn(school);
  await school.change({ learners: { 1: { coins } }, orders: null });
  const shop_infos = JSON.stringify([{ shop_id: 117, shop_type: 1, product_number: 1 }]);
  await PayApi.submitOrder({ order_type: 1, shop_infos, address_id: 0 });
  await openScreen("pay", { order_id: 1, type: 0 });
  // The guard against double presses keeps its time from test to test.
  isFastDoubleClick();
  await wait(1600);
  await fireEvent.press(screen.getByText("提交订单"));
  await wait(600);
  return { host, school };
}

test("coins that are enough pay at once", async () => {
  const { school } = await openInReview(6900);
  expect(shown()).toBe("study");
  expect((await school.data()).learners[1]?.coins).toBe(0);
});

test("with too few coins the learner is asked to buy some, once nothing covers the question", async () => {
  const { host, school } = await openInReview(6899);
  const [question] = overlays.alerts;
  expect([question?.title, question?.message]).toEqual(["确定", "学币不足,立即充值"]);
  expect(host.callsOf("AppActionModule.hideLoadingDialog")).not.toHaveLength(0);
  expect(await school.requests("POST", "/api/app/pay")).toHaveLength(0);
  await fireEvent.press(screen.getAllByText("确定").at(-1) as never);
  await wait(1000);
  expect(shown()).toBe("mygold");
});
