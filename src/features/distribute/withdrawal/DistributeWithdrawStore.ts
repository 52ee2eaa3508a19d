import { makeAutoObservable, observableRef } from "mobx";
import { formatDateSecond } from "../../../core/dates/ranges";
import { DistributeApi } from "../../../school/distribute/DistributeApi";

export const FilterType = { YEAR: 1, MONTH: 2 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** Of which year or month the withdrawals are shown. */
export class DistributeWithdrawStore {
  filterType: FilterType = FilterType.YEAR;
  currentDate = new Date();

  constructor() {
    makeAutoObservable(this, { currentDate: observableRef }, { autoBind: true });
  }

  get period(): string {
    const pattern = this.filterType === FilterType.YEAR ? "yyyy" : "yyyy-MM";
    return formatDateSecond(this.currentDate.getTime() / 1000, pattern);
  }

  setFilterType(filterType: FilterType): void {
    this.filterType = filterType;
  }

  setCurrentDate(date: Date): void {
    this.currentDate = date;
  }

  getPage(page: number) {
    const { period, filterType } = this;
    return DistributeApi.getWithdrawList({ page, start_at: period, type: filterType });
  }
}
