/*
 * Renders the filter bar around a small list, taps texts as a user would, and checks what the
 * callback receives and what stays visible. The helpers build new tab records on each call,
 * because choices are written into those records and shared ones would carry a choice from one
 * case to the next. Time is faked, so `press` has to move the clock itself before each tap.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import { CheckedInfo } from "./CheckedInfo";
import { DropdownMenuWrapper } from "./DropdownMenuWrapper";
import type { FilterTab, MultiTab } from "./filterTabs";

const onSelect = jest.fn();
/**
 * Counts the mounts of `List`: its effect has no dependencies, so a second call would mean that
 * the list was mounted anew.
 */
const loads = jest.fn();
function List() {
  useEffect(loads, []);
  return <Text>课程</Text>;
}

const bar = (data?: FilterTab[]) => (
  <DropdownMenuWrapper data={data} onSelectCallBack={onSelect}>
    <List />
  </DropdownMenuWrapper>
);

/**
 * Advances the clock inside `act`, so that state changes made by timers are rendered before the
 * test goes on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
async function press(...texts: string[]) {
  for (const text of texts) {
    // Taps 200 ms apart are dropped, as the quick series below shows; 400 ms lets each one count.
    await wait(400);
    await fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
  }
}
/**
 * Parameters of the latest report, or undefined when there was none.
 */
const params = () => onSelect.mock.lastCall?.[1];

/**
 * An option's id equals its position, so "直播" in `single` is reported as 1.
 */
const options = (...texts: string[]) => texts.map((text, id) => ({ id, text }));
const single = (selectIndex?: number): FilterTab => ({
  tabType: "single",
  title: "类型",
  queryKey: "type",
  selectIndex,
  data: options("全部", "直播", "录播"),
});
const sort = (title: string): FilterTab => ({
  tabType: "sort",
  title,
  queryKey: title,
  selectIndex: -1,
});
const normal = (title: string): FilterTab => ({ tabType: "normal", title, queryKey: title });
/**
 * The parents' ids differ from those of the children, which shows whose id is reported: "会计" gives
 * its own 1, "全部教材" gives the parent's 5.
 */
const double = (): FilterTab => ({
  tabType: "double",
  title: "分类",
  queryKey: "id",
  selectIndex: new CheckedInfo(),
  data: [
    { id: 5, text: "教材", children: options("全部教材", "会计") },
    { id: 6, text: "文具" },
  ],
});
/**
 * With a `queryKey` the ids of all groups are joined under it, as in "1,2"; without one each group
 * reports under its own key.
 */
const multi = (queryKey: string | undefined, selectIndex: number[]): MultiTab => ({
  tabType: "multi",
  title: "属性",
  queryKey,
  selectIndex,
  data: [
    { text: "年级", queryKey: "grade", children: options("高一", "高二") },
    { text: "科目", queryKey: "subject", children: options("语文", "数学", "英语") },
  ],
});

beforeEach(() => {
  jest.useFakeTimers();
  onSelect.mockReset();
  loads.mockReset();
});
afterEach(() => jest.useRealTimers());

