/*
 * Focuses the view and runs the action filed under the pressed key's name; other keys do nothing
 * here.
 */
import { type RefObject, useEffect, useEffectEvent } from "react";
import type { ViewInstance } from "react-native";

export function useKeys(
  view: RefObject<ViewInstance | null>,
  actions: Record<string, () => void>,
): void {
  // Sees the newest `actions`, so a new object doesn't run the effect again and take the focus
  // back.
  const press = useEffectEvent(({ key }: KeyboardEvent) => actions[key]?.());
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    // Lets a script focus the element, but keeps it out of the Tab order.
    element.tabIndex = -1;
    element.style.outline = "none";
    element.focus({ preventScroll: true });
    element.addEventListener("keydown", press);
    return () => element.removeEventListener("keydown", press);
  }, [view]);
}
