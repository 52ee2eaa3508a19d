import { type TabEntry, TabTable } from "../../core/router/routeTable";
import { YesOrNoEnum } from "../common/constants";
import { globalStore } from "../globalStore";
import type { TabBean } from "../main/mainVocabulary";
import { RouterMappingHelper } from "./RouterMappingHelper";

export interface MainTab {
  /** The route name of the tab, by which others switch to it. */
  name: string;
  entry: TabBean;
  tab: TabEntry;
}

/** The tabs of the school's tab bar. Entries that name no screen of the app get none. */
export function mainTabs(entries = globalStore.mainStore.getNavList()): MainTab[] {
  const names = new Set<string>();
  return entries.flatMap((entry) => {
    const kind = RouterMappingHelper.getRouterByUrl(entry.url.split("?")[0] ?? "");
    const tab = TabTable[kind];
    if (!tab) return [];
    // These may stand beside the plain tab of the same screen, and need another name.
    const isSpecial = entry.url.includes("?") || entry.is_outer === YesOrNoEnum.YES;
    let name = isSpecial ? kind + entry.id : kind;
    while (names.has(name)) name += "_";
    names.add(name);
    return [{ name, entry, tab }];
  });
}
