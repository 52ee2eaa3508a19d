const SECOND = 1000;
/** Times (ms) that differ by no more are the same: some answers were longer on their way. */
const CLOSE = 5 * SECOND;
/** How many answers have a say, and how many of the earlier ones once the device has slept. */
const MEMORY = 100;
const KNOWN = 5;

const isClose = (some: number, other: number) => Math.abs(some - other) <= CLOSE;

/** How far (ms) the device's clock is ahead of the monotonic one, which stands still while some devices sleep. */
export const deviceLead = () => Date.now() - performance.now();

/**
 * Knows how much time has passed, and what time it is at the school. Only a sleep, or a device whose clock is set, can
 * disturb the first. The second is an estimate, which any answer of the school may correct.
 */
export class TimeManager {
  private lead = deviceLead();
  /** How long (ms) the device has slept. */
  private slept = 0;
  /** How much of it is a guess: the device's clock has gone ahead, but perhaps somebody has set it. */
  unsure = 0;
  /** How far (ms) the school's clock is ahead of the time that has passed, by each of the last answers. */
  private told: readonly number[] = [];
  /** The same by most of them: the clock of one server may be wrong, and an answer out of a cache is old. */
  private ahead = 0;

  /** A stopwatch (ms) that never stands still. What lasts so many seconds is counted by it. */
  getPassed(): number {
    const jump = deviceLead() - this.lead;
    if (!isClose(jump, 0)) {
      this.lead += jump;
      const isSetRight = isClose(Date.now(), performance.now() + this.slept + this.ahead);
      const slept = isSetRight ? 0 : Math.max(0, jump);
      this.slept += slept;
      this.unsure += slept;
    }
    return performance.now() + this.slept;
  }

  /** Takes the `date` of an answer, in ms. One that was on its way while the device slept tells nothing. */
  calculateDiff(serverTime: number, leadWhenAsked = deviceLead()): void {
    if (Number.isNaN(serverTime) || !isClose(leadWhenAsked, deviceLead())) return;
    const known = this.getServerTime();
    if (this.unsure) {
      if (isClose(serverTime, known - this.unsure)) this.slept -= this.unsure;
      this.unsure = 0;
      this.told = this.told.slice(-KNOWN).fill(this.ahead);
    }

    const ahead = serverTime - this.getPassed();
    this.told = [...this.told, ahead].slice(-MEMORY);
    if (this.toldLike(ahead).length > this.toldLike(this.ahead).length) this.ahead = ahead;
    const latest = Math.max(...this.toldLike(this.ahead));
    // An answer tells whole seconds: a device whose clock differs by less is right.
    const device = deviceLead() - this.slept;
    this.ahead = Math.abs(latest - device) < SECOND ? device : latest;
  }

  /** Another school has a clock of its own. */
  forget(): void {
    this.told = [];
    this.ahead = 0;
  }

  private toldLike(ahead: number): number[] {
    return this.told.filter((one) => isClose(one, ahead));
  }

  /** In milliseconds. Without an answer that tells it, the device's time. */
  getServerTime(): number {
    return this.told.length ? this.getPassed() + this.ahead : Date.now();
  }

  getServerTimeSec(): number {
    return this.getServerTime() / 1000;
  }
}

export const timeManager = new TimeManager();

/** Now, in Unix seconds, for whatever the school decides by time: a deadline, a sale, whether a lesson is on air. */
export const schoolNow = (): number => timeManager.getServerTimeSec();
