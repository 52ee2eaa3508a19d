import { makeAutoObservable, runInAction } from "mobx";
import { errand } from "../../../core/errand";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeIncomeBean } from "../../../school/distribute/distributeBeans";
import { DistributeDateTypeEnum } from "../../../school/distribute/distributeVocabulary";

/** What the distributor has earned in the chosen period. */
export class DistributeIncomeStore {
  period: DistributeDateTypeEnum = DistributeDateTypeEnum.TODAY;
  /** Ever earned. */
  income = 0;
  private readonly known: Partial<Record<DistributeDateTypeEnum, DistributeIncomeBean>> = {};
  /** The last period that the school has told of. */
  private answered: DistributeDateTypeEnum = DistributeDateTypeEnum.TODAY;

  constructor() {
    makeAutoObservable(this, { choose: false }, { autoBind: true });
  }

  /** None until the school has told of the period. */
  get sums(): DistributeIncomeBean | undefined {
    return this.known[this.period];
  }

  async load(): Promise<void> {
    const { period } = this;
    const sums = await DistributeApi.getIncomeData(period);
    runInAction(() => {
      this.known[period] = sums;
      this.answered = period;
      this.income = sums.income;
    });
  }

  choose = errand(async (_, period: DistributeDateTypeEnum) => {
    this.mark(period);
    try {
      await this.load();
    } catch (failure) {
      // A period without its sums says nothing.
      if (this.period === period && !this.sums) this.mark(this.answered);
      throw failure;
    }
  });

  private mark(period: DistributeDateTypeEnum): void {
    this.period = period;
  }
}
