/*
 * Tests the position store without drawing anything: a helper puts in the header's height, a fake
 * scroll view and measured sections, then sends scroll events. The tests follow the chosen tab,
 * the fading of the header and the scrolling that a pressed tab starts. Time is faked, so waits
 * end only when a test advances the clock.
 */
import type { NativeScrollEvent, NativeSyntheticEvent, ViewInstance } from "react-native";
import { HomePositionStore } from "./HomePositionStore";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A page with three sections below a header of 87 points. */
function openPage() {
  const position = new HomePositionStore();
  const scrollTo = jest.fn();
  // Stands in for what the drawn page would supply. An empty contentRef is enough, since the fake
  // measureLayout ignores it and answers at once.
  Object.assign(position, { headHeight: 87, contentRef: {}, scrollRef: { scrollTo } });
  const draw = (id: number, y: number) =>
    position.setSection(id, {
      measureLayout: (_: unknown, answer: (x: number, y: number) => void) => answer(0, y),
    } as unknown as ViewInstance);
  draw(1, 300);
  draw(2, 800);
  draw(3, 1400);
  position.setDrawn(true);
  const scroll = (y: number) => {
    const nativeEvent = { contentOffset: { x: 0, y } };
    position.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
    return position.tabIndexId;
  };
  return { position, scrollTo, draw, scroll };
}

test("the tab of the nearest section is chosen; of two at the same distance, that of the upper one", () => {
  const { position, scroll } = openPage();
  expect(position.tabIndexId).toBe(-1);
  // At 1100 the sections at 800 and 1400 are both 300 away and the upper wins; at 1101 it is 301
  // against 299.
  expect([1, 1000, 1100, 1101, 0].map(scroll)).toEqual([1, 2, 2, 3, 1]);
  position.setSection(1, null);
  expect(scroll(1)).toBe(2);
});

test("the header fades in, and turns light only past the middle", () => {
  const { position, scroll } = openPage();
  // An offset of 60 gives exactly 0.5, which is not yet past the middle. At -40 the opacity is
  // below zero, so the test raises it to 0 before comparing.
  const seen = [-40, 60, 61, 120, 900].map((y) => {
    scroll(y);
    return [Math.max(position.headOpacity, 0), position.isHeadLight];
  });
  expect(seen).toEqual([
    [0, false],
    [0.5, false],
    [61 / 120, true],
    [1, true],
    [1, true],
  ]);
});

test("a pressed tab stays chosen until the learner scrolls on from its section", () => {
  const { position, scrollTo, scroll } = openPage();
  scroll(300);
  position.tabPress(3);
  expect(scrollTo.mock.calls).toEqual([[{ y: 1400 - 87 + 8, animated: true }]]);
  expect(position.scrollEnable).toBe(false);
  // By distance, 500 would choose section 1 and 900 section 2, but the press holds 3.
  for (const y of [500, 900, 1321]) {
    jest.advanceTimersByTime(90);
    expect(scroll(y)).toBe(3);
  }
  jest.advanceTimersByTime(100);
  expect(position.scrollEnable).toBe(true);
  expect([1300, 1000].map(scroll)).toEqual([3, 2]);
});

test("a tab that is pressed while the page is still being drawn leads to its floor once that is there", () => {
  const { position, scrollTo, draw } = openPage();
  position.setDrawn(false);
  position.tabPress(4);
  draw(4, 2000);
  expect(scrollTo).not.toHaveBeenCalled();
  position.setDrawn(true);
  position.setDrawn(true);
  // The target is 2000 - 87 + 8 = 1921. A single call shows that the second setDrawn(true) doesn't
  // repeat the jump.
  expect(scrollTo.mock.calls).toEqual([[{ y: 1921, animated: true }]]);
});
