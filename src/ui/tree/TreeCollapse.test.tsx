/*
 * Checks the tree by pressing its rows, and the rounding of its band both on rendered rows and
 * through roundCorners alone. The trees are built by small helpers, so the names in a test show
 * the depth.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { roundCorners } from "./band";
import { TreeCollapse } from "./TreeCollapse";

interface Point {
  id: number;
  name: string;
  children: Point[];
}

/** One node below the other, as deep as there are names. */
const chain = ([name, ...rest]: string[], id = 1): Point[] =>
  name ? [{ id, name, children: chain(rest, id + 1) }] : [];

const press = (text: string) => fireEvent.press(screen.getByText(text));

// The chain is one level deeper than the tree can show. Pressing the fourth name opens it, while
// the fifth is entered although it has a child, so the sixth never appears. The arrow enters even
// an open node, and folding the third hides what is below it.
test("rows open level by level; a node at the deepest level or without children is entered", async () => {
  const onEnter = jest.fn();
  const [root] = chain(["一", "二", "三", "四", "五", "六"]);
  // Narrows the type, as the first element of an array may be undefined.
  if (!root) throw new Error();
  await render(<TreeCollapse nodes={[root]} onEnter={onEnter} />);
  for (const name of ["一", "二", "三"]) await press(name);
  await press("四");
  expect(onEnter).not.toHaveBeenCalled();
  await press("五");
  expect(screen.queryByText("六")).toBeNull();
  await fireEvent.press(screen.getByLabelText("进入二"));
  expect(onEnter.mock.calls.map(([node]) => node.name)).toEqual(["五", "二"]);
  await press("三");
  expect(screen.queryByText("四")).toBeNull();
});

test("the band ends below the last row of all", async () => {
  // The code of the first character serves as id, so the names must differ in it for the paths to
  // differ.
  const node = (name: string, children: object[] = []) => ({
    id: name.charCodeAt(0),
    name,
    children,
  });
  const deepest = ["戊", "己"].map((name) => node(name));
  const root = node("甲", [node("乙", [node("丙", [node("丁"), node("末", deepest)])])]);
  await render(<TreeCollapse nodes={[root]} onEnter={jest.fn()} />);
  for (const name of ["甲", "乙", "丙", "末"]) await press(name);
  // Climbs from the name to the nearest view with a left margin, which is the row with the band,
  // and looks for the rounded corner there.
  const endsBand = (name: string) => {
    let view = screen.getByText(name).parent;
    while (view && !("marginLeft" in StyleSheet.flatten(view.props.style ?? {})))
      view = view.parent;
    return "borderBottomLeftRadius" in StyleSheet.flatten(view?.props.style);
  };
  // The open 末 is last on its level but hands the corner on to its own last child, 己.
  expect(["丁", "末", "戊", "己"].map(endsBand)).toEqual([false, false, false, true]);
});

// Each case lists what differs from the plain row, the first of three on level 4. Index 2 is
// therefore the last one: folded it is rounded below, open it is not.
test.each([
  ["an only child, open", { totalNum: 1, isOpen: true }, true, false],
  ["an only child, folded", { totalNum: 1 }, true, true],
  ["an only child, deepest", { totalNum: 1, level: 5 }, false, true],
  ["the last, folded", { index: 2 }, false, true],
  ["the last, open", { index: 2, isOpen: true }, false, false],
  ["the last of a last, deepest", { index: 2, level: 5, isParentLast: true }, false, true],
  ["the last of others, deepest", { index: 2, level: 5 }, false, false],
  ["the first", {}, true, false],
  ["the first, deepest", { level: 5 }, false, false],
  ["one between", { index: 1 }, false, false],
])("the band of %s", (_, row, top, bottom) => {
  const plain = { level: 4, index: 0, totalNum: 3, isOpen: false };
  expect(roundCorners({ ...plain, isParentLast: false, ...row })).toEqual({ top, bottom });
});
