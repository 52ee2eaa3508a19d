/*
 * Signs a guest in against the in-memory school and reads what reaches the native host through its
 * recorded calls.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { globalStore, setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { ports } from "../ports";
import { RootStore } from "../RootStore";
import { OauthLoginHandler } from "./OauthLoginHandler";

test("the host learns that a guest signed in", async () => {
  // Timers stand still here, while the listed ones stay real so that promises can still settle.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  ports.showCouponSheet = jest.fn();
  globalThis.fetch = schoolFetch(createSchool());
  const host = installTestHost();
  setGlobalStore(new RootStore());
  await new OauthLoginHandler().touristLogin();
  expect(globalStore.accountStore).toMatchObject({ isLogin: true, isGuest: true });
  // Takes the first argument of the first call. Without any call `login` is undefined, and parsing
  // that text fails the test.
  const [[login] = []] = host.callsOf("AppActionModule.saveInfo");
  expect(JSON.parse(String(login))).toMatchObject({ isVisitorLogin: true });
});
