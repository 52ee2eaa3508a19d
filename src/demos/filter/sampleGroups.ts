import type { FilterGroup } from "../../ui/filter/filterTabs";

/** Groups of chips. */
export const GROUPS: FilterGroup[] = [
  {
    text: "22312",
    children: [2, 3, 4, 5, 6].map((id) => ({ id, text: `测试${id - 1}` })),
  },
  { text: "3", children: [{ id: 7, text: "测试2" }] },
];
