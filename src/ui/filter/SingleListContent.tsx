/*
 * Answers for a tab with one list whether something is chosen, what it is called and which request
 * parameters follow, all of it derived from the selectIndex in the tab's own record.
 */
import { AbsContent } from "./AbsContent";
import { type SingleTab, titleOf } from "./filterTabs";
import { SingleSelectList } from "./SingleSelectList";

export class SingleListContent extends AbsContent<SingleTab> {
  private get selectIndex() {
    return this.menuData.selectIndex ?? -1;
  }

  private selectInfo() {
    // At -1 the lookup gives undefined, which selectText turns into an empty string and
    // queryParams into a missing id.
    return this.menuData.data[this.selectIndex];
  }

  isSelect() {
    return this.selectIndex > -1;
  }

  selectText() {
    const option = this.selectInfo();
    return option ? titleOf(option) : "";
  }

  queryParams() {
    return this.createQueryParams(this.selectInfo()?.id);
  }

  override createView() {
    return (
      <SingleSelectList
        data={this.menuData.data.map(titleOf)}
        selectIndex={this.selectIndex}
        onItemClick={(index) => this.select(index)}
      />
    );
  }
}
