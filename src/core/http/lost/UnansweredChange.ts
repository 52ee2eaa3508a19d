import { stopwatch } from "../../stopwatch";
import { NoAnswer } from "../NoAnswer";
import { isSessionOver } from "../Refusal";

/** How late (ms) a school that didn't answer in time may still do what it was sent. */
export const MAY_COME_WITHIN = 5 * 60_000;

/** A change that was sent and not answered. It may have gone through all the same. */
export class UnansweredChange extends NoAnswer {
  /** Looks for the change at the school. */
  find?: () => Promise<unknown>;
  /** What that has found. */
  found?: unknown;
  /** The last look. */
  lastLook?: Promise<boolean | undefined>;
  private readonly passed = stopwatch();

  /** Only after a silence: where the connection broke, the school has done it at once, or never got it. */
  get mayStillCome(): boolean {
    return this.reason instanceof NoAnswer && this.passed() <= MAY_COME_WITHIN;
  }

  /** Whether it has gone through; undefined when nobody can tell. */
  look(): Promise<boolean | undefined> {
    this.lastLook = this.lookNow();
    return this.lastLook;
  }

  private async lookNow(): Promise<boolean | undefined> {
    if (!this.find) return undefined;
    try {
      this.found ||= await this.find();
      return Boolean(this.found);
    } catch (failure) {
      // The learner has to sign in before anything else.
      if (isSessionOver(failure)) throw failure;
      return undefined;
    }
  }
}
