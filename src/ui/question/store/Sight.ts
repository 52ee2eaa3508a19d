import { makeStore } from "../../../core/makeStore";

/** A tap sooner (ms) after something has moved was meant for what stood there before. */
const SEEING = 400;

/** Whether the learner has seen what stands under the finger. */
export class Sight {
  isUnseen = false;
  private seeing: ReturnType<typeof setTimeout> | undefined;

  /** `isReading`: no answers are given, and a wrong tap does no harm. */
  constructor(private readonly isReading: boolean) {
    makeStore(this);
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
