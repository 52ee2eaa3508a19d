/*
 * Runs the banner on fake timers and reads once a second which slide is in sight. The cases cover
 * the pace of the turns and what holds them back: less motion, a place out of sight, and a picture
 * that is still loading.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Image, View } from "react-native";
import { Banner, type BannerProps } from "./Banner";
import { useSlidePicture } from "./slidePicture";
import { Text } from "./Text";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const slides = ["一", "二", "三"].map((slide) => <Text key={slide}>{slide}</Text>);

/**
 * Takes its load handlers from the slide around it, so the events fired below reach the carousel.
 */
const Picture = () => <Image {...useSlidePicture()} source={{ uri: "a.png" }} testID="picture" />;

/** The slide of each second. */
async function shownIn(seconds: number): Promise<string[]> {
  const shown: string[] = [];
  for (let second = 0; second < seconds; second++) {
    // Read before the clock moves, so the first entry is the slide at the start. The query throws
    // unless exactly one text is found, so the other slides have to be hidden from it.
    shown.push(screen.getByText(/./).props.children);
    await act(() => jest.advanceTimersByTime(1000));
  }
  return shown;
}

// With 2000 milliseconds the readings at 0 and 1 seconds fall on the first slide, those at 2 and 3
// on the second.
test.each<[string, BannerProps, string[]]>([
  ["every second", {}, ["一", "二", "三", "一"]],
  ["in its own time", { autoplayInterval: 2000 }, ["一", "一", "二", "二"]],
  ["without end", { infinite: true }, ["一", "二", "三", "一"]],
  ["not at all", { autoplay: false }, ["一", "一", "一", "一"]],
])("a banner turns %s", async (_, props, expected) => {
  await render(<Banner {...props}>{slides}</Banner>);
  expect(await shownIn(expected.length)).toEqual(expected);
});

test("a banner stands still for who has asked for less motion", async () => {
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
  await render(<Banner>{slides}</Banner>);
  // Lets the answer about motion arrive before the clock starts to move.
  await act(async () => {});
  expect(await shownIn(3)).toEqual(["一", "一", "一"]);
});

test("a banner that is scrolled out of sight rests, and goes on afterwards", async () => {
  await render(<Banner>{slides}</Banner>);
  const place = jest.spyOn(View.prototype, "getBoundingClientRect");
  // A lower edge of -1 lies just above the window.
  place.mockReturnValue({ top: -271, bottom: -1 } as DOMRect);
  expect(await shownIn(3)).toEqual(["一", "一", "一"]);
  place.mockRestore();
  expect(await shownIn(3)).toEqual(["一", "二", "三"]);
});

// For a picture that fails, Android calls `onError` alone.
test.each(["loadEnd", "error"])("a banner turns to a picture once it tells %p", async (event) => {
  await render(
    <Banner infinite>
      <Text>一</Text>
      <Picture />
    </Banner>,
  );
  // The first one is the copy before the first slide, for a swipe back from there.
  const picture = screen.getAllByTestId("picture", { includeHiddenElements: true }).at(-1) as never;
  // The picture is the next page to come, and the first slide stays until it has loaded or failed.
  await fireEvent(picture, "loadStart");
  expect(await shownIn(3)).toEqual(["一", "一", "一"]);
  await fireEvent(picture, event);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText("一")).toBeNull();
});
