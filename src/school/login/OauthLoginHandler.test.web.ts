/*
 * Plays both halves of WeChat's sign-in in a browser: leaving for the authorisation page, whose
 * address is caught by the mocked `openLink`, and coming back with chosen route parameters. The
 * halves share a mark in the session storage, which leaving sets and coming back takes away, so
 * the order of these steps decides each result. Whether a code was passed on is read from the
 * requests that the in-memory school received.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { OauthLoginHandler } from "./OauthLoginHandler";

jest.mock("../../core/host/openLink", () => ({ openLink: jest.fn() }));

const loginStore = { loginSuccessHandler: jest.fn() };
let replace: jest.SpyInstance;
let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores());
  globalStore.configStore.setOAutoConfig({ mpLogin: { appId: "wx1" } });
  Object.assign(globalStore, { loginStore });
  jest.spyOn(window.navigator, "userAgent", "get").mockReturnValue("MicroMessenger/8.0");
  showLogin({ returnName: "courseDetail", returnParams: '{"title":"A&B #1"}' });
  replace = jest.spyOn(globalRouter, "replace").mockReset();
  jest.clearAllMocks();
  sessionStorage.clear();
  // The query must not turn up in `redirect_uri`, which is built from origin and path.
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
  return new URL(String(jest.mocked(openLink).mock.lastCall?.[0])).searchParams;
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
    mark: expect.stringMatching(/^\d+$/),
    url: window.location.origin,
    returnName: "courseDetail",
    returnParams: '{"title":"A&B #1"}',
    mobile: "13800000001",
  });
});

/** Comes back to the login page with these parameters, and tells whether the school was given the code. */
async function comeBack(params: Record<string, string>): Promise<boolean> {
  showLogin(params);
  // Earlier returns in the same test must not count.
  await school.forgetRequests();
  await new OauthLoginHandler().webWxLogin();
  return (await school.requests("POST", "/api/app/login")).length > 0;
}

test("only a sign-in that this browser started goes on, and only once", async () => {
  const stranger = leaveForWeChat().get("state") ?? "";
  // Without the stored mark this browser counts as one that never left for WeChat.
  sessionStorage.clear();
  expect(await comeBack({ code: "C1", state: stranger })).toBe(false);
  // The learner goes back without agreeing, and then opens a stranger's link.
  leaveForWeChat();
  // A mark is stored now, but the stranger's state holds another.
  expect(await comeBack({ code: "C1", state: stranger })).toBe(false);
  leaveForWeChat();
  // A missing state is accepted only when `isSaasSchool` is true.
  expect(await comeBack({ code: "C1" })).toBe(false);

  const own = { code: "C1", state: leaveForWeChat().get("state") ?? "" };
  expect(await comeBack(own)).toBe(true);
  expect(loginStore.loginSuccessHandler.mock.calls).toEqual([
    [expect.objectContaining({ mobile: "13800000001" })],
  ]);
  // The first return took the mark away, so loading the same address again sends nothing.
  expect(await comeBack(own)).toBe(false);
});

test("of a sign-in for many schools only the code comes back", async () => {
  const isSaas = jest.spyOn(NativeAction, "isSaasSchool").mockReturnValue(true);
  // Nothing has been started yet, and the mark is required here, too.
  expect(await comeBack({ code: "C1" })).toBe(false);
  leaveForWeChat();
  expect(await comeBack({ code: "C1" })).toBe(true);
  // `clearAllMocks` would leave the mocked return value for the next test.
  isSaas.mockRestore();
});

test("an unknown WeChat account goes on to binding a number", async () => {
  const state = leaveForWeChat().get("state") ?? "";
  // The cut text still holds the mark, at most 20 digits after 9 characters, but is no longer
  // valid JSON. The sign-in counts as own, and goes on without number and target.
  showLogin({ code: "C2", state: state.slice(0, 60) });
  await new OauthLoginHandler().webWxLogin();
  expect(replace.mock.calls).toEqual([
    [
      "bindMobile",
      expect.objectContaining({ openid: "openid-C2", unionid: "unionid-C2", type: 10 }),
    ],
  ]);
});
