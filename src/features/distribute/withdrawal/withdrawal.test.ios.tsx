import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, wait } from "../../../shell/testApp";

test("an iPhone shows the balance, and sends elsewhere to withdraw it", async () => {
  await openAsLearner("distributeWithdraw");
  expect(screen.getByText("1298.26")).toBeTruthy();
  expect(screen.queryByText("立即提现")).toBeNull();
  await fireEvent.press(screen.getByLabelText("说明"));
  await wait(500);
  expect(screen.getByText("iOS端不支持提现，请前往其他终端操作")).toBeTruthy();
});
