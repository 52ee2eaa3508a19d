import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";
import { HEAD_VIEW_HEIGHT } from "./HeaderView";
import { PositionStore, TAB_HEIGHT } from "./PositionStore";
import type { MaybeView } from "./ViewScrollHelper";

const BAR = getStatusBarHeight() + HEAD_VIEW_HEIGHT;
/** Where the sections stand in the scroll content. */
const TOPS = [600, 1400, 2000];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A page of 800 points with three sections. */
function openPage() {
  const position = new PositionStore();
  position.setScrollViewHeight(800);
  let offset = 0;
  for (const [index, y] of TOPS.entries()) {
    position.onLayout({ nativeEvent: { layout: { y } } } as LayoutChangeEvent, index);
    position.refArr[index] = {
      // On some phones a view doesn't know where it stands in a ScrollView.
      measure: (answer: (...numbers: number[]) => void) => answer(0, 0, 375, 500, 0, y - offset),
    } as unknown as MaybeView;
  }
  const scroll = async (y: number, headViews: MaybeView[] = []) => {
    offset = y;
    const nativeEvent = { contentOffset: { x: 0, y } };
    position.measure({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>, headViews);
    await Promise.resolve();
  };
  return { position, scroll };
}

test("the tabs appear with the scrolling and mark the section in view", async () => {
  const { position, scroll } = openPage();
  const seen = [];
  for (const y of [0, BAR, BAR + 1, 800 + BAR, 800 + BAR + 1, 1700, BAR + 2, 0]) {
    await scroll(y);
    seen.push(position.tabVisible ? position.tabIndex : "hidden");
  }
  expect(seen).toEqual(["hidden", "hidden", 0, 0, 1, 2, 0, "hidden"]);
});

test("a tap on a tab scrolls to its section, once the page rests", async () => {
  const { position, scroll } = openPage();
  const scrollTo = jest.fn();
  position.scrollRef = { scrollTo } as unknown as typeof position.scrollRef;
  await scroll(100);
  position.tabPress(1);
  expect(position.scrollEnable).toBe(false);
  await scroll(1700);
  expect(position.tabIndex).toBe(0);

  jest.advanceTimersByTime(100);
  expect(position.scrollEnable).toBe(true);
  expect(scrollTo.mock.calls).toEqual([[{ y: 1400 - BAR - TAB_HEIGHT + 8, animated: true }]]);
});

test("the title bar fades in over the cover", async () => {
  const { position, scroll } = openPage();
  const setNativeProps = jest.fn();
  const bar = { setNativeProps } as unknown as MaybeView;
  const { opacityMaxHeight } = position;
  for (const y of [0, opacityMaxHeight / 4, opacityMaxHeight, 3000]) await scroll(y, [null, bar]);
  const opacities = setNativeProps.mock.calls.map(([{ style }]) => style.opacity);
  expect(opacities).toEqual([0, 0.25, 1, 1]);
  expect(position.opacity).toBe(1);
});

test("without one of its sections the page stays as it is", async () => {
  const { position, scroll } = openPage();
  await scroll(900);
  position.refArr[1] = null;
  await scroll(0);
  expect([position.tabVisible, position.tabIndex]).toEqual([true, 1]);
});
