import { type RefObject, useEffect, useRef } from "react";
import type { ViewInstance } from "react-native";

export function useKeys(
  view: RefObject<ViewInstance | null>,
  actions: Record<string, () => void>,
): void {
  const latest = useRef(actions);
  latest.current = actions;

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const press = ({ key }: KeyboardEvent) => latest.current[key]?.();
    element.tabIndex = -1;
    element.style.outline = "none";
    element.focus({ preventScroll: true });
    element.addEventListener("keydown", press);
    return () => element.removeEventListener("keydown", press);
  }, [view]);
}
