import { actionBound, computed, makeObservable, observable } from "mobx";
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
  ViewInstance,
} from "react-native";

/** How far the page scrolls until its header is white. */
const FADE_DISTANCE = 120;
/** How long (ms) nothing moves once a scroll has come to rest. */
const PAUSE = 100;
/** How much of the grey bar above a floor goes under the header. */
const OVERLAP = 8;

interface Section {
  id: number;
  view: ViewInstance;
  /** Where it stands in the scroll content. */
  y: number;
}

/** Ties the home page to its header, which fades in with the scrolling and marks the tab of the floor in view. */
export class HomePositionStore {
  /** The section whose tab is chosen; none until the page has moved. */
  tabIndexId = -1;
  /** 0 over the banner, 1 on white. */
  headOpacity = 0;
  /** What floats over the page is away while the learner reads on, and comes back with a scroll up. */
  isReadingOn = false;
  /** False while the page moves to a section by itself, which a finger mustn't stop. */
  scrollEnable = true;

  scrollRef: ScrollViewInstance | null = null;
  contentRef: ViewInstance | null = null;
  headHeight = 0;
  private y = 0;
  private sections: Section[] = [];
  private isMeasured = false;
  private isDrawn = false;
  private nearest?: Section;
  /** The section to move to as soon as the whole page is drawn. */
  private target?: number;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeObservable(this, {
      isReadingOn: observable,
      tabIndexId: observable,
      headOpacity: observable,
      scrollEnable: observable,
      isHeadLight: computed,
      onScroll: actionBound,
      follow: actionBound,
      tabPress: actionBound,
      rest: actionBound,
    });
  }

  /** Dark texts and icons are readable on the header. */
  get isHeadLight(): boolean {
    return this.headOpacity > 0.5;
  }

  /** The learner wants to go to a section that may not be drawn yet. */
  get isAwaited(): boolean {
    return this.target !== undefined;
  }

  /** A section is on the page until the returned function is called. */
  addSection(id: number, view: ViewInstance): () => void {
    const section = { id, view, y: 0 };
    this.sections.push(section);
    this.isMeasured = false;
    return () => {
      this.sections = this.sections.filter((other) => other !== section);
      if (this.nearest === section) this.nearest = undefined;
    };
  }

  setDrawn(isDrawn: boolean): void {
    this.isDrawn = isDrawn;
    if (!isDrawn) return;
    if (this.target !== undefined) this.moveToTarget();
    // The floors are new ones, and the tab that was marked may stand elsewhere.
    else if (this.tabIndexId !== -1) this.measureSections();
  }

  onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { y } = nativeEvent.contentOffset;
    if (Math.abs(y - this.y) > 4) this.isReadingOn = y > this.y && y > FADE_DISTANCE;
    this.y = y;
    this.headOpacity = Math.min(this.y / FADE_DISTANCE, 1);
    this.restLater();
    if (this.isMeasured) this.follow();
    else this.measureSections();
  }

  /** Once for each movement: while the page rests, its content may change. */
  private measureSections(): void {
    const { contentRef } = this;
    if (!contentRef) return;
    this.isMeasured = true;
    let open = this.sections.length;
    for (const section of this.sections) {
      section.view.measureLayout(contentRef, (_x, y) => {
        section.y = y;
        if (--open === 0) this.follow();
      });
    }
  }

  follow(): void {
    const distance = ({ y }: Section) => Math.abs(y - this.y);
    const [first, ...others] = this.sections;
    if (!first) return;
    const nearest = others.reduce((a, b) => (distance(b) < distance(a) ? b : a), first);
    if (nearest === this.nearest) return;
    this.nearest = nearest;
    // The tab that was pressed stays chosen until the learner scrolls on.
    if (this.scrollEnable) this.tabIndexId = nearest.id;
  }

  tabPress(id: number): void {
    this.tabIndexId = id;
    this.target = id;
    this.scrollEnable = false;
    this.restLater();
    if (this.isDrawn) this.moveToTarget();
  }

  private moveToTarget(): void {
    const section = this.sections.find(({ id }) => id === this.target);
    this.target = undefined;
    if (!section || !this.contentRef) return;
    section.view.measureLayout(this.contentRef, (_x, y) => {
      this.scrollRef?.scrollTo({ y: y - this.headHeight + OVERLAP, animated: true });
    });
  }

  private restLater(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.rest, PAUSE);
  }

  rest(): void {
    this.scrollEnable = true;
    this.isMeasured = false;
  }

  stop(): void {
    clearTimeout(this.timer);
  }
}
