/*
 * Runs the session store against a school in memory and follows a session through sign-in,
 * restart, change of learner and sign-out. Much of it is about timing: answers that come late,
 * requests that find out at once that a session has ended, and pages left in the meantime. What is
 * stored on the device is the link between one store and the next, so several tests write or
 * damage that record themselves.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { Http } from "../../core/http/Http";
import { NoAnswer } from "../../core/http/NoAnswer";
import { globalRouter } from "../../core/router/RouterManager";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { CommonApi } from "../common/CommonApi";
import { LOGIN, SCHOOL, SearchHistoryUtils } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { AccountStore } from "./AccountStore";

let account: AccountStore;
let school: SchoolInMemory;

beforeEach(() => {
  jest.restoreAllMocks();
  ({ school } = openStores());
  account = globalStore.accountStore;
});

/**
 * A new store stands for a new start of the app and knows only what the device has kept. The token
 * task has to run first, because the profile is requested only if there is a token. `userInfoTask`
 * doesn't wait for the profile of a learner whose id is stored, hence `settled`.
 */
const restart = async () => {
  const restarted = new AccountStore();
  await restarted.tokenTask();
  await restarted.userInfoTask();
  await school.settled();
  return restarted;
};

test("a sign-in loads the profile and outlives a restart; a sign-out ends it", async () => {
  const token = await school.openSession();
  account.loginSuccess(token, 1, false);
  await school.settled();
  expect(globalStore.learner.userInfo.mobile).toBe("13800000001");
  expect(await restart()).toMatchObject({
    isLogin: true,
    user_id: 1,
    token,
    learner: { userInfo: { id: 1 } },
  });

  await StorageHelper.save(SCHOOL, {});
  // With `false` the chosen school survives the sign-out; the default clears it.
  account.loginOut(false);
  expect(await StorageHelper.get(SCHOOL)).toEqual({});
  account.loginOut();
  expect(await StorageHelper.get(SCHOOL)).toBeNull();
  expect(await restart()).toMatchObject({ isLogin: false, token: "" });
});

test("where the device keeps nothing, a page that comes back finds its learner signed in", async () => {
  // The write of the session fails, so `store` notes the token that the device really holds.
  // `follow` then finds the stored token equal to that note and doesn't take it for a sign-out in
  // another tab.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  account.loginSuccess(await school.openSession(), 1, false);
  await school.settled();
  expect(await account.follow()).toBe(false);
  expect(account.isLogin).toBe(true);
});

test("however many requests find the session ended, all go on with that of another tab", async () => {
  account.loginSuccess(await school.openSession(), 1, false);
  await school.settled();
  const token = "of-another-tab";
  await school.change({ sessions: { [token]: { learner_id: 1, created_at: 0 } } });
  await StorageHelper.save(LOGIN, { isLogin: true, user_id: 1, token });
  // Both calls compare tokens before either has noted the new one, since `follow` does that only
  // after a timeout. The second then finds the token already in use and doesn't begin the session
  // again, but still returns true.
  expect(await Promise.all([account.follow(), account.follow()])).toEqual([true, true]);
  expect(account.token).toBe(token);
});

test("nobody ever sees the profile of the learner before", async () => {
  await school.answer({ path: "api/app/userInfo", delay: 20 });
  account.loginSuccess(await school.openSession(1), 1, false);
  // The second sign-in comes while the first profile is under way. Another id gets a new
  // `Learner`, so the late answer can't show up in it.
  account.loginSuccess(await school.openSession(2), 2, false);
  await school.settled();
  expect(globalStore.learner.userInfo.id).toBe(2);
  account.loginSuccess("unknown", 3, false);
  // Checked without waiting: the profile of learner 2 must be gone as soon as `loginSuccess`
  // returns.
  expect(globalStore.learner.userInfo.id).toBe(0);
});

