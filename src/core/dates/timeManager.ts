const SECOND = 1000;

/** Answers that differ by no more (ms) tell the same time: some were longer on their way. */
const CLOSE = 5 * SECOND;
/** How many answers have a say. */
const MEMORY = 100;
/** What was known counts as so many of them after the device has slept, or its clock was set. */
const KNOWN = 3;

const isClose = (some: number, other: number) => Math.abs(some - other) <= CLOSE;

/**
 * Knows what time it is at the school. The device's own clock may be minutes off, and may be set at any moment. So may
 * that of one of the school's servers, and an answer out of a cache tells an earlier time than it is: the time counts that
 * most of the last answers tell.
 */
export class TimeManager {
  /** How far (ms) the school's clock is ahead of the device's. Without an answer that tells it, the device's holds. */
  private differenceTime = 0;
  /** The same by each of the last answers. */
  private told: readonly number[] = [];
  /** How far the device's clock was ahead of the monotonic one when the last answer came. */
  private anchor = Number.NaN;

  /** Takes the `date` of an answer, in ms, and when it arrived by the device's clock. */
  calculateDiff(serverTime: number, arrivedAt = Date.now()): void {
    const difference = serverTime - arrivedAt;
    if (Number.isNaN(difference)) return;
    const jump = this.getJump();
    if (Math.abs(jump) >= SECOND) {
      const ifSet = this.differenceTime - jump;
      this.differenceTime = isClose(difference, ifSet) ? ifSet : this.getServerTime() - Date.now();
      this.told = Array(KNOWN).fill(this.differenceTime);
    }
    this.anchor = Date.now() - performance.now();
    this.told = [...this.told, difference].slice(-MEMORY);

    // More than a bare majority, or two servers that differ would move the clock to and fro.
    const isBelieved =
      this.toldLike(difference).length > 1.5 * this.toldLike(this.differenceTime).length;
    if (isBelieved) this.differenceTime = difference;
    const latest = Math.max(...this.toldLike(this.differenceTime));
    // An answer tells whole seconds, so a smaller difference is none.
    this.differenceTime = Math.abs(latest) < SECOND ? 0 : latest;
  }

  private toldLike(difference: number): number[] {
    return this.told.filter((one) => isClose(one, difference));
  }

  /** In milliseconds. */
  getServerTime(): number {
    const time = Date.now() + this.differenceTime;
    const jump = this.getJump();
    // The clock was set back, or forward to the right time. Any other jump is a sleep, which stops the monotonic clock.
    const isSet = jump < 0 || Math.abs(jump - this.differenceTime) < 5 * SECOND;
    return isSet ? time - jump : time;
  }

  getServerTimeSec(): number {
    return this.getServerTime() / 1000;
  }

  /** What the device's clock has gained on the monotonic one since the last answer. */
  private getJump(): number {
    return Date.now() - performance.now() - this.anchor;
  }
}

export const timeManager = new TimeManager();

/** Now, in Unix seconds, for whatever the school decides by time: a deadline, a sale, whether a lesson is on air. */
export const schoolNow = (): number => timeManager.getServerTimeSec();
