/*
 * Connects a tab of several groups with the bar: its panel edits the choices, and confirming or
 * resetting passes the outcome to `select`.
 */
import { itn } from "../../core/text/dictionary";
import { AbsContent } from "./AbsContent";
import type { MultiTab } from "./filterTabs";
import { chosenIds, groupParams } from "./groupParams";
import { MultiAttrSelectList } from "./MultiAttrSelectList";

export class MultiAttrListContent extends AbsContent<MultiTab> {
  /** Where all groups share the tab's key, only a choice in the first group counts as one. */
  isSelect() {
    const { queryKey, selectIndex } = this.menuData;
    // With a shared key, [-1, 2] is cut to [-1] and counts as nothing chosen; without one the 2
    // counts. An empty list is unselected either way.
    const deciding = queryKey ? selectIndex.slice(0, 1) : selectIndex;
    return deciding.some((index) => index > -1);
  }

  selectText() {
    return this.isSelect() ? itn("filter") : "";
  }

  queryParams() {
    const { data, selectIndex, queryKey } = this.menuData;
    return queryKey
      ? this.createQueryParams(chosenIds(data, selectIndex))
      : groupParams(data, selectIndex);
  }

  override contentPosition() {
    return "right" as const;
  }

  override createView() {
    return (
      <MultiAttrSelectList
        data={this.menuData.data}
        selectIndex={this.menuData.selectIndex}
        onResetCallBack={() => this.select([])}
        onConfirmCallBack={(selection) => this.select(selection)}
      />
    );
  }
}