test("what the school said before a change undoes nothing", async () => {
  account.loginSuccess(await school.openSession(), 1, false);
  await school.settled();
  await school.answer({ path: "api/app/userInfo", data: { mobile: "13800000001" }, delay: 20 });
  const late = account.renewUserInfo();
  // The change is made while the delayed answer with the old number is still on its way; the old
  // number must not overwrite it.
  globalStore.learner.changeUserInfo({ mobile: "13911112222" });
  await late;
  expect(globalStore.learner.userInfo.mobile).toBe("13911112222");
});

test("what one learner has begun isn't finished in the name of the next", async () => {
  account.loginSuccess(await school.openSession(1), 1, false);
  await school.answer({ path: "api/app/userInfo", delay: 20, times: 2 });
  // The post is chained to an answer asked for as learner 1, and by the time it could go out
  // learner 2 has signed in. It has to fail before it reaches the school, which therefore lists no
  // POST.
  const post = CommonApi.getUserInfo().then(() => Http.post("api/app/address", {}));
  account.loginSuccess(await school.openSession(2), 2, false);
  await expect(post).rejects.toBeInstanceOf(NoAnswer);
  expect(await school.requests("POST")).toEqual([]);
});

test("search histories go with the learner; the school that was chosen stays", async () => {
  const { SP_SCHOOL_HISTORY } = SearchHistoryUtils;
  const kept = async () => [
    await LruHistoryHelper.getHistory("COURSEHISTORYSEARCH"),
    await LruHistoryHelper.getHistory(SP_SCHOOL_HISTORY),
  ];
  await LruHistoryHelper.saveHistory(SP_SCHOOL_HISTORY, "禾屿学堂");
  await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "考研");
  // `user_id` is still 0, so this isn't a change of learner and a visitor's searches are kept. The
  // next sign-in goes from 1 to 2 and drops them.
  account.loginSuccess(await school.openSession(1), 1, false);
  expect(await kept()).toEqual([["考研"], ["禾屿学堂"]]);
  account.loginSuccess(await school.openSession(2), 2, false);
  expect(await kept()).toEqual([[], ["禾屿学堂"]]);
  await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "英语");
  account.loginOut();
  expect(await kept()).toEqual([[], ["禾屿学堂"]]);
});

// One is broken JSON, one has no token, and one has a token outside the printable ASCII characters
// that `storedLogin` accepts.
test.each(["{", '{"isLogin":true}', '{"isLogin":true,"token":"坏"}'])(
  "the damaged record %s means signed out",
  async (record) => {
    await AsyncStorage.setItem("login", record);
    expect(await restart()).toMatchObject({ isLogin: false, token: "" });
  },
);

describe("asking for a sign-in", () => {
  // Fakes the only two things that `goLogin` asks about the place: the current route and whether a
  // screen is in the stack.
  const open = (name: string, params?: Record<string, unknown>) => {
    jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue({ key: name, name, params });
    jest.spyOn(globalRouter, "isInStack").mockImplementation((route) => route === name);
  };

  test("opens the login screen once, and not for a learner who is signed in", () => {
    const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
    open("index");
    expect(account.checkLogin()).toBe(false);
    expect(redirect.mock.calls).toEqual([["login", undefined]]);
    open("login");
    // The login screen is in the stack already, so `goLogin` returns early and the count of
    // redirects stays at one.
    expect(account.checkLogin()).toBe(false);
    account.setLoginStatus(true);
    open("index");
    expect(account.checkLogin()).toBe(true);
    expect(redirect).toHaveBeenCalledTimes(1);
  });

  test.each([
    ["stays on the page that asks", "community", ["login"]],
    ["has left it", "index", []],
  ])("leads a visitor there who %s", async (_, page, opened) => {
    const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
    open("community");
    const like = Http.post("api/app/address", {}).catch(() => undefined);
    // The visitor moves on, or stays, after the request has left but before its answer is awaited.
    // Only a page that is still there may lead to the login screen.
    open(page);
    await like;
    expect(redirect.mock.calls.map(([name]) => name)).toEqual(opened);
  });
});
