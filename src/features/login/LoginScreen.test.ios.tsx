import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalStore } from "../../core/globalStore";
import { openLogin } from "./testLogin";

test("an Apple account goes on to binding, under Apple's names", async () => {
  const { host, logins, signedIn } = await openLogin({ "AppActionModule.isNeedAppleView": "1" });
  await act(() => host.emit("appleLogin", '{"jwt_token":"J","apple_openid":"A"}'));
  await screen.findByText(/^请绑定手机号/);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000001");
  await fireEvent.press(screen.getByText("获取验证码"));
  await screen.findByText("60秒后可重新获取");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
  await fireEvent.press(screen.getByText("确定"));
  await signedIn();
  expect(globalStore.accountStore.isLogin).toBe(true);
  expect(logins()[1]).toMatchObject({ type: 9, apple_openid: "A", jwt_token: "J" });
});

test("a guest is warned first", async () => {
  const { logins, signedIn } = await openLogin({ "AppActionModule.isNeedGuestView": "1" });
  await fireEvent.press(screen.getByText("游客登录"));
  expect(screen.getByText(/我们强烈建议您登录后购买/)).toBeTruthy();
  expect(logins()).toEqual([]);
  await fireEvent.press(screen.getByText("确认"));
  await signedIn();
  expect(globalStore.accountStore.isGuest).toBe(true);
});

test.each([
  ["without the apps", { isWeChatAppInstalled: "0", isQQAppInstalled: "0" }, []],
  ["without WeChat", { isWeChatAppInstalled: "0" }, ["QQ登录"]],
  ["in the store's review", { appCompareStatus: "0", isNeedAppleView: "1" }, []],
])("an iPhone %s", async (_, answers, expected) => {
  const entries = Object.entries(answers).map(([name, answer]) => [
    `AppActionModule.${name}`,
    answer,
  ]);
  await openLogin(Object.fromEntries(entries));
  const shown = screen.queryAllByLabelText(/^(微信|QQ)登录$/);
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual(expected);
  expect(screen.queryAllByText("第三方登录")).toHaveLength(expected.length && 1);
});
