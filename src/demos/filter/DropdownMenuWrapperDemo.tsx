/*
 * Feeds the ready-made filter bar with sample tabs of four kinds and ignores what is selected.
 */
import { useState } from "react";
import { DropdownMenuWrapper } from "../../ui/filter/DropdownMenuWrapper";
import { type FilterTab, SORT_STATUS } from "../../ui/filter/filterTabs";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { GROUPS } from "./sampleGroups";

/**
 * Builds new tab objects on each call; only `GROUPS` is shared between them.
 */
const tabs = (): FilterTab[] => [
  {
    tabType: "single",
    title: "tab1",
    data: [
      { id: 8, text: "test" },
      { id: 9, text: "test2" },
    ],
    selectIndex: 1,
    queryKey: "courseType",
  },
  { tabType: "normal", title: "tabxx", selectIndex: 0, queryKey: "normalKey" },
  { tabType: "normal", title: "tabxx2", selectIndex: 0, queryKey: "normalKey2" },
  { tabType: "multi", title: "tab3", data: GROUPS, selectIndex: [1, 0], queryKey: "attr" },
  // The bar has no room for this one.
  { tabType: "sort", title: "价格", selectIndex: SORT_STATUS.INIT, queryKey: "sortBy" },
];

/** The filter of the lists, with a tab of every kind. */
export default function DropdownMenuWrapperDemo() {
  // React calls `tabs` for the initial state and keeps the result, so the wrapper gets the same
  // array on later renders instead of a new one each time.
  const [data] = useState(tabs);
  return wrapWithSafe(<DropdownMenuWrapper data={data} onSelectCallBack={() => {}} />);
}
