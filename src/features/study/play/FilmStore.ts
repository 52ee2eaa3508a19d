import { atMost } from "../../../core/atMost";
import { type Id, readFile } from "../../../core/beans";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { CommonApi } from "../../../school/common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../../../school/common/constants";
import { LESSON_WATCHED } from "../../../school/play/playVocabulary";
import { WatchProgressReporter } from "../../../school/play/WatchProgressReporter";
import { MicroLessonView } from "./MicroLessonView";

/** Seconds before the end of a film from which on it counts as watched, and begins anew. */
const END = 5;

/** How long (ms) a film waits for the position where the learner left it. */
const PATIENCE = 3000;

/** The film or the sound of a lesson, as a browser plays it. */
export class FilmStore {
  /** Seconds. */
  private position = 0;
  private loads = 0;
  private readonly view: MicroLessonView;

  constructor(
    private readonly chapterId: Id,
    private readonly courseId: Id,
    /** The school doesn't keep how far a micro-lesson was watched. */
    private readonly isMicroLesson = false,
  ) {
    this.view = new MicroLessonView(chapterId);
  }

  /**
   * Each load has a `key` of its own, since an address is good for one player. Not every school has one for browsers:
   * then `url` is empty.
   */
  load = async (): Promise<{ url: string; key: number }> => {
    const { chapterId, courseId, isMicroLesson } = this;
    const [film, position] = isMicroLesson
      ? [{ url: await this.view.open() }, this.position]
      : await Promise.all([
          CommonApi.getVideoParams(chapterId, courseId),
          // Without an answer the film begins at its start, or after a failure where it broke off.
          atMost(PATIENCE, CommonApi.getStartTime(chapterId)).catch(() => this.position),
        ]);
    this.position = position;
    return { url: readFile(film.url), key: ++this.loads };
  };

  /** The player knows the length now. Gives the position to begin at. */
  onReady(duration: number): number {
    WatchProgressReporter.onVideoPlayStatusChange(Status.SVLVideoPlayStatusReady);
    return this.position < duration - END ? this.position : 0;
  }

  onProgress(position: number, duration: number): void {
    this.position = position;
    if (this.isMicroLesson) return;
    WatchProgressReporter.onVideoProgressChange(
      String(this.chapterId),
      Math.floor(position),
      Math.floor(duration),
    );
  }

  onPlay = (): void => {
    this.view.onPlay();
    WatchProgressReporter.onVideoPlayStatusChange(Status.SVLVideoPlayStatusPlaying);
  };

  onPause(): void {
    WatchProgressReporter.onVideoPlayStatusChange(Status.SVLVideoPlayStatusPaused);
    void WatchProgressReporter.tellPlace();
  }

  onBroken(): void {
    this.view.onBroken();
  }

  onEnd(): void {
    WatchProgressReporter.onVideoPlayStatusChange(Status.SVLVideoPlayStatusReachEnd);
  }

  /** The learner leaves; the outline then shows how far the lesson is. */
  async leave(): Promise<void> {
    await WatchProgressReporter.leave();
    sendEvent(LESSON_WATCHED);
  }
}
