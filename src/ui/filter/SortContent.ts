/*
 * Drives a tab that has no list to open: a press on it flips the sort direction.
 */
import { AbsContent, ARROW_UI_STATUS } from "./AbsContent";
import { SORT_STATUS, type SortTab } from "./filterTabs";

export class SortContent extends AbsContent<SortTab> {
  private getSortRule() {
    // INIT counts as "asc" here, just like UP.
    return this.menuData.selectIndex === SORT_STATUS.DOWN ? "desc" : "asc";
  }

  isSelect() {
    return this.menuData.selectIndex !== SORT_STATUS.INIT;
  }

  selectText() {
    return this.isSelect() ? this.menuData.title : "";
  }

  queryParams() {
    return this.createQueryParams(this.getSortRule());
  }

  override arrowUiStatus() {
    return ARROW_UI_STATUS.DOUBLE;
  }

  override onTabPress() {
    const { DOWN, UP } = SORT_STATUS;
    // From INIT the presses give DOWN, UP, DOWN and so on; none leads back to INIT.
    this.select(this.menuData.selectIndex === DOWN ? UP : DOWN);
  }
}
