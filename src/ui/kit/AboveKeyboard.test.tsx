/*
 * Plays keyboard events and layouts against two stacked layers, a page and a dialog, and reads the
 * height of the spacer that each puts below its content. That height is the layer's measured end
 * minus the keyboard's upper edge, never below 0, so a layer has to be measured before a keyboard
 * can leave room under it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, View } from "react-native";
import { AboveKeyboard } from "./AboveKeyboard";

const WINDOW = 800;

const keyboard = (event: "Show" | "Hide", screenY: number) =>
  act(async () => {
    const endCoordinates = { screenX: 0, screenY, width: 375, height: 300 };
    DeviceEventEmitter.emit(`keyboardDid${event}`, {
      duration: 0,
      easing: "keyboard",
      endCoordinates,
    });
  });

/**
 * The nearest parent of the marked view is the inner filling view; the one above it takes the
 * layout and the touches, and holds the spacer as its last child.
 */
const layerOf = (name: string) => {
  const layer = screen.getByTestId(name).parent?.parent;
  if (!layer) throw new Error(`"${name}" stands in no layer`);
  return layer;
};

const measure = (name: string, height: number) =>
  fireEvent(layerOf(name), "layout", { nativeEvent: { layout: { x: 0, y: 0, height } } });

/** How much stays free below each. */
const free = (...names: string[]) =>
  names.map((name) => {
    const room = layerOf(name).children.at(-1);
    return typeof room === "object" && room.props.style.height;
  });

const Screens = ({ hasDialog }: { hasDialog: boolean }) => (
  <>
    <AboveKeyboard>
      <View testID="page" />
    </AboveKeyboard>
    <AboveKeyboard isOpen={hasDialog}>
      <View testID="dialog" />
    </AboveKeyboard>
  </>
);

test("what stands on top ends above the keyboard, and what it covers stays as it is", async () => {
  await render(<Screens hasDialog />);
  for (const name of ["page", "dialog"]) await measure(name, WINDOW);
  await keyboard("Show", 500);
  // The dialog is on top: 800 - 500 = 300. The page is covered and knew of no keyboard, so it
  // ignores the event.
  expect(free("page", "dialog")).toEqual([0, 300]);
  await keyboard("Hide", WINDOW);
  expect(free("page", "dialog")).toEqual([0, 0]);

  await screen.rerender(<Screens hasDialog={false} />);
  await keyboard("Show", 500);
  expect(free("page", "dialog")).toEqual([300, 0]);
  // A dialog that opens now doesn't move the page.
  await screen.rerender(<Screens hasDialog />);
  // The page isn't on top any more, but it already follows a keyboard, so it takes the new edge as
  // well: 800 - 450 = 350 for both.
  await keyboard("Show", 450);
  expect(free("page", "dialog")).toEqual([350, 350]);
});

test("a touch beside all controls is left to what scrolls, unless there is a keyboard to lower", async () => {
  await render(<Screens hasDialog={false} />);
  const isTaken = () => layerOf("page").props.onStartShouldSetResponder?.() === true;
  expect(isTaken()).toBe(false);
  await keyboard("Show", 500);
  expect(isTaken()).toBe(true);
  await keyboard("Hide", WINDOW);
  expect(isTaken()).toBe(false);
});

test("a window that the phone itself has shortened isn't shortened twice", async () => {
  await render(<Screens hasDialog={false} />);
  await measure("page", WINDOW);
  await keyboard("Show", 500);
  // The window now ends at 476, above the keyboard's edge at 500, so the difference is negative
  // and counts as 0.
  await measure("page", 476);
  expect(free("page")).toEqual([0]);
  // A dialog that opens lowers the keyboard, and the window is as long as before.
  await screen.rerender(<Screens hasDialog />);
  // The covered page still has to hear this: with the old edge of 500, the window of 800 would
  // leave 300 free.
  await keyboard("Hide", WINDOW);
  await measure("page", WINDOW);
  expect(free("page")).toEqual([0]);
});
