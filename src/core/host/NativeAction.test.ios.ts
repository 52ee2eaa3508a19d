/*
 * Checks where the bridge behaves differently on iOS: records cross as objects and not as JSON
 * text, the host is really asked about the store's review and the installed apps, and the player's
 * domain goes to the live module. Each test installs a host with prepared answers and then looks
 * at the results or at the calls that the host received.
 */
import { NativeAction } from "./NativeAction";
import { installTestHost } from "./testHost";

test("records reach the iOS host as records", () => {
  const host = installTestHost();
  const room = { token: "t" };
  NativeAction.playOTOLiveOrPlayBackMedia(room, true);
  NativeAction.shareUrl({ scene: 0, title: "课", desc: "", url: "http://a.test", thumbImage: "" });
  expect(host.callsOf("liveModule.playOTOLive")).toEqual([[room, expect.any(Function)]]);
  expect(host.callsOf("AppShareModule.share")).toEqual([
    [expect.objectContaining({ title: "课", shareType: 0 }), expect.any(Function)],
  ]);
});

// This question takes the text "1" alone for a yes, so the number 1 is a no here.
test.each([
  ["1", true],
  [1, false],
  ["0", false],
])("the answer %p about the store's review is %p", (answer, passed) => {
  installTestHost({ "AppActionModule.appCompareStatus": answer });
  expect(NativeAction.isAppCompareStatus()).toBe(passed);
});

test.each([
  ["1", "0", true],
  ["0", "1", true],
  ["0", "0", false],
])("with WeChat installed %p and QQ %p the share button shows: %p", (weChat, qq, shows) => {
  installTestHost({
    "AppActionModule.isWeChatAppInstalled": weChat,
    "AppActionModule.isQQAppInstalled": qq,
  });
  expect(NativeAction.isShowShareButton()).toBe(shows);
});

test("an empty private domain leaves the player with the build's partner id", () => {
  const host = installTestHost({ "AppActionModule.getPlayDomianAppId": "partner" });
  NativeAction.initSdkDomain("");
  expect(host.callsOf("liveModule.initSdkDomain")).toEqual([["partner"]]);
});
