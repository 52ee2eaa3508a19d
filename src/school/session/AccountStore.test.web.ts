import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";

beforeEach(() => void openStores());

test("the login screen knows the way back", () => {
  const replace = jest.spyOn(globalRouter, "replace").mockReturnValue();
  const route = { key: "k", name: "courseDetail", params: { id: 5 } };
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue(route);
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
  accountStore.loginSuccess("next", 2, false);
  expect(accountStore.getToken()).toBe("next");
});
