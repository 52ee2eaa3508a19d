import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, wait } from "../../../shell/testApp";

test("two quick presses add two pieces, however late the price comes", async () => {
  const school = await openAsLearner("payConfirm", { id: 602, type: 12 });
  await school.answer({ path: "api/app/order/shopInfo", delay: 3000, times: 2 });
  await fireEvent.press(screen.getByLabelText("增加"));
  await fireEvent.press(screen.getByLabelText("增加"));
  expect(screen.getByText("x3")).toBeVisible();
  await wait(4000);
  expect(screen.getByText("x3")).toBeVisible();
});
