import type { RefObject } from "react";
import type { ScrollViewInstance } from "react-native";

/** Only a browser has learners with a mouse. */
export function useMouseScroll(
  _view: RefObject<ScrollViewInstance | null>,
  _step?: number,
  _isEnabled?: boolean,
  _onHold?: (isHeld: boolean) => void,
): void {}
