import type { Id } from "../../../core/beans";
import { isReloaded } from "../../../core/platform/webEnvironment";
import { globalRouter } from "../../../core/router/RouterManager";
import { tabStorage } from "../../../core/storage/tabStorage";
import { globalStore } from "../../../school/globalStore";
import { PractiseApi } from "../../../school/practise/PractiseApi";

/**
 * One view of a micro-lesson. The school counts each address that it gives as one, and some learners have few: so the
 * first address stays good over a reload of the page, a new sign-in and a broken line.
 */
export class MicroLessonView {
  private url: string | null = null;
  private hasFailed = false;

  constructor(private readonly lessonId: Id) {}

  private get key(): string {
    return `MICRO_LESSON_${globalStore.accountStore.user_id}_${this.lessonId}`;
  }

  async open(): Promise<string> {
    if (isReloaded() && globalRouter.isFirstPage()) this.url ??= tabStorage.get(this.key);
    if (this.url === null) {
      const { url } = await PractiseApi.getPlaySmallCourseToken(this.lessonId);
      this.url = String(url ?? "");
      tabStorage.set(this.key, this.url);
    }
    return this.url;
  }

  onPlay(): void {
    this.hasFailed = false;
  }

  /** An address that fails twice has run out, unless it is the line. */
  onBroken(): void {
    const hasRunOut = this.hasFailed && navigator.onLine;
    this.hasFailed = !hasRunOut;
    if (!hasRunOut) return;
    this.url = null;
    tabStorage.remove(this.key);
  }
}
