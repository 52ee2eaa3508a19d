/*
 * Swipes through a pager of five pages and checks which stay drawn with both `preload` and
 * `forgets` set.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Dimensions } from "react-native";
import { Pager } from "./Pager";
import { Text } from "./Text";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Pictures() {
  const [index, setIndex] = useState(0);
  return (
    <Pager index={index} onRest={setIndex} preload forgets>
      {["0", "1", "2", "3", "4"].map((picture) => (
        <Text key={picture}>{picture}</Text>
      ))}
    </Pager>
  );
}

/**
 * The neighbours are `aria-hidden`, so without this option the query would miss them.
 */
const drawn = () =>
  screen.getAllByText(/./, { includeHiddenElements: true }).map(({ props }) => props.children);

test("of many large pages only the one on show and its neighbours are kept", async () => {
  await render(<Pictures />);
  expect(drawn()).toEqual(["0", "1"]);
  const { width } = Dimensions.get("window");
  const pager = screen.root;
  if (!pager) throw new Error("Nothing is drawn");
  for (const page of [1, 2, 3]) {
    const contentOffset = { x: page * width, y: 0 };
    await fireEvent.scroll(pager, { nativeEvent: { contentOffset } });
    // Only scroll events are fired, so the clock must run on before the pager counts as at rest.
    await act(() => jest.advanceTimersByTime(1000));
  }
  // Resting on 3 cuts the kept pages to 3 alone; `preload` adds 2 and 4.
  expect(drawn()).toEqual(["2", "3", "4"]);
});