// Each row holds a name, the tabs, the texts to tap in order and the parameters expected last. In
// the row of the chip tapped twice, "英语" starts chosen at index 2, so three taps take it to -1, 2
// and -1, and only the 1 of "高二" is left to report.
test.each<[string, FilterTab[], string[], object]>([
  ["an option", [single(), sort("价格")], ["类型", "直播"], { type: 1 }],
  [
    "the same option again",
    [single(), sort("价格")],
    ["类型", "直播", "类型", "直播"],
    { type: 1 },
  ],
  ["a child", [double()], ["分类", "会计"], { id: 1 }],
  ["the child that stands for all", [double()], ["分类", "全部教材"], { id: 5 }],
  ["a parent without children", [double()], ["分类", "文具"], { id: 6 }],
  ["descending first", [sort("价格")], ["价格"], { 价格: "desc" }],
  [
    "two orders",
    [sort("价格"), sort("销量")],
    ["价格", "价格", "销量"],
    { 价格: "asc", 销量: "desc" },
  ],
  ["one of the plain tabs", [normal("时间"), normal("热度")], ["时间", "热度"], { 热度: 1 }],
  ["groups", [multi("attr", [-1, -1])], ["属性", "高二", "英语", "确定"], { attr: "1,2" }],
  [
    "a chip tapped twice",
    [multi("attr", [1, 2])],
    ["属性", "英语", "英语", "英语", "确定"],
    { attr: "1" },
  ],
  ["without the first group", [multi("attr", [])], ["属性", "英语", "确定"], {}],
  ["groups with keys", [multi(undefined, [])], ["属性", "英语", "确定"], { subject: 2 }],
  ["a reset", [multi("attr", [1, 2])], ["属性", "重置"], {}],
])("reports %s", async (_, tabs, presses, expected) => {
  await render(bar(tabs));
  await press(...presses);
  expect(params()).toEqual(expected);
  // Gives a closing panel time to finish before its confirm button is looked for.
  await wait(400);
  expect(screen.queryByText("确定")).toBeNull();
});

test("writes the choices into the screen's records, and reports the whole bar", async () => {
  const tabs = [single(), double(), sort("价格")];
  await render(bar(tabs));
  await press("类型", "录播", "分类", "会计");
  // "录播" is at index 2, and "会计" is child 1 of parent 0. The untouched sort tab keeps its place as
  // -1 in the selections but adds no parameter.
  expect(onSelect).toHaveBeenLastCalledWith([2, new CheckedInfo(0, 1), -1], { type: 2, id: 1 });
  expect(tabs[0]?.selectIndex).toBe(2);
});

test("chips that were tapped in a dismissed panel go along with the next report", async () => {
  await render(bar([multi("attr", [0, -1]), sort("价格")]));
  // The array has one entry for each group, so the panel changes it in place: "高二" makes it [1,
  // -1]. The second tap on "属性" closes the panel without a report.
  await press("属性", "高二", "属性");
  expect(onSelect).not.toHaveBeenCalled();
  await press("价格");
  expect(params()).toEqual({ attr: "1", 价格: "desc" });
});

test("an order changes under an open panel, a plain tab closes it", async () => {
  await render(bar([single(), sort("价格"), normal("热度")]));
  await press("类型", "价格");
  expect(screen.getByText("录播")).toBeTruthy();
  await press("热度");
  expect(screen.queryByText("录播")).toBeNull();
  expect(params()).toEqual({ 价格: "desc", 热度: 1 });
});

test("the later taps of a quick series count for nothing", async () => {
  await render(bar([sort("价格")]));
  await press("价格");
  // The last tap comes 400 ms after the first but only 200 ms after the second, and still doesn't
  // count: an ignored tap starts the pause again.
  for (let tap = 0; tap < 2; tap++) {
    await wait(200);
    await fireEvent.press(screen.getByText("价格"));
  }
  expect(onSelect).toHaveBeenCalledTimes(1);
});

test("tabs that arrive late leave the list as it is", async () => {
  // Goes from no tabs to two and then to a single one, which shows its options side by side; the
  // list has to stay mounted through all three.
  await render(bar());
  expect(screen.queryByText("类型")).toBeNull();
  await screen.rerender(bar([single(), sort("价格")]));
  expect(screen.getByText("类型")).toBeTruthy();
  await screen.rerender(bar([single()]));
  expect(screen.getByText("录播")).toBeTruthy();
  expect(loads).toHaveBeenCalledTimes(1);
});

test("a single tab shows its options, and reports only a change", async () => {
  // Index 1 is "直播", so tapping it changes nothing. "全部" then checks that an id of 0 is sent and
  // not taken for an empty value.
  await render(bar([single(1)]));
  await press("直播");
  expect(onSelect).not.toHaveBeenCalled();
  await press("全部");
  expect(onSelect).toHaveBeenCalledWith([0], { type: 0 });
});
