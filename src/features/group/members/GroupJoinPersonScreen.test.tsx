/*
 * Opens the list of a group's members and counts who opened it and who joined, by the text after
 * each time.
 */
import { screen } from "@testing-library/react-native";
import { openAsLearner } from "../../../shell/testApp";

test("of the members of a group one has opened it, and the others have joined", async () => {
  await openAsLearner("groupUser", { id: 1 });
  // The pattern is anchored at both ends, so other texts with these words don't count.
  const members = (what: string) =>
    screen.queryAllByText(new RegExp(`^\\d{4}/\\d\\d/\\d\\d \\d\\d:\\d\\d:\\d\\d${what}$`));
  expect([members("开团").length, members("参团").length]).toEqual([1, 1]);
  expect(screen.getAllByLabelText("团长")).toHaveLength(1);
});
