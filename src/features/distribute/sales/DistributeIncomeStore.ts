import { makeAutoObservable, runInAction } from "mobx";
import { showFailure } from "../../../core/http/showFailure";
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
    makeAutoObservable(this, {}, { autoBind: true });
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

  async choose(period: DistributeDateTypeEnum): Promise<void> {
    this.period = period;
    try {
      await this.load();
    } catch (failure) {
      showFailure(failure);
      this.leave(period);
    }
  }

  /** A period without its sums says nothing. */
  private leave(period: DistributeDateTypeEnum): void {
    if (this.period === period && !this.sums) this.period = this.answered;
  }
}
