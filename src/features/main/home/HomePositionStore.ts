import { actionBound, computed, makeObservable, observable } from "mobx";
import { type ScrollEvent, type Section, SectionScroll } from "../../../ui/page/SectionScroll";

/** How far the page scrolls until its header is white. */
const FADE_DISTANCE = 120;

/** Ties the home page to its header, which fades in with the scrolling and marks the tab of the floor in view. */
export class HomePositionStore extends SectionScroll {
  /** 0 over the banner, 1 on white. */
  headOpacity = 0;
  /** The learner scrolls down: buttons that float over the page are hidden until the next scroll up. */
  isReadingOn = false;

  constructor() {
    super();
    makeObservable(this, {
      headOpacity: observable,
      isReadingOn: observable,
      isHeadLight: computed,
      onScroll: actionBound,
    });
  }

  /** Dark texts and icons are readable on the header. */
  get isHeadLight(): boolean {
    return this.headOpacity > 0.5;
  }

  /** The section that begins nearest to the top of the view, since floors are of all heights. */
  protected find(sections: readonly Section[]): Section | undefined {
    const distance = ({ y }: Section) => Math.abs(y - this.y);
    return sections.reduce((a, b) => (distance(b) < distance(a) ? b : a));
  }

  onScroll({ nativeEvent }: ScrollEvent): void {
    const { y } = nativeEvent.contentOffset;
    this.headOpacity = Math.min(y / FADE_DISTANCE, 1);
    if (Math.abs(y - this.y) > 4) this.isReadingOn = y > this.y && y > FADE_DISTANCE;
    this.scrolledTo(y);
  }
}
