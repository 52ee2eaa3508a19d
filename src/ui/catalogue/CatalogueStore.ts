import { observable } from "mobx";
import { makeStore } from "../../core/makeStore";
import { CommonApi } from "../../school/common/CommonApi";
import type { AttributeBean } from "../../school/common/commonBeans";
import type { FilterOption, QueryParams } from "../filter/filterTabs";
import { attributeGroups, chosenIds } from "../filter/groupParams";
import type { FilterData } from "../filter/PractiseFilterView";

/** One way to sort a list. */
export class CourseListSortBean {
  title = "";
  /** What the school is asked for as `order_by`. */
  id = 0;
  /** The same the other way round, for a second press; -1 where there is none. */
  twoId = -1;
}

const sort = (title: string, id: number, twoId = -1): CourseListSortBean => ({ title, id, twoId });

export const SORTS = [sort("综合", 0), sort("最新", 1), sort("最热", 2), sort("价格", 3, 4)];

const ALL = { id: 0, text: "全部" };

/**
 * What a list of the catalogue shows: the values of the school's first attribute are its tabs, all attributes its
 * filter, whose first group follows the tabs.
 */
export class CatalogueStore {
  tabs: readonly FilterOption[] = [ALL];
  /** The attributes have come, or won't come; until then the tabs are not complete. */
  isReady = false;
  filterData: FilterData = { data: [{ ...ALL, children: [ALL] }], selectIndex: [0] };
  currentSortId = 0;
  currentListNumber = 0;
  /** The chosen values of all attributes but the first, joined; none until the learner has chosen something. */
  private filterIds: string | undefined;

  /** `attributeKind` is a `ModuleTypeEnum` value. */
  constructor(private readonly attributeKind: number) {
    makeStore(this, { filterData: observable });
  }

  /** The list of everything needn't wait for the attributes. */
  loadClassify(): void {
    CommonApi.getAttrs(this.attributeKind).then(this.setAttributes, this.setReady);
  }

  private setReady(): void {
    this.isReady = true;
  }

  /** What the learner chose before the attributes came, or came again, stays chosen. */
  private setAttributes(attributes: AttributeBean[]): void {
    const [first, ...others] = attributeGroups(attributes);
    const tabs = [ALL, ...(first?.children ?? [])];
    this.tabs = tabs;
    this.filterData.data = [{ text: first?.text ?? ALL.text, children: tabs }, ...others];
    this.isReady = true;
    const [, ...chosen] = this.filterData.selectIndex;
    this.select(Math.min(this.currentListNumber, tabs.length - 1), chosen);
  }

  private select(tab: number, chosen: readonly number[]): void {
    const [, ...others] = this.filterData.data;
    this.currentListNumber = tab;
    this.filterData.selectIndex = [tab, ...others.map((_, index) => chosen[index] ?? -1)];
    if (this.filterIds !== undefined) this.filterIds = chosenIds(others, chosen);
  }

  setCurrentListNumber(tab: number): void {
    this.currentListNumber = tab;
    this.filterData.selectIndex = [tab, ...this.filterData.selectIndex.slice(1)];
    this.filterIds ??= "";
  }

  /** The learner has confirmed the filter; a reset gives an empty selection. */
  setFilter(selection: readonly number[]): void {
    const [tab = 0, ...chosen] = selection;
    this.filterIds = "";
    this.select(Math.max(0, tab), chosen);
  }

  setCurrentSortId({ id, twoId }: CourseListSortBean): void {
    this.currentSortId = this.currentSortId === id && twoId !== -1 ? twoId : id;
  }

  /** The attributes by which the list of a tab is asked for. */
  attributeParams(tab: number): QueryParams {
    if (this.filterIds === undefined && tab === 0) return {};
    const id = this.tabs[tab]?.id ?? 0;
    return { attr_val_id: this.filterIds ? `${id},${this.filterIds}` : id };
  }
}
