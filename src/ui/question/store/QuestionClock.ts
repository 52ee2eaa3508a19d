import { makeAutoObservable } from "mobx";

const TICK = 1000;
/** The end leaves the time that it takes to hand in. */
const END = 2;

interface Listener {
  /** Hears each tick, before the clock moves. */
  onTick: (clock: QuestionClock) => void;
  /** A count-down has ended, and the clock has stopped. */
  onEnd: () => void;
}

interface Start {
  /** Seconds used before. */
  used: number;
  /** Seconds to go; the clock counts up without them. */
  left?: number;
}

/** The clock of the answering page. It moves while the page is in front. */
export class QuestionClock {
  /** Seconds left when counting down, else seconds used. */
  time = 0;
  isDown = false;
  isFocused = true;
  private start = 0;
  private usedBefore = 0;
  private interval: ReturnType<typeof setInterval> | undefined;
  /** When the app left the foreground, in ms. */
  private awaySince = 0;

  constructor(private readonly listener: Listener) {
    makeAutoObservable<this, "listener" | "interval" | "start" | "usedBefore" | "awaySince">(
      this,
      { listener: false, interval: false, start: false, usedBefore: false, awaySince: false },
      { autoBind: true },
    );
  }

  begin({ used, left }: Start): void {
    this.isDown = left !== undefined;
    this.time = Math.max(0, left ?? used);
    this.start = this.time;
    this.usedBefore = used;
    this.run();
  }

  /** Seconds that the work has taken so far. */
  get used(): number {
    return this.usedBefore + Math.abs(this.time - this.start);
  }

  get isRunning(): boolean {
    return this.interval !== undefined || this.awaySince > 0;
  }

  private run(): void {
    clearInterval(this.interval);
    this.interval = setInterval(this.tick, TICK);
  }

  private tick(): void {
    if (this.isDown && this.time <= END) {
      this.stop();
      this.listener.onEnd();
      return;
    }
    this.listener.onTick(this);
    if (this.isFocused && this.interval !== undefined) this.move(1);
  }

  private move(seconds: number): void {
    this.time = this.isDown ? Math.max(0, this.time - seconds) : this.time + seconds;
  }

  setFocus(isFocused: boolean): void {
    this.isFocused = isFocused;
  }

  /** All the time is used. */
  finish(): void {
    if (this.isDown) this.time = 0;
  }

  stop(): void {
    clearInterval(this.interval);
    this.interval = undefined;
    this.awaySince = 0;
  }

  /** The app leaves the foreground, where no timer can be relied on. */
  pause(): void {
    // iOS says so twice.
    if (this.interval === undefined) return;
    this.stop();
    this.awaySince = Date.now();
  }

  resume(): void {
    if (this.awaySince === 0) return;
    this.move(Math.max(0, Math.floor((Date.now() - this.awaySince) / 1000)));
    this.awaySince = 0;
    this.run();
  }
}
