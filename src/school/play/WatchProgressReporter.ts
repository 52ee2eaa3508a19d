import { type Id, readId } from "../../core/beans";
import { isWeb } from "../../core/platform/platform";
import { StorageHelper } from "../../core/storage/StorageHelper";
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
/** What the school has heard last. */
let told = noItem();
/** Seconds watched since the last report. */
let accumulateTime = 0;
let playing = false;
let playStatus: number = Status.SVLVideoPlayStatusUnload;
/** When the player of a phone was last heard of, in milliseconds. */
let heardAt = 0;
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

/** Where a film ended that was watched on this phone: the school doesn't tell how long it is. */
const endKey = (chapterId: Id) => `FILM_END_${chapterId}`;

async function report(watched: number): Promise<void> {
  const item = currentItem;
  const { chapter_id, current_time, time } = item;
  if (!globalStore.accountStore.isLogin || !time || current_time > time) return;
  const isComplete = current_time >= time - REPORT_EVERY;
  const position = isComplete ? time : current_time;
  if (isComplete && !isWeb()) void StorageHelper.save(endKey(chapter_id), time);
  try {
    await CommonApi.rememberVedioTime({ chapter_id, time: position, current_time: watched });
    told = item;
  } catch {
    // It isn't missed for long: the next one tells the position again.
  }
}

export const WatchProgressReporter = {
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

  onVideoProgressChange(chapterId: string, position: number, duration: number): void {
    if (!chapterId) return;
    currentItem = { chapter_id: readId(chapterId), current_time: position, time: duration };
  },

  // A phone's player. Android stops the app's timers while a film fills the screen, so only its events count.

  hearStatus(status: number): void {
    heardAt = Date.now();
    playStatus = status;
    if (status === Status.SVLVideoPlayStatusReachEnd)
      void WatchProgressReporter.uploadProgressToServer();
  },

  /** A small window doesn't name its lesson: it goes on with the one that was on the whole screen. */
  hearProgress(chapterId: Id, position: number, duration: number): void {
    const now = Date.now();
    if (playStatus === Status.SVLVideoPlayStatusPlaying)
      accumulateTime += Math.min(Math.max(0, now - heardAt) / 1000, REPORT_EVERY);
    heardAt = now;
    const lesson = chapterId || currentItem.chapter_id;
    if (lesson) WatchProgressReporter.onVideoProgressChange(String(lesson), position, duration);
    if (Math.round(accumulateTime) >= REPORT_EVERY)
      void WatchProgressReporter.uploadProgressToServer();
  },

  /** Where the phone's player begins. A finished film begins anew, as it does in browsers. */
  async getStart(chapterId: Id): Promise<number> {
    const [position, end] = await Promise.all([
      CommonApi.getStartTime(chapterId),
      StorageHelper.get(endKey(chapterId)),
    ]);
    // Schools keep whole seconds.
    return typeof end === "number" && Math.abs(position - end) < 1 ? 0 : position;
  },

  async uploadProgressToServer(): Promise<void> {
    const watched = Math.min(Math.round(accumulateTime), REPORT_EVERY);
    // What was rounded up isn't reported once more.
    accumulateTime = Math.min(0, accumulateTime - watched);
    const { SVLVideoPlayStatusPlaying, SVLVideoPlayStatusReachEnd } = Status;
    if (playStatus === SVLVideoPlayStatusPlaying || playStatus === SVLVideoPlayStatusReachEnd)
      await report(watched);
  },

  /**
   * A browser's film stands still: tells where, unless it hasn't been moved since the last report. The learner may have
   * watched on elsewhere.
   */
  async tellPlace(): Promise<void> {
    const { chapter_id, current_time } = currentItem;
    if (chapter_id !== told.chapter_id || current_time !== told.current_time) await report(0);
  },

  /** For a learner who leaves the film. */
  async leave(): Promise<void> {
    const { SVLVideoPlayStatusPaused, SVLVideoPlayStatusReachEnd } = Status;
    const last =
      playStatus === SVLVideoPlayStatusPaused || playStatus === SVLVideoPlayStatusReachEnd
        ? WatchProgressReporter.tellPlace()
        : WatchProgressReporter.uploadProgressToServer();
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    await last;
  },

  stopUploadClearAccumulateTimer(): void {
    stopPollingUpload();
    clearInterval(counter);
    counter = undefined;
    accumulateTime = 0;
    playStatus = Status.SVLVideoPlayStatusUnload;
    currentItem = noItem();
  },
};
