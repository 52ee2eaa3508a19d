import { makeStore } from "../../core/makeStore";
import type { VideoHandle } from "../../ui/media/VideoView";

const HIDE_AFTER = 2000;
/** How long a tap waits for a second one. */
const TAP_PAUSE = 300;

type Timer = ReturnType<typeof setTimeout> | undefined;

/** A film that plays on the whole screen, and its controls. */
export class VideoPlayStore {
  /** Seconds. */
  currentTime = 0;
  duration = 1;
  volume = 1;
  paused = false;
  hasFailed = false;
  /** The controls are shown. */
  visible = true;
  player: VideoHandle | null = null;
  private isSliding = false;
  private taps = 0;
  private tapTimer: Timer;
  private hideTimer: Timer;

  constructor() {
    makeStore(this);
  }

  onLoad(duration: number): void {
    if (Number.isFinite(duration) && duration > 0) this.duration = duration;
  }

  onProgress(time: number): void {
    // Going back to the start at the end counts as progress too.
    if (!this.paused && !this.isSliding) this.currentTime = time;
  }

  onEnd(): void {
    this.paused = true;
    this.currentTime = this.duration;
    this.show();
    this.player?.seek(0);
  }

  onError(): void {
    this.hasFailed = true;
  }

  retry(): void {
    this.hasFailed = false;
    this.paused = false;
  }

  /** The platform has paused the film or gone on; the learner then needs the play button. */
  setPaused(paused: boolean): void {
    if (paused === this.paused) return;
    this.paused = paused;
    if (paused) this.show();
    else this.hideLater();
  }

  togglePlay(): void {
    this.paused = !this.paused;
    this.hideLater();
  }

  toggleVolume(): void {
    this.volume = this.volume === 1 ? 0 : 1;
  }

  slide(time: number): void {
    clearTimeout(this.hideTimer);
    this.isSliding = true;
    this.currentTime = time;
  }

  release(time: number): void {
    this.isSliding = false;
    this.player?.seek(time);
    this.hideLater();
  }

  /** One tap shows or hides the controls, two pause the film or go on. */
  tap(): void {
    clearTimeout(this.tapTimer);
    this.taps += 1;
    const isSecond = this.taps === 2;
    if (isSecond) {
      this.taps = 0;
      this.togglePlay();
    }
    this.tapTimer = setTimeout(() => {
      this.taps = 0;
      if (!isSecond) this.toggleControls();
    }, TAP_PAUSE);
  }

  private toggleControls(): void {
    this.visible = !this.visible;
    if (this.visible) this.hideLater();
    else clearTimeout(this.hideTimer);
  }

  hideLater(): void {
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(() => this.hide(), HIDE_AFTER);
  }

  private hide(): void {
    this.visible = false;
  }

  /** Shows the controls until the learner taps. */
  private show(): void {
    clearTimeout(this.hideTimer);
    this.visible = true;
  }

  dispose(): void {
    this.taps = 0;
    clearTimeout(this.tapTimer);
    clearTimeout(this.hideTimer);
  }
}

/** Such as "75:03". */
export function clockText(time: number): string {
  const two = (value: number) => String(Math.floor(value)).padStart(2, "0");
  return `${two(time / 60)}:${two(time % 60)}`;
}
