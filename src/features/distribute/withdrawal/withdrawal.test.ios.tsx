/*
 * Checks the two limits on a distributor's withdrawals: an iPhone shows the balance but no button
 * to withdraw it, and a guest gets no further than the sign-in page when adding an account. Both
 * tests start from a signed-in learner, and the second then swaps that session for a guest's.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalStore } from "../../../school/globalStore";
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";

test("an iPhone shows the balance, and sends elsewhere to withdraw it", async () => {
  await openAsLearner("distributeWithdraw");
  expect(screen.getByText("1298.26")).toBeTruthy();
  expect(screen.queryByText("立即提现")).toBeNull();
  await fireEvent.press(screen.getByLabelText("说明"));
  await wait(500);
  expect(screen.getByText("iOS端不支持提现，请前往其他终端操作")).toBeTruthy();
});

test("a guest, whom no code can reach, signs in before an account is added", async () => {
  const school = await openAsLearner("distributeAlipay");
  const token = await school.openSession(2);
  await act(async () => globalStore.accountStore.loginSuccess(token, 2, true));
  await wait(1000);
  // Both fields take the same text, because they only have to be filled for the press to get as
  // far as the sign-in check.
  for (const label of ["姓名", "支付宝"])
    await fireEvent.changeText(screen.getByLabelText(label), "林小满");
  await press("确定");
  expect(shown()).toBe("login");
});
