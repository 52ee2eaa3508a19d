/*
 * Checks what the forms do when a change gets no usable answer. In the first test the school does
 * carry out the change and only its reply is lost, so the page has to close with the right
 * message. In the second nothing proves that the account is closed, so the learner stays on the
 * page and signed in. Both wait long enough after opening the page for the profile to be asked for
 * again.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import type { RouteName, RouteParams } from "../../../core/router/routes";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, shown, wait } from "../../../shell/testApp";

/**
 * In order: the page, its parameters, the path whose answer is lost, the texts to type by field,
 * the button to press, and the toast expected at the end.
 */
type Case = [RouteName, RouteParams, string, Record<string, string>, string, string];

test.each<Case>([
  [
    "realName",
    {},
    "api/app/setAuthInfo",
    { 真实姓名: "木易", 身份证号: "110101199001010011" },
    "保存",
    "实名认证成功",
  ],
  ["feedback", {}, "api/app/feedback", { 意见反馈: "字太小" }, "提交反馈", "反馈成功"],
  [
    "confirmCancellation",
    { code: "123456" },
    "api/app/cancel/account",
    {},
    "确认注销",
    "账号已注销",
  ],
  [
    "passWord",
    { setPwd: true },
    "api/app/password",
    { 请输入验证码: "123456", 请输入新密码: "Neu-5678" },
    "确认",
    // The school ends all sessions with the old password.
    "登录已过期，请重新登录",
  ],
])("%s: what the school has done without an answer isn't sent a second time", async (...one) => {
  const [name, params, path, fields, submit, told] = one;
  const { school } = openStores();
  await signIn(school, 2);
  const mobile = "13800000002";
  // The school files its codes by number and purpose, for example "13800000002 getPassword".
  // `sent_at` is in seconds, hence the division of the milliseconds by 1000.
  const codes = ["cancelAccount", "getPassword"].map((sms_type) => [
    `${mobile} ${sms_type}`,
    { mobile, sms_type, code: "123456", sent_at: Date.now() / 1000 },
  ]);
  await school.change({ smsCodes: Object.fromEntries(codes) });
  await openScreen(name, params);
  // Just after a sign-in the learner's own page wouldn't ask anything, and so not learn that the session is over.
  await wait(5000);
  // A key is tried as an accessibility label first and as a placeholder second, because not all of
  // these fields are found by a label.
  for (const [label, text] of Object.entries(fields))
    await fireEvent.changeText(
      screen.queryByLabelText(label) ?? screen.getByPlaceholderText(label),
      text,
    );
  // With `acts` the school makes the change before it replies with an empty 502, which is what the
  // page sees of a lost answer.
  await school.answer({ path, acts: true, status: 502, text: "" });
  await fireEvent.press(screen.getByRole("button", { name: submit }));
  await wait(1200);
  expect(overlays.toast?.text).toBe(told);
  // The toast alone wouldn't show that the form is gone. While it stays open, the learner could
  // send it again.
  expect(shown()).not.toBe(name);
});

// The replies are those to the question about the profile that follows the lost answer. Neither an
// empty 502 nor a refusal with another message says anything about the account.
test.each([
  ["is silent", { status: 502, text: "" }],
  ["refuses to tell", { code: 201, msg: "系统繁忙" }],
])("an account isn't taken for closed when the school %s", async (_, reply) => {
  const { school } = openStores();
  await signIn(school, 2);
  await openScreen("confirmCancellation", { code: "123456" });
  await wait(5000);
  // Without `acts`, unlike above: the account still exists.
  await school.answer({ path: "api/app/cancel/account", status: 502, text: "" });
  await school.answer({ path: "api/app/userInfo", ...reply });
  await fireEvent.press(screen.getByRole("button", { name: "确认注销" }));
  await wait(1200);
  expect([shown(), globalStore.accountStore.isLogin]).toEqual(["confirmCancellation", true]);
});
