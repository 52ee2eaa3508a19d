import { makeAutoObservable } from "mobx";

/** What is tapped sooner after something has come was meant for what stood there before, ms. */
const SEEING = 400;

/** Whether the learner has seen what stands under the finger. */
export class Sight {
  isUnseen = false;
  private seeing: ReturnType<typeof setTimeout> | undefined;

  /** Who only reads may turn the pages as quickly as they like. */
  constructor(private readonly isReading: boolean) {
    makeAutoObservable<this, "seeing" | "isReading">(
      this,
      { seeing: false, isReading: false },
      { autoBind: true },
    );
  }

  /** Something else stands under the finger now. */
  change(): void {
    if (this.isReading) return;
    this.isUnseen = true;
    clearTimeout(this.seeing);
    this.seeing = setTimeout(this.see, SEEING);
  }

  private see(): void {
    this.isUnseen = false;
  }
}
