/*
 * Drives `PositionStore` without React, feeding it scroll events and fake sections and reading
 * back the marked tab, the `scrollTo` calls and the bar's opacity. `openPage` builds the store,
 * and the tests move sections by changing `tops`. Fake timers stand for the pause of 100 ms after
 * which a scroll counts as over.
 */
import type { ViewInstance } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";
import { HEAD_VIEW_HEIGHT } from "./HeaderView";
import { type MaybeView, PositionStore, TAB_HEIGHT } from "./PositionStore";
import type { ScrollEvent } from "./SectionScroll";

/**
 * The store hides the tabs up to this offset and measures "in view" against it.
 */
const BAR = getStatusBarHeight() + HEAD_VIEW_HEIGHT;
/** Where the sections stand in the scroll content. */
let tops: number[];

beforeEach(() => {
  tops = [600, 1400, 2000];
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** A page of 800 points with three sections. */
function openPage() {
  const position = new PositionStore();
  const scrollTo = jest.fn();
  Object.assign(position, { scrollViewHeight: 800, contentRef: {}, scrollRef: { scrollTo } });
  /** As React does with each drawing of the page. */
  const draw = () => {
    for (const index of tops.keys()) {
      position.setSection(index, null);
      // Answers at once and reads `tops` at each call, so a changed position shows at the next
      // measurement.
      position.setSection(index, {
        measureLayout: (_: unknown, answer: (x: number, y: number) => void) =>
          answer(0, tops[index] ?? 0),
      } as unknown as ViewInstance);
    }
  };
  draw();
  const scroll = (y: number, headViews: MaybeView[] = []) =>
    position.measure({ nativeEvent: { contentOffset: { x: 0, y } } } as ScrollEvent, headViews);
  return { position, draw, scroll, scrollTo };
}

test("the tabs appear with the scrolling and mark the section in view", () => {
  const { position, scroll } = openPage();
  const seen = [];
  // The first section starts at 600, so the limit is 600 - BAR, below the page's 800. Section 1
  // needs 1400 - y < 600 - BAR, that is y > 800 + BAR: exactly there tab 0 is still marked, one
  // point further tab 1.
  for (const y of [0, BAR, BAR + 1, 800 + BAR, 800 + BAR + 1, 1700, BAR + 2, 0]) {
    scroll(y);
    seen.push(position.tabVisible ? position.tabIndex : "hidden");
  }
  expect(seen).toEqual(["hidden", "hidden", 0, 0, 1, 2, 0, "hidden"]);
});

test("a pressed tab leads to its section and stays marked meanwhile", () => {
  const { position, scroll, scrollTo } = openPage();
  scroll(100);
  position.tabPress(1);
  expect(position.scrollEnable).toBe(false);
  expect(scrollTo.mock.calls).toEqual([[{ y: 1400 - BAR - TAB_HEIGHT + 8, animated: true }]]);
  // Section 2 is in view here, but the offset is nearer to the goal than 100 was, so the pressed
  // tab keeps its mark.
  scroll(1700);
  expect(position.tabIndex).toBe(1);

  jest.advanceTimersByTime(100);
  expect(position.scrollEnable).toBe(true);
  scroll(200);
  expect(position.tabIndex).toBe(0);
});

test("the tab that was pressed stays marked on a phone that moves late and in steps", () => {
  const { position, scroll } = openPage();
  scroll(100);
  position.tabPress(2);
  // Each wait of 400 ms outlasts the pause, yet the goal stays because every step comes closer to
  // it.
  const marked = [300, 900, 1500, 1900].map((y) => {
    jest.advanceTimersByTime(400);
    scroll(y);
    return position.tabIndex;
  });
  expect(marked).toEqual([2, 2, 2, 2]);
  scroll(800);
  expect(position.tabIndex).toBe(0);
});

test("a pressed tab leads to its section also where a list before it turns out longer on the way", () => {
  const { position, scroll, scrollTo } = openPage();
  // Turns scroll offsets back into section tops.
  const goals = () => scrollTo.mock.calls.map(([{ y }]) => y + BAR + TAB_HEIGHT - 8);
  position.tabPress(2);
  scroll(1000);
  tops[2] = 2300;
  // The page reaches the old goal; the pause then measures 2300 and scrolls once more.
  scroll(2000 - BAR - TAB_HEIGHT + 8);
  jest.advanceTimersByTime(100);
  expect(goals()).toEqual([2000, 2300]);
  scroll(2300 - BAR - TAB_HEIGHT + 8);
  jest.advanceTimersByTime(100);

  // Then the learner reads on, and nothing moves the page any more.
  tops[2] = 2400;
  // The page stood exactly on the goal, so this step leads away from it and drops it. The pause
  // then measures no new goal.
  scroll(2250);
  jest.advanceTimersByTime(100);
  expect(goals()).toEqual([2000, 2300]);
});

test("a page that was drawn anew follows a jump to its top", () => {
  const { position, draw, scroll } = openPage();
  scroll(1000);
  // New sections start unmeasured while the old mark remains, so the next scroll has to measure
  // before it can clear it.
  draw();
  scroll(0);
  expect(position.tabVisible).toBe(false);
});

test("the title bar fades in over the cover", () => {
  const { position, scroll } = openPage();
  const setNativeProps = jest.fn();
  const bar = { setNativeProps } as unknown as MaybeView;
  const { opacityMaxHeight } = position;
  // The null view is skipped. A quarter of the way gives 0.25, and the full height already counts
  // as faded in.
  for (const y of [0, opacityMaxHeight / 4, opacityMaxHeight, 3000]) scroll(y, [null, bar]);
  const opacities = setNativeProps.mock.calls.map(([{ style }]) => style.opacity);
  expect(opacities).toEqual([0, 0.25, 1, 1]);
  expect(position.opacity).toBe(1);
});
