/*
 * Makes the plain tabs of a bar exclude each other: a tap on one clears them all and then selects
 * its own, with 1 for selected.
 */
import { runInAction } from "mobx";
import { AbsContent, ARROW_UI_STATUS } from "./AbsContent";
import type { FilterTab, NormalTab } from "./filterTabs";

export class NormalContent extends AbsContent<NormalTab> {
  isSelect() {
    return this.menuData.selectIndex === 1;
  }

  selectText() {
    return this.isSelect() ? this.menuData.title : "";
  }

  queryParams() {
    return this.createQueryParams(1);
  }

  override arrowUiStatus() {
    return ARROW_UI_STATUS.NONE;
  }

  /**
   * The loop clears this tab too, so `select(1)` must follow it. Tabs of other types keep their
   * choices.
   */
  override onTabPress(tabs: readonly FilterTab[]) {
    runInAction(() => {
      for (const tab of tabs) if (tab.tabType === "normal") tab.selectIndex = 0;
    });
    this.select(1);
  }
}
