import type { RefObject } from "react";
import type { ViewInstance } from "react-native";

/** What each key of a keyboard does while the view is in use. A phone has no keyboard. */
export const useKeys = (
  _view: RefObject<ViewInstance | null>,
  _actions: Record<string, () => void>,
): void => {};
