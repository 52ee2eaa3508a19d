/*
 * Joins the app's own native keyboard event with React Native's keyboard events on iOS, behind one
 * callback. The caller keeps the returned subscriptions and hands them back for removal.
 */
import { Keyboard, PixelRatio } from "react-native";
import { addNativeEventListener, type Subscription } from "../events/EventListenerHelper";
import { isIOS } from "../platform/platform";

/** Calls back with the height of the soft keyboard in points, 0 when it hides. */
export function addKeyboardListener(callback: (height: number) => void): Subscription[] {
  const subscriptions: Subscription[] = [
    addNativeEventListener("KeyBordHeightChange", (data) => {
      // A missing or unreadable height counts as 0. The event gives pixels: 900 at a ratio of 3
      // become 300 points.
      const pixels = Number((data as { height?: unknown } | undefined)?.height) || 0;
      callback(pixels / PixelRatio.get());
    }),
  ];
  if (isIOS()) {
    // These heights are in points already, so they aren't divided.
    subscriptions.push(
      Keyboard.addListener("keyboardDidShow", (event) => callback(event.endCoordinates.height)),
      Keyboard.addListener("keyboardDidHide", () => callback(0)),
    );
  }
  return subscriptions;
}

export function removeKeyboardListener(subscriptions: Subscription[] | null): void {
  for (const subscription of subscriptions ?? []) subscription.remove();
}
