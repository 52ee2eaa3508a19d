import { actionBound, makeObservable, observable } from "mobx";
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
  ViewInstance,
} from "react-native";
import type { Id } from "../../core/beans";

/** A scroll that has paused for so long (ms) is over. */
const PAUSE = 100;

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface Section {
  id: Id;
  view: ViewInstance;
  /** Where it stands in the scroll content. */
  y: number;
}

/**
 * Ties a long page to the tabs of its sections: the tab of the section in view is marked, and a pressed one leads to
 * its section. Pages differ in what counts as "in view".
 */
export abstract class SectionScroll {
  /** The section whose tab is marked; none until the page has moved. */
  tabIndexId: Id = -1;
  /** False while the page moves to a section by itself, which a finger mustn't stop. */
  scrollEnable = true;

  scrollRef: ScrollViewInstance | null = null;
  /** What scrolls; sections are measured in it. */
  contentRef: ViewInstance | null = null;
  /** What covers the top of the page. */
  headHeight = 0;

  protected y = 0;
  protected sections: Section[] = [];
  private isMeasured = false;
  private isDrawn = true;
  private inView?: Id;
  /** The section to move to as soon as the whole page is drawn. */
  private target?: Id;
  /** The section to which the page moves. */
  private aim?: Id;
  /** Where a pressed tab moves the page to; `NaN` until that is measured. */
  private goal?: number;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeObservable(this, {
      tabIndexId: observable,
      scrollEnable: observable,
      follow: actionBound,
      tabPress: actionBound,
      rest: actionBound,
    });
  }

  /** The section that the learner reads, out of at least one. */
  protected abstract find(sections: readonly Section[]): Section | undefined;

  /** The learner wants to go to a section that may not be drawn yet. */
  get isAwaited(): boolean {
    return this.target !== undefined;
  }

  /** A section is on the page, or has left it. */
  setSection(id: Id, view: ViewInstance | null): void {
    this.sections = this.sections.filter((section) => section.id !== id);
    if (view) this.sections.push({ id, view, y: 0 });
    this.sections.sort((a, b) => a.y - b.y);
    this.isMeasured = false;
  }

  setDrawn(isDrawn: boolean): void {
    this.isDrawn = isDrawn;
    if (!isDrawn) return;
    if (this.isAwaited) this.moveToTarget();
    // Its sections are new, and the marked one may stand elsewhere.
    else if (this.tabIndexId !== -1) this.measureSections();
  }

  protected scrolledTo(y: number): void {
    const { goal, y: before } = this;
    // Only the learner moves away from the goal. A pause tells nothing: slow phones move in steps.
    if (goal !== undefined && Math.abs(goal - y) > Math.abs(goal - before)) this.goal = undefined;
    this.y = y;
    this.restLater();
    if (this.isMeasured) this.follow();
    else this.measureSections();
  }

  /** Once for each movement: while the page rests, its content may change. */
  private measureSections(): void {
    const { contentRef, sections } = this;
    if (!contentRef) return;
    this.isMeasured = true;
    let open = sections.length;
    for (const section of sections) {
      section.view.measureLayout(contentRef, (_x, y) => {
        section.y = y;
        if (--open > 0 || sections !== this.sections) return;
        sections.sort((a, b) => a.y - b.y);
        this.follow();
      });
    }
  }

  follow(): void {
    const inView = this.sections.length > 0 ? this.find(this.sections)?.id : undefined;
    if (inView === this.inView) return;
    this.inView = inView;
    // The tab that was pressed stays marked until the learner scrolls on.
    if (this.goal === undefined) this.tabIndexId = inView ?? -1;
  }

  tabPress(id: Id): void {
    this.tabIndexId = id;
    this.target = id;
    this.aim = undefined;
    this.goal = Number.NaN;
    this.scrollEnable = false;
    this.restLater();
    if (this.isDrawn) this.moveToTarget();
  }

  private moveToTarget(): void {
    this.aim = this.target;
    this.target = undefined;
    this.goal = undefined;
    this.moveOn();
  }

  /** A long list gets its true height only while the page moves past it, so that the section may stand elsewhere now. */
  private moveOn(): void {
    const section = this.sections.find(({ id }) => id === this.aim);
    if (!section || !this.contentRef) return;
    section.view.measureLayout(this.contentRef, (_x, y) => {
      // The upper edge of a section goes a little under the header.
      const goal = y - this.headHeight + 8;
      if (this.goal !== undefined && Math.abs(goal - this.goal) < 2) return;
      this.goal = goal;
      this.scrollRef?.scrollTo({ y: goal, animated: true });
    });
  }

  private restLater(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.rest();
      if (this.goal !== undefined) this.moveOn();
    }, PAUSE);
  }

  rest(): void {
    this.scrollEnable = true;
    this.isMeasured = false;
  }

  /** The page leaves, or is hidden while nobody is signed in. */
  stop(): void {
    clearTimeout(this.timer);
    this.rest();
  }
}
