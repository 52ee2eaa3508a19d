import { schoolNow, timeManager } from "../../../core/dates/timeManager";
import { makeStore } from "../../../core/makeStore";

const TICK = 1000;
/** Of more seconds between two ticks the device has slept, or its clock was set. */
const SLEEP = 5;
const NEVER = Number.POSITIVE_INFINITY;

interface Start {
  /** Seconds used before. */
  used: number;
  /** Seconds that the learner has left. With neither this nor `closesAt` the clock counts up. */
  left?: number;
  /** When it ends for everybody, Unix seconds. */
  closesAt?: number;
}

/** In whole seconds. */
const passed = () => Math.floor(timeManager.getPassed() / 1000);

/** The clock of the answering page. It moves while the page is in front; a fixed end comes nearer all the same. */
export class QuestionClock {
  isFocused = true;
  /** There is no time left. */
  isOver = false;
  private start: Required<Start> = { used: 0, left: NEVER, closesAt: NEVER };
  /** Seconds counted on this page. */
  private spent = 0;
  /** When they were last counted. */
  private countedAt = 0;
  /** Seconds until the fixed end. */
  private untilEnd = NEVER;
  private interval: ReturnType<typeof setInterval> | undefined;
  /** The app has left the foreground. */
  private isAway = false;

  /** `onTick` hears each tick, before the clock moves. */
  constructor(private readonly onTick: () => void) {
    makeStore(this);
  }

  begin({ used, left = NEVER, closesAt = NEVER }: Start): void {
    this.start = { used, left, closesAt };
    this.spent = 0;
    this.countedAt = passed();
    this.count(false);
    this.run();
  }

  /** Seconds left when counting down, else seconds used. */
  get time(): number {
    if (this.left === NEVER) return this.used;
    return this.isOver ? 0 : Math.max(0, this.left);
  }

  /** Seconds left. Below 0 once the device has slept over the end; infinite when counting up. */
  get left(): number {
    return Math.min(this.start.left - this.spent, this.untilEnd);
  }

  /** Seconds that the work has taken so far. What a device has slept beyond the end doesn't count. */
  get used(): number {
    const beyond = this.isOver ? 0 : Math.min(0, this.left);
    return this.start.used + Math.max(0, this.spent + beyond);
  }

  get isRunning(): boolean {
    return this.interval !== undefined || this.isAway;
  }

  private run(): void {
    clearInterval(this.interval);
    this.interval = setInterval(this.tick, TICK);
  }

  private tick(): void {
    this.onTick();
    if (this.interval !== undefined) this.count(this.isFocused);
  }

  private count(isUsed: boolean): void {
    const step = passed() - this.countedAt;
    this.countedAt += step;
    // A sleep counts whatever page is in front, so that an answer which calls it none gives all of it back.
    if (isUsed || Math.abs(step) > SLEEP) this.spent += step;
    this.untilEnd = this.start.closesAt - Math.floor(schoolNow());
  }

  /** Counts what has passed since the last tick, too. */
  catchUp(): void {
    this.count(this.isFocused);
  }

  setFocus(isFocused: boolean): void {
    this.isFocused = isFocused;
  }

  /** The time is over: what was left of it counts as used, and what came after it doesn't. */
  finish(): void {
    if (this.left < NEVER) this.spent = Math.max(0, this.spent + this.left);
    this.isOver = true;
    this.stop();
  }

  stop(): void {
    clearInterval(this.interval);
    this.interval = undefined;
    this.isAway = false;
  }

  /** The app leaves the foreground, where no timer can be relied on. */
  pause(): void {
    // iOS says so twice.
    if (this.interval === undefined) return;
    this.stop();
    this.isAway = true;
  }

  resume(): void {
    if (!this.isAway) return;
    this.isAway = false;
    this.count(true);
    this.run();
  }
}
