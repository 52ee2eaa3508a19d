/*
 * Checks on iOS what the host is told after a guest signs in, and what the learner reads when
 * WeChat is required but not installed.
 */
import { overlays } from "../../core/dialogs/overlays";
import { globalStore } from "../globalStore";
import { ports } from "../ports";
import { openStores } from "../testStores";
import { OauthLoginType } from "./loginVocabulary";
import { OauthLoginHandler } from "./OauthLoginHandler";

test("the host learns that a guest signed in", async () => {
  jest.useFakeTimers();
  ports.showCouponSheet = jest.fn();
  const { host } = openStores();
  await new OauthLoginHandler().touristLogin();
  expect(globalStore.accountStore).toMatchObject({ isLogin: true, isGuest: true });
  // `isVisitorLogin` is added on iOS only. Without a call the empty default leaves `login`
  // undefined, and the parse fails.
  const [[login] = []] = host.callsOf("AppActionModule.saveInfo");
  expect(JSON.parse(String(login))).toMatchObject({ isVisitorLogin: true });
});

test("where a school insists on WeChat, a learner without it reads what is missing", () => {
  // With this answer `start` ends at the notice.
  const { host } = openStores({ "AppActionModule.isWeChatAppInstalled": "0" });
  new OauthLoginHandler().start(OauthLoginType.weChat, "13800000001");
  expect(overlays.toast?.text).toBe("学校要求绑定微信，请先安装微信");
  expect(host.callsOf("AppActionModule.authorLogin")).toEqual([]);
});
