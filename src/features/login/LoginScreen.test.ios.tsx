/*
 * Tries the login screen on an iPhone, with the host's answers set through openStores. The tests
 * cover signing in with Apple up to the bound number, the guest's warning, and which buttons for
 * outside apps appear.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalStore } from "../../school/globalStore";
import { openStores } from "../../school/testStores";
import { openScreen, wait } from "../../shell/testApp";

test("a learner who signs in with Apple binds a number, and the account is sent in Apple's own fields", async () => {
  const { host, school } = openStores({ "AppActionModule.isNeedAppleView": "1" });
  await openScreen("login");
  // The host's event stands in for a press on the button that it draws, and carries its answer as
  // a JSON string.
  await act(() => host.emit("appleLogin", '{"jwt_token":"J","apple_openid":"A"}'));
  await screen.findByText(/^请绑定手机号/);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000001");
  await fireEvent.press(screen.getByText("获取验证码"));
  await screen.findByText("60秒后可重新获取");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
  await fireEvent.press(screen.getByText("确定"));
  await wait(0);
  expect(globalStore.accountStore.isLogin).toBe(true);
  // The leading comma skips the first POST to the login path; the binding is the second.
  const [, binding] = await school.requests("POST", "/api/app/login");
  expect(binding?.body).toMatchObject({ type: 9, apple_openid: "A", jwt_token: "J" });
});

test("a guest is warned first", async () => {
  const { school } = openStores({ "AppActionModule.isNeedGuestView": "1" });
  await openScreen("login");
  await fireEvent.press(screen.getByText("游客登录"));
  expect(screen.getByText(/我们强烈建议您登录后购买/)).toBeTruthy();
  // Nothing may be sent while the warning is still open.
  expect(await school.requests("POST", "/api/app/login")).toEqual([]);
  await fireEvent.press(screen.getByText("确认"));
  await wait(0);
  expect(globalStore.accountStore.isGuest).toBe(true);
});

test.each([
  ["without the apps", { isWeChatAppInstalled: "0", isQQAppInstalled: "0" }, []],
  ["without WeChat", { isWeChatAppInstalled: "0" }, ["QQ登录"]],
  ["in the store's review", { appCompareStatus: "0", isNeedAppleView: "1" }, []],
])("an iPhone %s", async (_, answers, expected) => {
  // Puts the module's name before each key, so isQQAppInstalled becomes
  // AppActionModule.isQQAppInstalled, the form that openStores takes.
  const entries = Object.entries(answers).map(([name, answer]) => [
    `AppActionModule.${name}`,
    answer,
  ]);
  openStores(Object.fromEntries(entries));
  await openScreen("login");
  const shown = screen.queryAllByLabelText(/^(微信|QQ)登录$/);
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual(expected);
  // The heading belongs to the buttons: with none, 0 && 1 expects 0 headings, and with one button,
  // 1 && 1 expects 1.
  expect(screen.queryAllByText("第三方登录")).toHaveLength(expected.length && 1);
});
