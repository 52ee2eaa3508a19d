/*
 * Leaves a group in the learner's own list and counts the rows: the row stays with its button
 * changed, and goes once the tabs were switched there and back.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, press, wait } from "../../../shell/testApp";

test("a group that was left stays among the learner's own until they load again", async () => {
  await openAsLearner("communityGroup");
  await press("我的圈子");
  // Counts the buttons of both kinds, one for each row; the anchors keep longer texts out.
  const rows = () => screen.getAllByText(/^(已加入|加入)$/).length;
  const joined = () => screen.getAllByText("已加入");
  const before = [rows(), joined().length];
  await fireEvent.press(joined().at(-1) as ReturnType<typeof joined>[0]);
  await wait(1000);
  expect([rows(), joined().length + 1]).toEqual(before);
  await press("全部圈子", "我的圈子");
  expect(rows()).toBe((before[0] ?? 0) - 1);
});
