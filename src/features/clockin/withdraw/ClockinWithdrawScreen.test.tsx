/*
 * Runs the withdrawal through the whole app against a simulated school: refused amounts, wrong
 * codes, lost and late answers, and a learner without an account. The tests act by visible texts
 * and labels, then check the toast, the screen shown and the records. `school.answer` prepares the
 * answer for a path, so it has to come before the press that sends the request.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";

/** The title of the page has the same text as the button. */
async function submit() {
  await fireEvent.press(screen.getAllByText("提现").at(-1) as never);
  await wait(1200);
}

// The balance is 1034 fen. An amount of 10.35 is one fen too much, while 10.34 equals the balance
// and passes. Without a refusal there must be no toast, and the sheet for the code must be open.
test.each([
  ["", "请输入提现金额"],
  ["1.234", "请输入正确的提现金额"],
  ["10.", "请输入正确的提现金额"],
  ["10.35", "提现金额不得大于10.34"],
  ["10.34", undefined],
])("an amount of %p: %s", async (amount, refusal) => {
  await openAsLearner("clockinWithdraw");
  await fireEvent.changeText(screen.getByLabelText("提现金额"), amount);
  await submit();
  expect(overlays.toast?.text).toBe(refusal);
  expect(screen.queryAllByText("短信验证")).toHaveLength(refusal ? 0 : 1);
});

test("the reward is paid out for a code, and the records below tell of it", async () => {
  const school = await openAsLearner("clockinWithdrawRecord");
  await press("立即提现", "全部提现");
  await submit();
  await press("获取验证码");
  const code = () => screen.getByLabelText("验证码");
  // A plain 0 as data means that the payment was refused. The sheet then stays open with an
  // emptied field, and a second code can succeed.
  await school.answer({ path: "api/app/clockIn/withdrawal/true/1", data: 0 });
  await fireEvent.changeText(code(), "123456");
  await press("确定");
  expect([overlays.toast?.text, code().props.value]).toEqual(["提现失败", ""]);
  await fireEvent.changeText(code(), "123456");
  await press("确定");
  expect([overlays.toast?.text, shown()]).toEqual(["提现成功", "clockinWithdrawRecord"]);
  // By then the notice with the same text is gone.
  await wait(2500);
  expect(screen.getAllByText("提现成功")).toHaveLength(2);
});

test("the code goes to the learner's number, though no answer had brought it when the app was opened", async () => {
  await openAsLearner("clockinWithdraw");
  await press("全部提现");
  // The empty bean takes the number out of the store after the page has loaded; the sheet must
  // show one all the same.
  await act(async () => globalStore.learner.set({ userInfo: new UserInfoBean() }));
  await submit();
  expect(screen.getByText(/^\+86138/)).toBeTruthy();
});

test("a reward whose answer is lost isn't asked for again, nor is the amount lost before that is known", async () => {
  const school = await openAsLearner("clockinWithdrawRecord");
  await press("立即提现", "全部提现");
  await submit();
  await press("获取验证码");
  const confirm = async (code: string) => {
    await fireEvent.changeText(screen.getByLabelText("验证码"), code);
    await press("确定");
  };
  const path = "api/app/clockIn/withdrawal/true/1";
  const lost = { status: 502, text: "" };
  // The school carries out the payment, but its answer is lost. The next three lookups of the
  // records fail too, so the first confirmation can't learn the outcome.
  await school.answer({ path, acts: true, ...lost });
  await school.answer({ path: "api/app/clockIn/withdrawal", times: 3, ...lost });
  await confirm("123456");
  expect([shown(), overlays.toast?.text]).toEqual([
    "clockinWithdraw",
    expect.stringMatching(/可能已经成功/),
  ]);
  // The sheet covers the page, so the field is found only with hidden elements included.
  const amount = screen.getByLabelText("提现金额", { includeHiddenElements: true });
  expect(amount.props.value).toBe("10.34");
  await confirm("654321");
  expect([shown(), screen.queryByText("短信验证")]).toEqual(["clockinWithdrawRecord", null]);
  await wait(2500);
  expect(screen.getAllByText("提现成功")).toHaveLength(2);
  // The second confirmation must find the payment in the records instead of sending another.
  expect(await school.requests("POST", `/${path}`)).toHaveLength(1);
});

test("the records show a withdrawal, even if the learner has gone back to them before its answer came", async () => {
  const school = await openAsLearner("clockinWithdrawRecord");
  await press("立即提现", "全部提现");
  await submit();
  await press("获取验证码");
  await fireEvent.changeText(screen.getByLabelText("验证码"), "123456");
  // The answer takes 5 seconds and the learner goes back meanwhile; waiting 8 seconds lets it
  // arrive and the records load again.
  await school.answer({ path: "api/app/clockIn/withdrawal/true/1", delay: 5000 });
  await press("确定");
  await act(async () => globalRouter.goBack());
  await wait(8000);
  expect([shown(), screen.getAllByText("提现成功").length]).toEqual(["clockinWithdrawRecord", 2]);
});

test("an account is bound first", async () => {
  const { school } = openStores();
  await signIn(school, 2);
  await openScreen("clockinWithdraw");
  // The amount is empty as well, but the missing account is reported first.
  await submit();
  expect(overlays.toast?.text).toBe("请先添加支付宝账号");
  await press("请绑定支付宝账号");
  await fireEvent.changeText(screen.getByLabelText("姓名"), "木易");
  await press("确定");
  expect(overlays.toast?.text).toBe("请输入支付宝账号");
  await fireEvent.changeText(screen.getByLabelText("支付宝"), "muyi@example.com");
  await press("确定");
  await wait(500);
  expect(screen.getByText("muyi@example.com")).toBeTruthy();
});
