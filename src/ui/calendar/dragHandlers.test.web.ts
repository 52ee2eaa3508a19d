/*
 * Drives the web handlers with made-up pointer events against a real `Fold`, from the press
 * through the moves to the release.
 */
import type { PointerEvent as NativePointerEvent } from "react-native";
import { dragHandlers } from "./dragHandlers";
import { Fold } from "./Fold";

test("a mouse unfolds the calendar though it is soon below it", () => {
  const inputs = { openHeight: 329, closedHeight: 120, horizontal: true, disablePan: false };
  const fold = new Fold("closed", inputs);
  const view = document.createElement("div");
  view.setPointerCapture = jest.fn();
  const at = (clientY: number) => ({ isPrimary: true, button: 0, pointerId: 1, clientY });
  dragHandlers(fold).onPointerDown?.({
    currentTarget: view,
    nativeEvent: at(115),
  } as unknown as NativePointerEvent);

  // Sent to the body, not to the view: the events bubble up to the window, where the handler
  // listens after the press.
  const send = (name: string, clientY: number) =>
    document.body.dispatchEvent(Object.assign(new Event(name, { bubbles: true }), at(clientY)));
  send("pointermove", 180);
  send("pointermove", 215);
  expect(fold.position).toBe("closed");
  send("pointerup", 215);
  expect(fold.position).toBe("open");

  // The release took the listeners off, so this way back up changes nothing.
  send("pointermove", 10);
  send("pointerup", 10);
  expect(fold.position).toBe("open");
  fold.rest();
});
