/*
 * Checks TimeLeft against a frozen clock and a hand-made navigation object. The tests move time
 * with wait and cover or uncover the page with setFocus, then look at the drawn number and at how
 * often draw and onEnd were called.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Text } from "../kit/Text";
import { TimeLeft } from "./TimeLeft";

// The clock starts at 1,700,000,000 in Unix seconds, so an end time of 1_700_000_003 is three
// seconds away.
beforeEach(() => jest.useFakeTimers({ now: 1_700_000_000_000 }));
afterEach(() => jest.useRealTimers());

const onEnd = jest.fn();
const draw = jest.fn((left: number) => <Text>{Math.floor(left)}</Text>);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  onEnd.mockReset();
  // Only cleared: a reset would also remove the function that draws the number.
  draw.mockClear();
});

/** A page that another one can cover. */
function openPage(endTime: number) {
  let isFocused = true;
  const followers = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    // The event name is ignored, so each follower is called for both focus and blur and has to ask
    // isFocused.
    addListener(_: string, follow: () => void) {
      followers.add(follow);
      return () => followers.delete(follow);
    },
  } as unknown as ComponentProps<typeof NavigationContext>["value"];
  const page = render(
    <NavigationContext value={navigation}>
      <TimeLeft endTime={endTime} onEnd={onEnd}>
        {draw}
      </TimeLeft>
    </NavigationContext>,
  );
  const setFocus = (value: boolean) =>
    act(() => {
      // Set before the followers run, since they may read it.
      isFocused = value;
      for (const follow of followers) follow();
    });
  return { page, setFocus };
}

test("counts every second down to the moment, and tells of it once", async () => {
  await openPage(1_700_000_003).page;
  await wait(1000);
  expect(screen.getByText("2")).toBeVisible();
  // Once at the opening and once for the second that passed.
  expect(draw).toHaveBeenCalledTimes(2);
  await wait(10_000);
  expect(screen.getByText("0")).toBeVisible();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test("a moment that was over when the page opened isn't reported", async () => {
  await openPage(1_600_000_000).page;
  await wait(5000);
  expect(onEnd).not.toHaveBeenCalled();
});

test("rests behind another page, and is right when the learner comes back", async () => {
  const { page, setFocus } = openPage(1_700_000_060);
  await page;
  await setFocus(false);
  draw.mockClear();
  await wait(20_000);
  expect(draw).not.toHaveBeenCalled();
  await setFocus(true);
  expect(screen.getByText("40")).toBeVisible();
  await setFocus(false);
  await wait(60_000);
  // 80 seconds have gone by and the end was at 60, but a covered page isn't redrawn, so the effect
  // that reports the end waits for the return.
  expect(onEnd).not.toHaveBeenCalled();
  await setFocus(true);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
