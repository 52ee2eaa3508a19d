import { type Id, readId } from "../../core/beans";
import { CommonApi } from "../common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../common/constants";
import { globalStore } from "../globalStore";

/**
 * Tells the school how far the learner has watched a recorded lesson, and for how many seconds. The host's players
 * drive it; there is one for the whole app.
 */

/** Seconds between two reports, and the most that one of them may claim. */
const REPORT_EVERY = 5;

type Timer = ReturnType<typeof setInterval>;

const noItem = () => ({ chapter_id: 0 as Id, current_time: 0, time: 0 });

/** The lesson that plays, its position and its duration in seconds. */
let currentItem = noItem();
/** Seconds watched since the last report. */
let accumulateTime = 0;
let playing = false;
let playStatus: number = Status.SVLVideoPlayStatusUnload;
let counter: Timer | undefined;
let reports: Timer | undefined;

function startPollingUpload(): void {
  reports ??= setInterval(
    () => void WatchProgressReporter.uploadProgressToServer(),
    REPORT_EVERY * 1000,
  );
}

function stopPollingUpload(): void {
  clearInterval(reports);
  reports = undefined;
}

function startCounting(): void {
  clearInterval(counter);
  counter = setInterval(() => {
    if (playing) accumulateTime++;
  }, 1000);
}

async function report(watched: number): Promise<void> {
  const { chapter_id, current_time, time } = currentItem;
  if (!globalStore.accountStore.isLogin || !time || current_time > time) return;
  const position = current_time >= time - REPORT_EVERY ? time : current_time;
  try {
    await CommonApi.rememberVedioTime({ chapter_id, time: position, current_time: watched });
  } catch {
    // It isn't missed for long: the next one tells the position again.
  }
}

export const WatchProgressReporter = {
  getCurrentItem: () => currentItem,

  /** Whether the player's states make this count and report what is watched, up to the end. */
  isCounting: () =>
    counter !== undefined && (playing || playStatus === Status.SVLVideoPlayStatusReachEnd),

  onVideoPlayStatusChange(status: number): void {
    playStatus = status;
    switch (status) {
      case Status.SVLVideoPlayStatusReady:
      case Status.SVLVideoPlayStatusUnload:
        playing = false;
        accumulateTime = 0;
        currentItem = noItem();
        stopPollingUpload();
        startCounting();
        break;
      case Status.SVLVideoPlayStatusPlaying:
        playing = true;
        accumulateTime = 0;
        startPollingUpload();
        break;
      case Status.SVLVideoPlayStatusPaused:
      case Status.SVLVideoPlayStatusStopped:
        playing = false;
        break;
      case Status.SVLVideoPlayStatusReachEnd:
        stopPollingUpload();
        void WatchProgressReporter.uploadProgressToServer();
        playing = false;
        break;
    }
  },

  /** Only remembers the status, for a player whose progress others report. */
  configPlayStatus(status: number): void {
    playStatus = status;
  },

  onVideoProgressChange(chapterId: string, position: number, duration: number): void {
    if (!chapterId) return;
    currentItem = { chapter_id: readId(chapterId), current_time: position, time: duration };
  },

  /** The watched time starts anew. */
  recordLearnStartTime(): void {
    accumulateTime = 0;
  },

  /** Reports the counted seconds, or `span` where the caller knows how long it was. */
  async uploadProgressToServer(span?: number): Promise<void> {
    const counted = Math.min(accumulateTime, REPORT_EVERY);
    accumulateTime = 0;
    const isPlaying = playStatus === Status.SVLVideoPlayStatusPlaying;
    if (!isPlaying && playStatus !== Status.SVLVideoPlayStatusReachEnd) return;
    await report(span === undefined ? counted : isPlaying ? span : span / 2);
  },

  /** For a learner who leaves the film. A paused one may have been moved since the last report. */
  async leave(): Promise<void> {
    const isPaused = playStatus === Status.SVLVideoPlayStatusPaused;
    const last = isPaused ? report(0) : WatchProgressReporter.uploadProgressToServer();
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    await last;
  },

  stopUploadClearAccumulateTimer(): void {
    stopPollingUpload();
    clearInterval(counter);
    counter = undefined;
    currentItem = noItem();
  },
};
