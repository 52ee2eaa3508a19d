/*
 * Runs the account store against an in-memory school and the mocked device storage, following a
 * session through sign-in, restart and sign-out. Each case starts with cleared storage, a new
 * school and a new root store, so no session carries over. Sign-ins are started without being
 * awaited, and the cases wait a moment before they look at the profile.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { globalStore, setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { RootStore } from "../RootStore";
import { globalRouter } from "../router/RouterManager";
import { SCHOOL } from "../storage/keys";
import { StorageHelper } from "../storage/StorageHelper";
import { AccountStore } from "./AccountStore";

/**
 * 20 ms let the unawaited requests and writes finish; `loginSuccess` is not awaited here.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const sessions = { t1: { learner_id: 1, created_at: 0 }, t2: { learner_id: 2, created_at: 0 } };
let account: AccountStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  await AsyncStorage.clear();
  // Must come before the PATCH below, which then reaches the in-memory school and gives it the
  // tokens t1 and t2.
  globalThis.fetch = schoolFetch(createSchool());
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify({ sessions }) });
  installTestHost();
  setGlobalStore(new RootStore());
  // Read only after `setGlobalStore`, so that it belongs to this case's root store.
  account = globalStore.accountStore;
});

/**
 * A second store instance stands for the reopened app: it shares the device storage with
 * `account`, but not its fields.
 */
const restart = async () => {
  const restarted = new AccountStore();
  await restarted.tokenTask();
  await restarted.userInfoTask();
  return restarted;
};

test("a sign-in loads the profile and outlives a restart; a sign-out ends it", async () => {
  account.loginSuccess("t1", 1, false);
  await settle();
  expect(account.userInfo.mobile).toBe("13800000001");
  expect(await restart()).toMatchObject({
    isLogin: true,
    user_id: 1,
    token: "t1",
    userInfo: { id: 1 },
  });

  // A marker that shows the difference between the two sign-outs: `loginOut(false)` leaves the
  // school's record, `loginOut()` removes it.
  await StorageHelper.save(SCHOOL, {});
  account.loginOut(false);
  expect(await StorageHelper.get(SCHOOL)).toEqual({});
  account.loginOut();
  expect(await StorageHelper.get(SCHOOL)).toBeNull();
  expect(await restart()).toMatchObject({ isLogin: false, token: "" });
});

test("nobody ever sees the profile of the learner before", async () => {
  // Kept so that the replacement can pass requests on without calling itself.
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const isFirst = new Headers(init?.headers).get("authorization") === "Bearer t1";
    const reply = await answer(input, init);
    // Holds back replies to t1 by another 20 ms, so the first learner's profile arrives after the
    // second has signed in.
    if (isFirst) await settle();
    return reply;
  };
  account.loginSuccess("t1", 1, false);
  account.loginSuccess("t2", 2, false);
  await settle();
  await settle();
  expect(account.userInfo.id).toBe(2);
  // No settling before the next check: the old profile has to be gone at once, not when a reply
  // comes.
  account.loginSuccess("unknown", 3, false);
  expect(account.userInfo.id).toBe(0);
});

// Broken JSON, a missing token, and a token whose character can't stand in an HTTP header.
test.each(["{", '{"isLogin":true}', '{"isLogin":true,"token":"坏"}'])(
  "the damaged record %s means signed out",
  async (record) => {
    // Written directly, because `StorageHelper.save` would turn the broken text into a valid JSON
    // string.
    await AsyncStorage.setItem("login", record);
    expect(await restart()).toMatchObject({ isLogin: false, token: "" });
  },
);

describe("asking for a sign-in", () => {
  // Calling it again replaces the route that the same spy reports.
  const open = (name: string, params?: Record<string, unknown>) =>
    jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue({ key: name, name, params });

  test("opens the login screen once, and not for who is signed in", () => {
    const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
    open("index");
    expect(account.checkLogin()).toBe(false);
    expect(redirect.mock.calls).toEqual([["login", undefined]]);
    open("login");
    // Already on the login screen, so the answer is still false but no second redirect follows, as
    // the final count of one confirms.
    expect(account.checkLogin()).toBe(false);
    account.setLoginStatus(true);
    open("index");
    expect(account.checkLogin()).toBe(true);
    expect(redirect).toHaveBeenCalledTimes(1);
  });
});
