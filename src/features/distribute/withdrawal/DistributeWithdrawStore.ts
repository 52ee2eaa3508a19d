import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { answersInOrder } from "../../../core/answersInOrder";
import { formatDateSecond } from "../../../core/dates/ranges";
import { schoolNow } from "../../../core/dates/timeManager";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeWithdrawBean } from "../../../school/distribute/distributeBeans";
import { DistributorGroup } from "./payout";

export const FilterType = { YEAR: 1, MONTH: 2 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** What can be withdrawn, and the withdrawals of a year or a month. */
export class DistributeWithdrawStore {
  /** None until it has come. */
  info: DistributeWithdrawBean | undefined;
  filterType: FilterType = FilterType.YEAR;
  currentDate = new Date(schoolNow() * 1000);
  private readonly ask = answersInOrder();

  constructor() {
    makeAutoObservable<this, "ask">(
      this,
      { info: observableRef, currentDate: observableRef, ask: false },
      { autoBind: true },
    );
  }

  get period(): string {
    const pattern = this.filterType === FilterType.YEAR ? "yyyy" : "yyyy-MM";
    return formatDateSecond(this.currentDate.getTime() / 1000, pattern);
  }

  /** The distributor hands in invoices, so that no tax is taken off. */
  get hasInvoices(): boolean {
    return this.info?.group_id === DistributorGroup.INVOICED;
  }

  setFilterType(filterType: FilterType): void {
    this.filterType = filterType;
  }

  setCurrentDate(date: Date): void {
    this.currentDate = date;
  }

  /** The balance comes with the first page, since both change together. */
  async getPage(page: number) {
    const { period, filterType } = this;
    const records = DistributeApi.getWithdrawList({ page, start_at: period, type: filterType });
    if (page > 1) return records;
    const isNews = this.ask();
    const [first, info] = await Promise.all([records, DistributeApi.getWithdrawData()]);
    if (isNews()) runInAction(() => (this.info = info));
    return first;
  }
}
