import { makeStore } from "../../../core/makeStore";

/** The learner is told of a wait only after so long (ms). */
const PATIENCE = 400;

/** What a learner does one after the other. */
export class Steps {
  /** The learner waits for the school, and is told so. */
  isWaiting = false;
  /** The step under way. */
  current: Promise<void> | undefined;

  constructor() {
    makeStore(this);
  }

  async take(step: () => Promise<void>): Promise<void> {
    this.current = this.cover(step()).finally(() => {
      this.current = undefined;
    });
    await this.current;
  }

  async cover(work: Promise<void>): Promise<void> {
    const patience = setTimeout(() => this.setWaiting(true), PATIENCE);
    try {
      await work;
    } finally {
      clearTimeout(patience);
      this.setWaiting(false);
    }
  }

  private setWaiting(isWaiting: boolean): void {
    this.isWaiting = isWaiting;
  }
}
