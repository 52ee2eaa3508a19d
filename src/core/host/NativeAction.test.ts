/*
 * Checks the bridge as it behaves on Android, where a room's record crosses as JSON text and some
 * questions are answered without the host. Each test installs a host whose answers are given by
 * module and method name, calls an operation, and compares the recorded calls or the outcome. The
 * payment tests turn both endings of a promise into one text, so that success and failure fit into
 * the same table.
 */
import { addEventListener } from "../events/EventListenerHelper";
import { NativeAction } from "./NativeAction";
import { installTestHost } from "./testHost";

// The rows fix which flag wins: a recording goes to `playBackRoom` even for a small group, and a
// small group goes before selling. `live_type` decides only when neither flag is set.
test.each([
  // room, small group, live, selling, live_type
  ["playBackRoom", true, false, true, 1],
  ["playOTOLive", true, true, true, 0],
  ["playSVSellLive", false, true, true, 1],
  ["playOTOLive", false, true, false, 1],
  ["playScRoomLive", false, true, false, 0],
] as const)("opens the room %s", (room, isSmallGroup, isLive, isSelling, live_type) => {
  const host = installTestHost();
  const steps: string[] = [];
  // Notes how many host calls were made when the event arrived; 0 proves that listeners hear of
  // the room before the host opens it.
  const entering = addEventListener("enter_live_back_template", () =>
    steps.push(`entering after ${host.calls.length}`),
  );
  NativeAction.playSVLLiveOrPlayBackMedia(
    { live_type, token: "t" },
    { isLive, isSmallGroup, isSelling },
  );
  // The event bus is shared by the whole file, so a listener left behind would also hear the next
  // rows.
  entering.remove();

  expect(steps).toEqual(["entering after 0"]);
  expect(host.calls).toEqual([
    [`liveModule.${room}`, JSON.stringify({ live_type, token: "t" }), expect.any(Function)],
  ]);
});

test("on Android neither the store's review nor a missing app hides anything", () => {
  const host = installTestHost({
    "AppActionModule.appCompareStatus": "0",
    "AppActionModule.isWeChatAppInstalled": "0",
    "AppActionModule.isQQAppInstalled": "0",
  });
  expect(NativeAction.isAppCompareStatus()).toBe(true);
  expect(NativeAction.isShowShareButton()).toBe(true);
  expect(NativeAction.isNeedAppleView()).toBe(false);
  // The platform check comes first, so the host isn't even asked.
  expect(host.calls).toEqual([]);
});

// The answer is turned into text and compared with "1", so a number may stand for it, but "true"
// is a no.
test.each([
  ["1", true],
  [1, true],
  ["0", false],
  [0, false],
  ["true", false],
])("the host's answer %p to a yes/no question is %p", (answer, meaning) => {
  installTestHost({
    "AppActionModule.isSaasSchool": answer,
    "AppActionModule.isValidateCompleteItemWithVideoId": answer,
  });
  expect(NativeAction.isSaasSchool()).toBe(meaning);
  expect(NativeAction.isValidateCompleteItemWithVideoId(5, "BigDownload")).toBe(meaning);
});

test("a failing question about a video's download means no", () => {
  const fails = () => {
    throw new Error("no such video");
  };
  installTestHost({
    "AppActionModule.isValidateCompleteItemWithVideoId": fails,
    "AppActionModule.isValidateDownloadingItemWithVideoId": fails,
  });
  expect(NativeAction.isValidateCompleteItemWithVideoId(5, "BigDownload")).toBe(false);
  expect(NativeAction.isValidateDownloadingItemWithVideoId(5, "BigDownload")).toBe(false);
});

test("an empty private domain leaves the player with the build's partner id", () => {
  const host = installTestHost({ "AppActionModule.getPlayDomianAppId": "partner" });
  NativeAction.initSdkDomain("");
  expect(host.callsOf("AppActionModule.initSvlSdk")).toEqual([[{ domain: "partner" }]]);
});

/**
 * Gives a function, so the rejected promise is only made when the host is called and not while the
 * table is built.
 */
const rejects = (failure: object) => () => Promise.reject(failure);

// Status 8000 resolves although the payment is not yet confirmed. An answer without a memo, like
// 4000, gets a general text.
test.each([
  [{ resultStatus: "9000" }, "resolved 支付成功"],
  [{ resultStatus: "6001", memo: "用户取消" }, "rejected 用户取消"],
  [{ resultStatus: "4000" }, "rejected 支付失败"],
  [{ resultStatus: "8000", memo: "正在处理中" }, "resolved 支付结果确认中"],
  [rejects({ code: "-1", userInfo: { memo: "未安装" } }), "rejected 未安装"],
])("Alipay's answer %p ends as %p", async (answer, outcome) => {
  const host = installTestHost({ "AliPayModule.pay": answer });
  expect(await settled(NativeAction.aliPay("order"))).toBe(outcome);
  expect(host.calls).toEqual([["AliPayModule.pay", "order", false]]);
});

// In the last row the parameters are no JSON, so the payment fails although the host would have
// reported success.
test.each([
  ["{}", { errCode: 0 }, "resolved 支付成功"],
  ["{}", { errCode: -1 }, "rejected 支付失败"],
  ["{}", rejects({ code: "-2" }), "rejected 支付取消"],
  ["{}", rejects(new Error("no network")), "rejected 支付失败"],
  ["<html>", { errCode: 0 }, "rejected 支付失败"],
])("WeChat Pay with %p and the answer %p ends as %p", async (params, answer, outcome) => {
  installTestHost({ "WeChat.pay": answer });
  expect(await settled(NativeAction.weChatPay(params))).toBe(outcome);
});

const settled = (payment: Promise<string>) =>
  payment.then(
    (text) => `resolved ${text}`,
    (text) => `rejected ${text}`,
  );
