import { makeAutoObservable } from "mobx";
import { showFailure } from "../../core/http/showFailure";
import { MygoldApi } from "./MygoldApi";

/** The learner's balance of study coins. */
export class MygoldStore {
  /** In yuan, as it is shown. */
  integral = "0";
  /** The school didn't tell the balance when it was last asked. */
  hasFailed = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setIntegral(fen: number): void {
    this.integral = (fen / 100).toFixed(2);
    this.hasFailed = false;
  }

  async getBalance(): Promise<void> {
    try {
      this.setIntegral((await MygoldApi.getBalance()).integral);
    } catch (failure) {
      showFailure(failure);
      this.fail();
    }
  }

  private fail(): void {
    this.hasFailed = true;
  }
}
