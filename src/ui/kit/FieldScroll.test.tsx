/*
 * Checks how far `FieldScroll` scrolls when the keyboard appears, with made-up boxes in place of a
 * real layout.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { createRef, type RefObject } from "react";
import { type ScrollViewInstance, TextInput } from "react-native";
import { FieldScroll } from "./FieldScroll";

const box = (top: number, height: number) => ({
  getBoundingClientRect: () => ({ top, height, bottom: top + height }),
});

// The view stands from 100 to 400, and has been scrolled by 50.
test.each([
  ["in sight stays", 300, 40, undefined],
  ["behind the end comes into sight", 500, 40, 202],
  ["higher than the view begins at its top", 350, 400, 300],
])("once the keyboard is there, a field %s", async (_, top, height, y) => {
  // The second field ends at 540; with the margin of 12 and the view's height of 300 that gives
  // 552 - 300 = 252, less the content's top of 50 is 202. The third would give 462, so its own top
  // wins: 350 - 50 = 300.
  const ref: RefObject<ScrollViewInstance | null> = createRef();
  await render(<FieldScroll ref={ref} testID="form" />);
  const field = box(top, height);
  const content = { ...box(50, 900), contains: (view: unknown) => view === field };
  const scrollTo = jest.fn();
  // Set after the render, since the handler reads the ref only when the event comes.
  ref.current = { ...box(100, 300), getInnerViewRef: () => content, scrollTo } as never;
  jest.spyOn(TextInput.State, "currentlyFocusedInput").mockReturnValue(field as never);
  await fireEvent(screen.getByTestId("form"), "keyboardDidShow");
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y }]]);
});
