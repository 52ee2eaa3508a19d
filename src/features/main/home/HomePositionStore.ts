import { makeAutoObservable } from "mobx";
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
  ViewInstance,
} from "react-native";

/** So far the page scrolls until its header is white. */
const FADE_DISTANCE = 120;
/** After such a pause (ms) a scroll has come to rest. */
const PAUSE = 100;
/** Of the grey bar above a floor so much goes under the header. */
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
  /** False while the page moves to a section by itself, which a finger mustn't stop. */
  scrollEnable = true;

  scrollRef: ScrollViewInstance | null = null;
  contentRef: ViewInstance | null = null;
  headHeight = 0;
  private sections: Section[] = [];
  private isMeasured = false;
  private nearest?: Section;
  /** The section to move to as soon as it is drawn. */
  private target?: number;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, "sections" | "isMeasured" | "nearest" | "target" | "timer">(
      this,
      {
        scrollRef: false,
        contentRef: false,
        headHeight: false,
        sections: false,
        isMeasured: false,
        nearest: false,
        target: false,
        timer: false,
      },
      { autoBind: true },
    );
  }

  /** Dark texts and icons are readable on the header. */
  get isHeadLight(): boolean {
    return this.headOpacity > 0.5;
  }

  /** A section is on the page until the returned function is called. */
  addSection(id: number, view: ViewInstance): () => void {
    const section = { id, view, y: Number.POSITIVE_INFINITY };
    this.sections.push(section);
    return () => {
      this.sections = this.sections.filter((other) => other !== section);
    };
  }

  /** The content has changed its height. While it grows, nobody needs the places of its sections yet. */
  onContentSizeChange(): void {
    this.isMeasured = false;
    if (this.target !== undefined) this.measureSections();
  }

  private measureSections(): void {
    const { contentRef } = this;
    if (!contentRef) return;
    this.isMeasured = true;
    for (const section of this.sections) {
      section.view.measureLayout(contentRef, (_x, y) => {
        section.y = y;
        if (section.id === this.target) this.moveTo(y);
      });
    }
  }

  onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { y } = nativeEvent.contentOffset;
    this.headOpacity = Math.min(y / FADE_DISTANCE, 1);
    if (!this.scrollEnable) this.enableScrollLater();
    if (!this.isMeasured) this.measureSections();

    const distance = (section: Section) => Math.abs(section.y - y);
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
    this.enableScrollLater();
    this.measureSections();
  }

  private moveTo(y: number): void {
    this.target = undefined;
    this.scrollRef?.scrollTo({ y: y - this.headHeight + OVERLAP, animated: true });
  }

  private enableScrollLater(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.enableScroll, PAUSE);
  }

  private enableScroll(): void {
    this.scrollEnable = true;
  }

  stop(): void {
    clearTimeout(this.timer);
  }
}
