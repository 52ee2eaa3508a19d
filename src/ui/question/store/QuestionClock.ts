import { makeAutoObservable } from "mobx";
import { schoolNow } from "../../../core/dates/timeManager";

const TICK = 1000;
/** Ends so many seconds early, which it takes to hand in. */
const END = 2;
const NEVER = Number.POSITIVE_INFINITY;

interface Listener {
  /** Hears each tick, before the clock moves. */
  onTick: (clock: QuestionClock) => void;
  /** A count-down has ended, and the clock has stopped. */
  onEnd: () => void;
}

interface Start {
  /** Seconds used before. */
  used: number;
  /** Seconds that the learner has left. With neither this nor `closesAt` the clock counts up. */
  left?: number;
  /** When it ends for everybody, Unix seconds. */
  closesAt?: number;
}

const now = () => Math.floor(schoolNow());

/** The clock of the answering page. It moves while the page is in front; a fixed end comes nearer all the same. */
export class QuestionClock {
  isFocused = true;
  /** There is no time left. */
  isOver = false;
  private start: Required<Start> = { used: 0, left: NEVER, closesAt: NEVER };
  /** Seconds counted on this page. */
  private spent = 0;
  /** When the time was last counted, in Unix seconds. */
  private now = 0;
  private interval: ReturnType<typeof setInterval> | undefined;
  /** The app has left the foreground. */
  private isAway = false;

  constructor(private readonly listener: Listener) {
    makeAutoObservable<this, "listener" | "interval" | "isAway">(
      this,
      { listener: false, interval: false, isAway: false },
      { autoBind: true },
    );
  }

  begin({ used, left = NEVER, closesAt = NEVER }: Start): void {
    this.spent = 0;
    this.now = now();
    this.run();
    // A phone may sleep over the end: the time after it doesn't count as used.
    this.start = { used, left: Math.min(left, Math.max(0, closesAt - this.now)), closesAt };
  }

  /** Seconds left when counting down, else seconds used. */
  get time(): number {
    const { left, closesAt } = this.start;
    if (!this.isDown) return this.used;
    return this.isOver ? 0 : Math.max(0, Math.min(left - this.spent, closesAt - this.now));
  }

  get isDown(): boolean {
    return this.start.left < NEVER;
  }

  /** Seconds that the work has taken so far. */
  get used(): number {
    const { used, left } = this.start;
    return used + Math.min(left, this.spent);
  }

  get isRunning(): boolean {
    return this.interval !== undefined || this.isAway;
  }

  private run(): void {
    clearInterval(this.interval);
    this.interval = setInterval(this.tick, TICK);
  }

  private tick(): void {
    if (this.isDown && this.time <= END) {
      this.finish();
      this.listener.onEnd();
      return;
    }
    this.listener.onTick(this);
    if (this.interval === undefined) return;
    this.count(this.isFocused);
  }

  /** A device may have slept since the last time, without any tick. */
  private count(isUsed: boolean): void {
    const last = this.now;
    this.now = now();
    if (isUsed) this.spent += Math.max(0, this.now - last);
  }

  setFocus(isFocused: boolean): void {
    this.isFocused = isFocused;
  }

  /** The time is over, and what was left of it counts as used. */
  finish(): void {
    if (this.isDown) this.spent += this.time;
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
