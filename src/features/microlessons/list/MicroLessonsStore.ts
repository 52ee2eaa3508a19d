import { runInAction } from "mobx";
import { aMoment } from "../../../core/aMoment";
import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { makeStore } from "../../../core/makeStore";
import { LESSON_LIST_KEY } from "../../../school/study/studyVocabulary";
import { type MicroPointBean, SmallLessonsApi } from "../SmallLessonsApi";

/** What the list of micro-lessons is filtered by, and what members pay in it. */
export class MicroLessonsStore {
  vipType = 0;
  tree: MicroPointBean[] = [];
  selected: MicroPointBean | undefined;
  isFilterOpen = false;
  private vipTypeIsThere = this.loadVipType();

  constructor() {
    makeStore(this);
  }

  /** 0 for all. */
  get pointId(): Id {
    return this.selected?.id ?? 0;
  }

  /** What members get changes the height of the cards, so these wait for it a moment. */
  async getPage(page: number) {
    const lessons = await SmallLessonsApi.getSmallCourseData(page, this.pointId);
    await aMoment(this.vipTypeIsThere);
    return lessons;
  }

  async loadTree(): Promise<void> {
    // Without points there is nothing to filter by; the list doesn't need them.
    const tree = await SmallLessonsApi.getSmallPoint().catch(() => []);
    runInAction(() => {
      this.tree = tree;
    });
  }

  async loadVipType(): Promise<void> {
    const vipType = await SmallLessonsApi.getVipType();
    runInAction(() => {
      this.vipType = vipType;
    });
  }

  onLogin(): void {
    this.vipTypeIsThere = this.loadVipType();
  }

  toggleFilter(): void {
    this.isFilterOpen = !this.isFilterOpen;
  }

  /** Shows the lessons of a point; chosen again, it shows all. */
  choose(point: MicroPointBean): void {
    const isTakenBack = point.id === this.selected?.id;
    if (isTakenBack) showToast("已取消");
    this.selected = isTakenBack ? undefined : point;
    this.isFilterOpen = false;
    sendEvent(LESSON_LIST_KEY, true);
  }
}
