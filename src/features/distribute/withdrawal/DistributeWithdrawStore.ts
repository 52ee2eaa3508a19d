import { makeStore } from "../../../core/makeStore";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeWithdrawBean } from "../../../school/distribute/distributeBeans";
import { schoolToday } from "../../../ui/calendar/calendarDates";
import { DistributorGroup } from "./payout";

export const FilterType = { YEAR: 1, MONTH: 2 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** What can be withdrawn, and the withdrawals of a year or a month. */
export class DistributeWithdrawStore {
  /** None until it has come. */
  info: DistributeWithdrawBean | undefined;
  filterType: FilterType = FilterType.YEAR;
  /** A day of the year or month, "yyyy-MM-dd". */
  currentDay = schoolToday();

  constructor() {
    makeStore(this);
  }

  get period(): string {
    return this.currentDay.slice(0, this.filterType === FilterType.YEAR ? 4 : 7);
  }

  /** The distributor hands in invoices, so that no tax is taken off. */
  get hasInvoices(): boolean {
    return this.info?.group_id === DistributorGroup.INVOICED;
  }

  setFilterType(filterType: FilterType): void {
    this.filterType = filterType;
  }

  setCurrentDay(day: string): void {
    this.currentDay = day;
  }

  /** The balance comes with the first page, since both change together. */
  async getPage(page: number) {
    const { period, filterType } = this;
    const records = DistributeApi.getWithdrawList({ page, start_at: period, type: filterType });
    if (page > 1) return { ...(await records), info: this.info };
    const [first, info] = await Promise.all([records, DistributeApi.getWithdrawData()]);
    return { ...first, info };
  }

  take({ info }: Pick<this, "info">): void {
    this.info = info;
  }
}
