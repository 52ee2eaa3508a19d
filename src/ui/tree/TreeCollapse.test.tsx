import { fireEvent, render, screen } from "@testing-library/react-native";
import { roundCorners } from "./band";
import { practiseMapManager, SWITCH_THREE_LEVEL_LIST } from "./practiseMapManager";
import { TreeCollapse } from "./TreeCollapse";

interface Point {
  id: number;
  name: string;
  parent_id: number;
  children: Point[];
}

/** One node below the other, as deep as there are names. */
const chain = ([name, ...rest]: string[], id = 1): Point[] =>
  name ? [{ id, name, parent_id: id - 1, children: chain(rest, id + 1) }] : [];

const press = (text: string) => fireEvent.press(screen.getByText(text));

test("rows open level by level; a node at the deepest level or without children is entered", async () => {
  const onEnter = jest.fn();
  const [root] = chain(["一", "二", "三", "四", "五", "六"]);
  if (!root) throw new Error();
  await render(<TreeCollapse datas={root} index={0} totalNum={1} onEnter={onEnter} />);
  for (const name of ["一", "二", "三"]) await press(name);
  expect(practiseMapManager.get(SWITCH_THREE_LEVEL_LIST)).toHaveLength(1);
  await press("四");
  expect(onEnter).not.toHaveBeenCalled();
  await press("五");
  expect(screen.queryByText("六")).toBeNull();
  await fireEvent.press(screen.getByLabelText("进入二"));
  expect(onEnter.mock.calls.map(([node]) => node.name)).toEqual(["五", "二"]);
  await press("三");
  expect(practiseMapManager.get(SWITCH_THREE_LEVEL_LIST)).toEqual([]);
});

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
  const plain = { level: 4, maxLevel: 5, index: 0, totalNum: 3, isOpen: false };
  expect(roundCorners({ ...plain, isParentLast: false, ...row })).toEqual({ top, bottom });
});
