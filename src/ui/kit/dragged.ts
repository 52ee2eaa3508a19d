import type { GestureResponderEvent, ViewProps } from "react-native";

interface Drag {
  onStart: (event: GestureResponderEvent) => void;
  onMove: (event: GestureResponderEvent) => void;
  /** The finger lifts, or the phone itself has taken it away. */
  onEnd?: () => void;
  disabled?: boolean;
}

/** For the `web` style of a view that is dragged: otherwise the browser scrolls the page or selects its text. */
export const DRAG_SURFACE = { touchAction: "none", userSelect: "none" } as const;

/** The properties of a view that follows a finger, which nothing around it can take over. */
export const dragged = ({ onStart, onMove, onEnd, disabled = false }: Drag): ViewProps => ({
  onStartShouldSetResponder: () => !disabled,
  onMoveShouldSetResponder: () => !disabled,
  onResponderTerminationRequest: () => false,
  onResponderGrant(event) {
    onStart(event);
    // Otherwise a list around it scrolls on Android, and the drag ends.
    return true;
  },
  onResponderMove: onMove,
  onResponderRelease: onEnd,
  onResponderTerminate: onEnd,
});
