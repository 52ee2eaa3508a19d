import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { PanelPosition } from "./FilterPanel";
import type { FilterTab, QueryParams } from "./filterTabs";

export const ARROW_UI_STATUS = { SINGLE: 0, DOUBLE: 1, NONE: 2 } as const;
export type ArrowStatus = (typeof ARROW_UI_STATUS)[keyof typeof ARROW_UI_STATUS];

/** What stands behind a tab of the filter bar: its choice, its panel and its share of the request. */
export abstract class AbsContent<Tab extends FilterTab = FilterTab> {
  constructor(
    readonly menuData: Tab,
    /** Closes the panel and reports the choices of the whole bar. */
    private readonly onSelectCallBack: () => void,
  ) {}

  abstract isSelect(): boolean;

  /** Names the choice; empty while there is none. */
  abstract selectText(): string;

  abstract queryParams(): QueryParams;

  /** A tab without a panel acts when it is pressed. */
  createView(): ReactNode {
    return null;
  }

  onTabPress(_tabs: readonly FilterTab[]): void {}

  contentPosition(): PanelPosition {
    return "top";
  }

  arrowUiStatus(): ArrowStatus {
    return ARROW_UI_STATUS.SINGLE;
  }

  /** In an action, since the record may be part of a store. */
  protected select(selectIndex: Tab["selectIndex"]): void {
    runInAction(() => {
      this.menuData.selectIndex = selectIndex;
    });
    this.onSelectCallBack();
  }

  protected createQueryParams(value: number | string | undefined): QueryParams {
    const { queryKey } = this.menuData;
    return this.isSelect() && queryKey && value !== undefined ? { [queryKey]: value } : {};
  }
}
