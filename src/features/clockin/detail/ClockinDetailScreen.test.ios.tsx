/*
 * Checks that the page on iOS shows neither bonus nor price, and offers no way to join the paid
 * challenge 2.
 */
import { screen } from "@testing-library/react-native";
import { openAsLearner } from "../../../shell/testApp";

test.each([
  [2, []],
  [3, ["立即打卡"]],
  [1, ["立即参加"]],
])("iOS neither speaks of money nor takes any: challenge %d offers %j", async (id, buttons) => {
  await openAsLearner("clockinDetail", { id });
  const texts = screen.queryAllByText(/奖金$|参与价格|立即/).map(({ props }) => props.children);
  expect(texts).toEqual(buttons);
});
