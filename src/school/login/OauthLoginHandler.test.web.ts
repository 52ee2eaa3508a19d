import { openLink } from "../../core/host/openLink";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { OauthLoginHandler } from "./OauthLoginHandler";

jest.mock("../../core/host/openLink", () => ({ openLink: jest.fn() }));

const loginStore = { loginSuccessHandler: jest.fn() };
let replace: jest.SpyInstance;

beforeEach(() => {
  openStores();
  globalStore.configStore.setOAutoConfig({ mpLogin: { appId: "wx1" } });
  Object.assign(globalStore, { loginStore });
  jest.spyOn(window.navigator, "userAgent", "get").mockReturnValue("MicroMessenger/8.0");
  showLogin({ returnName: "courseDetail", returnParams: '{"title":"A&B #1"}' });
  replace = jest.spyOn(globalRouter, "replace").mockReset();
  jest.clearAllMocks();
  sessionStorage.clear();
  window.history.pushState(null, "", "/h5/login?school_id=2");
});

/** Opens the login page with these parameters in its address. */
const showLogin = (params: Record<string, string>) =>
  jest
    .spyOn(globalRouter, "getCurrentRoute")
    .mockReturnValue({ key: "login", name: "login", params });

/** Starts at WeChat and gives the query with which it sends the browser back. */
function leaveForWeChat(): URLSearchParams {
  new OauthLoginHandler().onWebWxTap("13800000001");
  return new URL(String(jest.mocked(openLink).mock.calls[0]?.[0])).searchParams;
}

test("WeChat brings the browser back to this page, with all that the sign-in needs", () => {
  const query = leaveForWeChat();
  expect(Object.fromEntries(query)).toEqual({
    appid: "wx1",
    redirect_uri: `${window.location.origin}/h5/login`,
    response_type: "code",
    scope: "snsapi_userinfo",
    state: expect.any(String),
  });
  expect(JSON.parse(query.get("state") ?? "")).toEqual({
    url: window.location.origin,
    returnName: "courseDetail",
    returnParams: '{"title":"A&B #1"}',
    mobile: "13800000001",
  });
});

test("only a sign-in that this browser started goes on, and only once", async () => {
  const state = leaveForWeChat().get("state") ?? "";
  sessionStorage.clear();
  showLogin({ code: "C1", state });
  await new OauthLoginHandler().webWxLogin();
  expect(loginStore.loginSuccessHandler).not.toHaveBeenCalled();

  leaveForWeChat();
  await new OauthLoginHandler().webWxLogin();
  await new OauthLoginHandler().webWxLogin();
  expect(loginStore.loginSuccessHandler.mock.calls).toEqual([
    [expect.objectContaining({ mobile: "13800000001" })],
  ]);
});

test("an unknown WeChat account goes on to binding a number", async () => {
  leaveForWeChat();
  showLogin({ code: "C2", state: "{broken" });
  await new OauthLoginHandler().webWxLogin();
  expect(replace.mock.calls).toEqual([
    [
      "bindMobile",
      expect.objectContaining({ openid: "openid-C2", unionid: "unionid-C2", type: 10 }),
    ],
  ]);
});
