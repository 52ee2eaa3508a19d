/*
 * Checks how lists without room are folded into one last tab, and how choices in groups turn into
 * request parameters.
 */
import { type FilterTab, foldTabs } from "./filterTabs";
import { groupParams } from "./groupParams";

const KINDS: Record<string, FilterTab> = {
  single: { tabType: "single", title: "列表", data: [], selectIndex: 0 },
  sort: { tabType: "sort", title: "价格", selectIndex: -1 },
};

// A limit of 0 or none means four tabs, and 1 is raised to 2. In the last row the fold starts at
// the third tab and takes up the two lists from there on, but neither sort tab.
test.each([
  ["single single single single", undefined, "列表 列表 列表 列表"],
  ["single single single single single", 0, "列表 列表 列表 筛选0,0"],
  ["single single single single single", 3, "列表 列表 筛选0,0,0"],
  ["single single single", 1, "列表 筛选0,0"],
  ["single single single single sort", undefined, "列表 列表 列表 列表"],
  ["single single sort single sort single", 3, "列表 列表 筛选0,0"],
])("%s with room for %p become %s", (kinds, limit, expected) => {
  const tabs = kinds.split(" ").map((kind) => KINDS[kind] as FilterTab);
  // Adding the array to the title joins its indexes with commas, as in 筛选0,0.
  const shown = foldTabs(tabs, limit).map(({ tabType, title, selectIndex }) =>
    tabType === "multi" ? title + selectIndex : title,
  );
  expect(shown.join(" ")).toBe(expected);
});

test("choices in groups go under the groups' keys", () => {
  const group = (queryKey: string | undefined, ...ids: number[]) => ({
    queryKey,
    children: ids.map((id) => ({ id })),
  });
  const groups = [
    group("attr_val_id", 4, 5),
    group("grade_id", 3),
    group("attr_val_id", 7),
    group("grade_id", 8),
    group(undefined, 9),
    group("subject_id", 2),
  ];
  // 5 and 7 share the joined key, 8 replaces 3, 9 has no key and -1 chooses nothing.
  expect(groupParams(groups, [1, 0, 0, 0, 0, -1])).toEqual({ attr_val_id: "5,7", grade_id: 8 });
});
