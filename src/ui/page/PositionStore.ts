import { actionBound, computed, makeObservable, observable } from "mobx";
import { Dimensions, type ViewInstance, type ViewProps } from "react-native";
import { getStatusBarHeight, isWeb } from "../../core/platform/platform";
import { HEAD_VIEW_HEIGHT } from "./HeaderView";
import { type ScrollEvent, type Section, SectionScroll } from "./SectionScroll";

/** The height of the tabs that stick below the title bar. */
export const TAB_HEIGHT = 43;

const { width, height } = Dimensions.get("window");
/** The height of a detail page's cover picture. On a wide window it leaves room for what follows. */
export const COVER_HEIGHT = Math.min((250 * width) / 375, height / 2);

export type MaybeView = ViewInstance | null | undefined;

/**
 * Ties a long detail page to its section tabs. The title bar fades in over the cover, the tabs appear once the page
 * has scrolled, the tab of the section in view is marked, and a tap on a tab scrolls to its section.
 *
 *   <View {...position.wrapperRootProps()}>
 *     <PositionScrollView position={position} headViews={[headerView]}>
 *       <View ref={(view) => position.setSection(0, view)}>
 *
 * Only what shows the position reads it, each in an observer of its own.
 */
export class PositionStore extends SectionScroll {
  /** 1 once the title bar has faded in, else 0. */
  opacity = 0;
  scrollViewHeight = 0;
  readonly opacityMaxHeight = COVER_HEIGHT - topBarHeight();

  /** A section is in view once its top has come up to `reach`, a share of the page's height. */
  constructor(private readonly reach = 1) {
    super();
    this.headHeight = TAB_HEIGHT + getStatusBarHeight() + (isWeb() ? 0 : HEAD_VIEW_HEIGHT);
    makeObservable(this, { opacity: observable, tabVisible: computed, measure: actionBound });
  }

  get tabVisible(): boolean {
    return this.tabIndexId !== -1;
  }

  /** The section in view. */
  get tabIndex(): number {
    return Math.max(Number(this.tabIndexId), 0);
  }

  /** The last one that has come as far up as the first one stood before the page moved. */
  protected find(sections: readonly Section[]): Section | undefined {
    if (this.y <= topBarHeight()) return undefined;
    const limit = Math.min(
      (sections[0]?.y ?? 0) - topBarHeight(),
      this.scrollViewHeight * this.reach,
    );
    return sections.findLast(({ y }) => y - this.y < limit);
  }

  wrapperRootProps(): ViewProps {
    return {
      style: { flex: 1 },
      onLayout: ({ nativeEvent }) => {
        this.scrollViewHeight = nativeEvent.layout.height;
      },
    };
  }

  measure({ nativeEvent }: ScrollEvent, headViews: MaybeView[] = []): void {
    const { y } = nativeEvent.contentOffset;
    const isFaded = y < this.opacityMaxHeight;
    this.opacity = isFaded ? 0 : 1;
    for (const view of headViews) setOpacity(view, isFaded ? y / this.opacityMaxHeight : 1);
    this.scrolledTo(y);
  }
}

const topBarHeight = () => getStatusBarHeight() + HEAD_VIEW_HEIGHT;

/** Without React, which would draw the whole page again at every step of a scroll. */
function setOpacity(view: MaybeView, opacity: number): void {
  if (!view) return;
  if (isWeb()) (view as unknown as HTMLElement).style.opacity = String(opacity);
  else view.setNativeProps({ style: { opacity } });
}
