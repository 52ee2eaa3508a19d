import type { Id } from "../../core/beans";
import { itn } from "../../core/text/dictionary";
import type { AbsContent } from "./AbsContent";
import type { CheckedInfo } from "./CheckedInfo";

/** What a screen tells the filter bar, which writes the choices back into the same records. */

export type QueryParams = Record<string, number | string>;

export interface FilterOption {
  id: Id;
  title?: string;
  text?: string;
}

export interface FilterParent extends FilterOption {
  children?: readonly FilterOption[];
}

export interface FilterGroup {
  text?: string;
  title?: string;
  attr?: string;
  children: readonly FilterOption[];
  /** The request parameter of this group, where its tab has none for all of them. */
  queryKey?: string;
}

export const SORT_STATUS = { INIT: -1, DOWN: 0, UP: 1 } as const;
export type SortStatus = (typeof SORT_STATUS)[keyof typeof SORT_STATUS];

interface TabBase {
  /** Stays on the tab whatever is chosen. */
  title: string;
  /** The request parameter that the choice fills. */
  queryKey?: string;
  /** Gives the parameters in place of the tab's kind. */
  queryParams?: (tab: FilterTab) => QueryParams;
  /** A kind of the screen's own. */
  implClass?: new (
    tab: never,
    onSelectCallBack: () => void,
  ) => AbsContent;
}

/** One option of a list. */
export interface SingleTab extends TabBase {
  tabType: "single";
  data: readonly FilterOption[];
  selectIndex?: number;
}

/** One option of a list in two levels. */
export interface DoubleTab extends TabBase {
  tabType: "double";
  data: readonly FilterParent[];
  selectIndex: CheckedInfo;
}

/** At most one option of each group; -1 stands for none. */
export interface MultiTab extends TabBase {
  tabType: "multi";
  data: readonly FilterGroup[];
  selectIndex: number[];
}

/** Turns between descending and ascending. */
export interface SortTab extends TabBase {
  tabType: "sort";
  selectIndex: SortStatus;
}

/** Chosen (1) or not (0); of all tabs of this kind only one is chosen. */
export interface NormalTab extends TabBase {
  tabType: "normal";
  selectIndex?: 0 | 1;
}

export type FilterTab = SingleTab | DoubleTab | MultiTab | SortTab | NormalTab;

/** The entries of a vocabulary. */
export const optionsOf = (names: Record<number, string>): FilterOption[] =>
  Object.entries(names).map(([id, title]) => ({ id: Number(id), title }));

/** A tab with one choice among `options`, or none. */
export const choiceTab = (
  title: string,
  queryKey: string,
  options: readonly FilterOption[],
): SingleTab => ({
  tabType: "single",
  title,
  queryKey,
  selectIndex: -1,
  data: [{ id: 0, title: "全部" }, ...options],
});

export const titleOf = ({ title, text }: FilterOption): string => title || text || "";

export const textOf = ({ text, title, attr }: Omit<FilterGroup, "children">): string =>
  text || title || attr || "";

export const TAB_MAX_NUMS = 4;

/** Puts the lists that find no room on the bar into one last tab. */
export function foldTabs(tabs: readonly FilterTab[], tabLimit = 0): readonly FilterTab[] {
  const limit = Math.max(2, tabLimit || TAB_MAX_NUMS);
  if (tabs[limit]?.tabType !== "single") return tabs.slice(0, limit);

  const folded = tabs.slice(limit - 1).filter((tab) => tab.tabType === "single");
  return [
    ...tabs.slice(0, limit - 1),
    {
      tabType: "multi",
      title: itn("filter"),
      data: folded.map(({ title, data, queryKey }) => ({ text: title, children: data, queryKey })),
      selectIndex: folded.map(({ selectIndex = -1 }) => selectIndex),
    },
  ];
}
