/*
 * Puts a two-level list behind a filter tab. A press in the list goes through `select`, which
 * stores the indexes and reports back; the tab's text and query value are then read from the
 * option those indexes point to.
 */
import { AbsContent } from "./AbsContent";
import { CheckedInfo } from "./CheckedInfo";
import { DoubleSelectList } from "./DoubleSelectList";
import { type DoubleTab, type FilterOption, titleOf } from "./filterTabs";

export class DoubleListContent extends AbsContent<DoubleTab> {
  /** A child with the id 0, "all", stands for its parent. */
  private selectInfo(): FilterOption | undefined {
    // With -1 both lookups give undefined, so there is no option, no text and no query.
    const { leftIndex, rightIndex } = this.menuData.selectIndex;
    const parent = this.menuData.data[leftIndex];
    const child = parent?.children?.[rightIndex];
    return child && child.id !== 0 ? child : parent;
  }

  isSelect() {
    return this.menuData.selectIndex.leftIndex > -1;
  }

  selectText() {
    const option = this.selectInfo();
    return option ? titleOf(option) : "";
  }

  queryParams() {
    return this.createQueryParams(this.selectInfo()?.id);
  }

  override createView() {
    const { data, selectIndex } = this.menuData;
    return (
      <DoubleSelectList
        listData={data}
        checkLeftIndex={selectIndex.leftIndex}
        checkRightIndex={selectIndex.rightIndex}
        onClickLeftItem={(index) => {
          // A parent with children only unfolds them; the choice waits for a child.
          if (!data[index]?.children?.length) this.select(new CheckedInfo(index));
        }}
        onClickRightItem={(info) => this.select(info)}
      />
    );
  }
}
