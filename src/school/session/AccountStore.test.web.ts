/*
 * Checks what is special about the session in a browser: the way back is handed to the login
 * screen as route parameters, and an app around the page may supply a token by cookie. That token
 * outranks the page's own until a sign-in or sign-out here clears it.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { LOGIN } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { AccountStore } from "./AccountStore";

let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores());
});

test("the login screen knows the way back", () => {
  const replace = jest.spyOn(globalRouter, "replace").mockReturnValue();
  const route = { key: "k", name: "courseDetail", params: { id: 5 } };
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue(route);
  // "replace" asks for the way back by itself, without `isReturnWanted`. The parameters become
  // JSON text, as this browser isn't an Android one.
  globalStore.accountStore.goLogin("replace");
  expect(replace).toHaveBeenCalledWith("login", {
    returnName: "courseDetail",
    returnParams: '{"id":5}',
  });
});

test("the token of the app around the page wins, until a sign-out or the next sign-in", () => {
  const { accountStore } = globalStore;
  // biome-ignore lint/suspicious/noDocumentCookie: as the app's web view sets it
  document.cookie = "ZR-Token=from-app";
  accountStore.token = "own";
  expect(accountStore.getToken()).toBe("from-app");
  accountStore.loginOut();
  expect(accountStore.getToken()).toBe("");
  // biome-ignore lint/suspicious/noDocumentCookie: as the app's web view sets it
  document.cookie = "ZR-Token=from-app";
  // The cookie is cleared before the new session begins; otherwise requests would go on carrying
  // "from-app".
  accountStore.loginSuccess("next", 2, false);
  expect(accountStore.getToken()).toBe("next");
});

test("whoever the app around the page has signed in is signed in here, too, until they sign out", async () => {
  const start = async () => {
    const account = new AccountStore();
    await account.tokenTask();
    await account.userInfoTask();
    return account;
  };
  // The record names learner 1 and the cookie learner 2. The cookie wins but brings no id, so
  // `userInfoTask` waits for the profile and takes the 2 from there.
  await StorageHelper.save(LOGIN, {
    isLogin: true,
    user_id: 1,
    token: await school.openSession(1),
  });
  // biome-ignore lint/suspicious/noDocumentCookie: as the app's web view sets it
  document.cookie = `ZR-Token=${await school.openSession(2)}`;
  const learner = { isLogin: true, user_id: 2, learner: { userInfo: { id: 2 } } };
  expect(await start()).toMatchObject(learner);
  // With no record at all the app's token counts just the same.
  await StorageHelper.deleteItem(LOGIN);
  expect(await start()).toMatchObject(learner);
  // The next learner mustn't find it.
  expect(await StorageHelper.get(LOGIN)).toBeNull();

  // The sign-out leaves a record that says signed out, which differs from having none: a cookie
  // that lingers is then ignored. It is awaited so that the record is written before the next
  // start reads it.
  await globalStore.accountStore.loginOut();
  // biome-ignore lint/suspicious/noDocumentCookie: one that the page can't remove
  document.cookie = "ZR-Token=session-of-2";
  expect(await start()).toMatchObject({ isLogin: false, token: "" });
});
