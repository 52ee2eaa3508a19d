/*
 * Walks a lazy page through waiting, lateness and arrival, with fake timers and a promise that the
 * test settles itself.
 */
import { act, render, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "../kit/Text";
import { lazyScreen } from "./lazyScreen";

test("a page whose code doesn't come can be asked for again, and is drawn when it comes late", async () => {
  jest.useFakeTimers();
  // Does nothing until the loader runs and puts the promise's `resolve` behind it.
  let arrive = () => {};
  const Late = lazyScreen<object>(
    () =>
      new Promise<{ default: ComponentType }>((resolve) => {
        arrive = () => resolve({ default: () => <Text>课程</Text> });
      }),
  );
  await render(<Late />);
  expect(screen.getByText("数据正在加载中...")).toBeTruthy();
  // Matches `PATIENCE` in `lazyScreen`; a longer patience there needs a longer wait here.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.getByText("重试")).toBeTruthy();
  await act(async () => arrive());
  expect(screen.getByText("课程")).toBeTruthy();
});
