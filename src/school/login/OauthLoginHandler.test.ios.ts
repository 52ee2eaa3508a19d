import { globalStore } from "../globalStore";
import { ports } from "../ports";
import { openStores } from "../testStores";
import { OauthLoginHandler } from "./OauthLoginHandler";

test("the host learns that a guest signed in", async () => {
  jest.useFakeTimers();
  ports.showCouponSheet = jest.fn();
  const { host } = openStores();
  await new OauthLoginHandler().touristLogin();
  expect(globalStore.accountStore).toMatchObject({ isLogin: true, isGuest: true });
  const [[login] = []] = host.callsOf("AppActionModule.saveInfo");
  expect(JSON.parse(String(login))).toMatchObject({ isVisitorLogin: true });
});
