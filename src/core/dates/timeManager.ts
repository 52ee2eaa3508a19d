const SECOND = 1000;

/** Knows what time it is at the school. The device's own clock may be minutes off, and may be set at any moment. */
export class TimeManager {
  /** How far (ms) the school's clock is ahead of the device's. Without an answer that tells it, the device's holds. */
  private differenceTime = 0;
  /** How far the device's clock was ahead of the monotonic one when that answer came. */
  private anchor = Number.NaN;

  /** Takes the `date` of an answer, in ms, and when it arrived by the device's clock. */
  calculateDiff(serverTime: number, arrivedAt = Date.now()): void {
    const difference = serverTime - arrivedAt;
    // An answer that comes out of a cache, or was long on its way, tells an earlier time than it is.
    const isNews = difference > this.differenceTime || !(Math.abs(this.getJump()) < SECOND);
    if (Number.isNaN(difference) || !isNews) return;
    // An answer tells whole seconds, so a smaller difference is none.
    this.differenceTime = Math.abs(difference) < SECOND ? 0 : difference;
    this.anchor = Date.now() - performance.now();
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

  /** What the device's clock has gained on the monotonic one since the last answer that counted. */
  private getJump(): number {
    return Date.now() - performance.now() - this.anchor;
  }
}

export const timeManager = new TimeManager();

/** Now, in Unix seconds, for whatever the school decides by time: a deadline, a sale, whether a lesson is on air. */
export const schoolNow = (): number => timeManager.getServerTimeSec();
