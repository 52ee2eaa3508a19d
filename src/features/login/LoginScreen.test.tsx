/*
 * Runs the sign-in from the rendered app down to a test school. Each test creates the stores
 * first, opens a screen by its route name, then types and presses as a learner would. What it
 * checks is the outcome: the account and campus in globalStore, the requests that the school
 * received, or the page that is shown. The stores are shared globals, so openStores has to come
 * before openScreen, which renders from them.
 */
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, press, shown, wait } from "../../shell/testApp";

/**
 * What the host answers to authorLogin. The three values differ, so the binding request can show
 * which of them landed in which field.
 */
const account = { access_token: "T", openId: "O", unionid: "U" };

test("a WeChat account that the school doesn't know gets a number and a campus", async () => {
  const { host, school } = openStores({ "AppActionModule.authorLogin": account });
  await openScreen("login");

  await fireEvent.press(screen.getByLabelText("微信登录"));
  expect(screen.getByText("请同意并勾选《服务协议》和《隐私政策》")).toBeTruthy();
  // Without the tick, the press may only bring up the reminder; the host must not have been asked
  // for an account yet.
  expect(host.callsOf("AppActionModule.authorLogin")).toEqual([]);

  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByLabelText("微信登录"));
  await screen.findByText(/^请绑定手机号/);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13900000000");
  await fireEvent.press(screen.getByText("获取验证码"));
  // The countdown appears once the code has been asked for, so the typing below doesn't overtake
  // that request.
  await screen.findByText("60秒后可重新获取");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
  await fireEvent.press(screen.getByText("确定"));

  await fireEvent.press(await screen.findByText("宁波鄞州校区"));
  await fireEvent.press(screen.getByText("确定"));
  await wait(0);
  expect(globalStore.accountStore.isLogin).toBe(true);
  expect(globalStore.campusStore.getSchoolId()).toBe(3);
  // Skips the first sign-in request and reads the second, which must carry the number and the code
  // together with the WeChat account. The host's openId has become openid by then.
  const [, binding] = await school.requests("POST", "/api/app/login");
  expect(binding?.body).toMatchObject({
    type: 4,
    mobile: "13900000000",
    sms_code: "123456",
    openid: "O",
    unionid: "U",
    access_token: "T",
  });
});

test("a new learner who has mistyped the SMS code still registers at the campus of their choice", async () => {
  const { school } = openStores();
  // Puts a login code into the school directly, so this test needn't ask for one.
  await school.change({ smsCodes: { "13900000000 login": { code: "123456" } } });
  await openScreen("login");
  await fireEvent.press(screen.getByRole("checkbox"));
  // The school keeps the code under 13900000000, so the prefix and the spaces have to be gone when
  // the number is sent.
  await userEvent.type(screen.getByPlaceholderText("请输入手机号"), "+86 139 0000 0000");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "654321");
  await press("登录/注册", "成都高新校区", "确定");

  await fireEvent.changeText(screen.getByPlaceholderText("请输入图形验证码"), "1234");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
  // No campus is pressed this time, only confirmed: the choice from the failed attempt must still
  // stand. Both requests below therefore carry campus 4.
  await press("登录/注册", "确定");
  const registrations = await school.requests("POST", "/api/app/login");
  expect(registrations.map(({ headers }) => headers.schoolid)).toEqual(["4", "4"]);
});

test("a learner who signs in through WeChat over another one's order isn't led to that order", async () => {
  const { school } = openStores({ "AppActionModule.authorLogin": account });
  await signIn(school);
  await openScreen("orderDetail", { order_id: 3 });
  const smsCodes = { "13800000002 loginOauth": { code: "123456" } };
  // Ends the sessions at the school while the app still believes in its own. The next call,
  // loadUseInfo, meets this and brings up the sign-in over the order.
  await school.change({ sessions: null, smsCodes });
  await act(() => globalStore.accountStore.loadUseInfo());
  await wait(1000);
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.press(screen.getByLabelText("微信登录"));
  await wait(1000);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000002");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
  await press("确定");
  expect(globalStore.accountStore.user_id).toBe(2);
  // Learner 2 lands on their own page, though order 3 was open when the session ended.
  expect(shown()).toBe("person");
});

test("a school without registration offers the password alone", async () => {
  const { school } = openStores();
  await school.change({ config: { common_setting: { allow_student_register: 0 } } });
  await openScreen("login");
  expect(screen.getByPlaceholderText("请输入密码")).toBeVisible();
  expect(screen.queryByText("验证码登录/注册")).toBeNull();
});

test("settings that come late open the page that registers", async () => {
  openStores();
  await openScreen("login");
  // Empty settings count as a school without registration, so the password page shows until load
  // brings the real ones.
  await act(() => globalStore.configStore.setConfigs({}));
  expect(screen.getByPlaceholderText("请输入密码")).toBeVisible();
  await act(() => globalStore.configStore.load());
  expect(screen.getByText("登录/注册")).toBeVisible();

  // Later settings take away no page on which the learner has begun, nor the way to the other page.
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000001");
  await act(() => globalStore.configStore.setConfigs({}));
  await fireEvent.press(screen.getByText("密码登录"));
  expect(screen.getByPlaceholderText("请输入密码")).toBeVisible();
});

test("a learner who goes back from a slow sign-in can try again at once, and the last try counts", async () => {
  const { school } = openStores();
  const code = { code: "123456" };
  await school.change({ smsCodes: { "13800000001 login": code, "13800000002 login": code } });
  await openScreen("login");
  // Holds back the first sign-in by ten seconds; the second has its result before that time is
  // over.
  await school.answer({ path: "api/app/login", delay: 10_000 });
  // Hides the imported signIn within this test. It ticks the checkbox on each call, so it needs a
  // page on which the consent isn't given yet.
  const signIn = async (mobile: string) => {
    await fireEvent.press(screen.getByRole("checkbox"));
    await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), mobile);
    await fireEvent.changeText(screen.getByPlaceholderText("请输入验证码"), "123456");
    await press("登录/注册");
  };
  await signIn("13800000001");
  expect(screen.getByRole("button", { name: "登录/注册", busy: true })).toBeTruthy();
  await act(async () => globalRouter.goBack());
  await act(async () => globalRouter.redirect("login"));
  await signIn("13800000002");
  expect(globalStore.accountStore.user_id).toBe(2);
  // Waits until the reply for the first number has come in, which must not replace learner 2.
  await wait(10_000);
  expect(globalStore.accountStore.user_id).toBe(2);
});
