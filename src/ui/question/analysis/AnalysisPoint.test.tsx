/*
 * Renders the points in each accepted shape and compares the chips, in order, with the names
 * expected.
 */
import { render, screen } from "@testing-library/react-native";
import { itn } from "../../../core/text/dictionary";
import { AnalysisPoint } from "./AnalysisPoint";

test.each([
  ["a path", "会计/资产", ["会计", "资产"]],
  [
    "a list of paths and names",
    [{ point_name: "会计/资产" }, "负债/短期"],
    ["会计", "资产", "负债/短期"],
  ],
  ["records without a name", [{ id: 1 }, {}], []],
  ["something else", { id: 1 }, []],
])("%s", async (_, points, chips) => {
  await render(<AnalysisPoint points={points} />);
  // The pattern needs one character other than ">", so the arrows between steps drop out; the
  // heading is filtered below.
  const texts = screen.queryAllByText(/[^>]/).map(({ props }) => props.children);
  expect(texts.filter((text) => text !== itn("point"))).toEqual(chips);
});
