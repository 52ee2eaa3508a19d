/*
 * Walks through the wallet on iOS with a test host and a test school: opening it, buying, the
 * ledger, leaving, and a balance that fails to come.
 */
import { act } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { has, openScreen, press, wait } from "../../shell/testApp";

const BALANCE = "/api/app/getIOSCenterInfo";

/** The app as the store's reviewers see it. */
async function openInReview() {
  const { host, school } = openStores({ "AppActionModule.appCompareStatus": "0" });
  await signIn(school);
  return { host, school };
}

test("the wallet follows the host until the learner leaves, and lists what coins were spent on", async () => {
  const { host, school } = await openInReview();
  await openScreen("home");
  await press("我的");
  // Forgets the calls made while the app started, so that the counts below belong to the wallet
  // alone.
  host.calls.length = 0;
  await press("我的学币");
  expect(has("199.00")).toBe(true);
  expect(host.callsOf("AppActionModule.checkAppPurchaseReceiptPay")).toHaveLength(1);

  await press("立即充值");
  expect(host.callsOf("AppActionModule.toPage")).toEqual([["gold/my_gold", {}]]);
  // The school counts in fen, so 5 coins appear as "0.05" once the host's event makes the page ask
  // again.
  await school.change({ learners: { 1: { coins: 5 } } });
  await act(async () => host.emit("goldStatusChange"));
  await wait(0);
  expect(has("0.05")).toBe(true);

  await press("明细");
  for (const text of ["【购买课程】Excel 数据处理实战", "- 99.00", "+ 298.00", "余额 249.00"])
    expect(has(text)).toBe(true);

  await act(async () => globalRouter.popToTop());
  await wait(1000);
  // Cleared after leaving, so a balance request found below could only come from the event that
  // follows.
  await school.forgetRequests();
  host.emit("goldStatusChange");
  await wait(0);
  expect(await school.requests("GET", BALANCE)).toEqual([]);
});

test("a balance that doesn't come can be asked for again", async () => {
  const { school } = await openInReview();
  // `answer` gets the path without its leading slash here, while `requests` above gets it with
  // one.
  await school.answer({ path: BALANCE.slice(1), status: 502, text: "<html>" });
  await openScreen("mygold");
  expect(has("--")).toBe(true);
  await press("点击重新加载");
  expect([has("199.00"), has("点击重新加载")]).toEqual([true, false]);
});
