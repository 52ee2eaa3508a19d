import { makeAutoObservable } from "mobx";
import type { RefAttributes } from "react";
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type ScrollViewProps,
  type ViewProps,
} from "react-native";
import { getStatusBarHeight, isWeb } from "../../core/platform/platform";
import { HEAD_VIEW_HEIGHT } from "./HeaderView";
import { type MaybeView, type ViewPosition, ViewScrollHelper } from "./ViewScrollHelper";

/** The height of the tabs that stick below the title bar. */
export const TAB_HEIGHT = 43;

const { width, height } = Dimensions.get("window");
/** The height of a detail page's cover picture. On a wide window it leaves room for what follows. */
export const COVER_HEIGHT = Math.min((250 * width) / 375, height / 2);

const SCROLL_PAUSE = 100;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Ties a long detail page to its section tabs. The title bar fades in over the cover, the tabs appear once the page
 * has scrolled, the tab of the section in view is marked, and a tap on a tab scrolls to its section.
 *
 *   <View {...position.wrapperRootProps()}>
 *     <ScrollView {...position.scrollViewProps([headerView])}>
 *       <View onLayout={(event) => position.onLayout(event, 0)} ref={(view) => { position.refArr[0] = view; }}>
 */
export class PositionStore {
  tabVisible = false;
  /** The section in view. */
  tabIndex = 0;
  scrollEnable = true;
  /** 1 once the title bar has faded in, else 0. */
  opacity = 0;

  scrollViewHeight = 0;
  /** The views of the sections, by index. */
  refArr: MaybeView[] = [];
  /** Where each section stands in the scroll content. */
  offsetArr: Partial<ViewPosition>[] = [];
  viewScrollRefLayout: ViewPosition[] = [];
  scrollRef: ScrollViewInstance | null = null;
  lastNativeEventY = 0;
  timer: ReturnType<typeof setTimeout> | undefined;
  private onRest: (() => void) | undefined;
  headHeight = TAB_HEIGHT + getStatusBarHeight() + (isWeb() ? 0 : HEAD_VIEW_HEIGHT);
  opacityMaxHeight = COVER_HEIGHT - topBarHeight();

  constructor() {
    makeAutoObservable<this, "onRest">(
      this,
      {
        scrollViewHeight: false,
        refArr: false,
        offsetArr: false,
        viewScrollRefLayout: false,
        scrollRef: false,
        lastNativeEventY: false,
        timer: false,
        onRest: false,
        headHeight: false,
        opacityMaxHeight: false,
        wrapperRootProps: false,
        scrollViewProps: false,
      },
      { autoBind: true },
    );
  }

  setTabVisible(visible: boolean): void {
    this.tabVisible = visible;
  }

  setTabIndex(index: number): void {
    this.tabIndex = index;
  }

  setScrollEnable(enabled: boolean): void {
    this.scrollEnable = enabled;
  }

  setScrollViewHeight(height: number): void {
    this.scrollViewHeight = height;
  }

  wrapperRootProps(): ViewProps {
    return {
      style: { flex: 1 },
      onLayout: ({ nativeEvent }) => this.setScrollViewHeight(nativeEvent.layout.height),
    };
  }

  /** `headViews` fade in with the scrolling. Call it inside an observer. */
  scrollViewProps(
    headViews: MaybeView[] = [],
  ): ScrollViewProps & RefAttributes<ScrollViewInstance> {
    return {
      style: { flex: 1 },
      overScrollMode: "never",
      scrollEventThrottle: 16,
      showsVerticalScrollIndicator: false,
      scrollEnabled: this.scrollEnable,
      onScroll: (event) => this.measure(event, headViews),
      ref: (view) => {
        this.scrollRef = view;
      },
    };
  }

  /** A section has been laid out. A browser measures the sections while it scrolls. */
  onLayout({ nativeEvent }: LayoutChangeEvent, index: number): void {
    if (!isWeb()) this.offsetArr[index] = { y: nativeEvent.layout.y };
  }

  measure({ nativeEvent }: ScrollEvent, headViews: MaybeView[] = []): void {
    this.lastNativeEventY = nativeEvent.contentOffset.y;
    this.handlerHeaderOpacity(this.lastNativeEventY, headViews);
    this.delayResumeScrollEnable();
    void ViewScrollHelper.getY([...this.refArr]).then(this.followSections);
  }

  handlerHeaderOpacity(y: number, headViews: MaybeView[] = []): void {
    const isFaded = y < this.opacityMaxHeight;
    this.opacity = isFaded ? 0 : 1;
    for (const view of headViews) setOpacity(view, isFaded ? y / this.opacityMaxHeight : 1);
  }

  private followSections(measured: ViewPosition[]): void {
    this.viewScrollRefLayout = measured;
    const isLaidOut = !isWeb() && this.offsetArr.length === measured.length;
    const sections = measured.map(({ y, pageY }, index) => ({
      y: (isLaidOut ? this.offsetArr[index]?.y : undefined) ?? y,
      pageY,
    }));
    this.offsetArr = sections;

    const limit = Math.min((sections[0]?.y ?? 0) - topBarHeight(), this.scrollViewHeight);
    const inView = sections.findLastIndex(({ pageY }) => pageY < limit);
    this.tabVisible = inView !== -1 && this.lastNativeEventY > topBarHeight();
    if (this.tabVisible && this.scrollEnable) this.tabIndex = inView;
  }

  /** Scrolls to a section. Its tab is marked by the tabs themselves at once, and here by the scrolling. */
  tabPress(index: number): void {
    this.scrollEnable = false;
    this.delayResumeScrollEnable(() => {
      const y = this.offsetArr[index]?.y;
      if (y === undefined) return;
      this.scrollRef?.scrollTo({ y: y - this.headHeight + (isWeb() ? 0 : 8), animated: true });
    });
  }

  /** Once the page rests. A tab that was pressed while it still moved is remembered until then. */
  delayResumeScrollEnable(then = this.onRest): void {
    this.clearLastDelay();
    this.onRest = then;
    this.timer = setTimeout(() => {
      this.onRest = undefined;
      this.setScrollEnable(true);
      then?.();
    }, SCROLL_PAUSE);
  }

  clearLastDelay(): void {
    clearTimeout(this.timer);
  }
}

const topBarHeight = () => getStatusBarHeight() + HEAD_VIEW_HEIGHT;

/** Past React, which would draw the whole page again at every step of a scroll. */
function setOpacity(view: MaybeView, opacity: number): void {
  if (!view) return;
  if (isWeb()) (view as unknown as HTMLElement).style.opacity = String(opacity);
  else view.setNativeProps({ style: { opacity } });
}
