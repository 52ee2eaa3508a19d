import type { ViewProps } from "react-native";
import type { Fold } from "./Fold";

/** Follows the pointer all over the window, since a mouse is soon out of the folded calendar. */
export const dragHandlers = (fold: Fold): ViewProps => ({
  onPointerDown({ currentTarget, nativeEvent }) {
    const view = currentTarget as unknown as HTMLElement;
    const { isPrimary, button, pointerId, clientY } = nativeEvent as unknown as PointerEvent;
    if (!isPrimary || button !== 0) return;
    let isTaken = false;

    const move = (event: PointerEvent) => {
      const distance = event.clientY - clientY;
      if (!isTaken) {
        if (!fold.takesDrag(distance)) return;
        isTaken = true;
        // Otherwise the release would choose the day below the pointer.
        view.setPointerCapture(pointerId);
        fold.startDrag();
      }
      fold.drag(distance);
    };
    const end = () => {
      window.removeEventListener("pointermove", move);
      window.removeEventListener("pointerup", end);
      window.removeEventListener("pointercancel", end);
      if (isTaken) fold.endDrag();
    };
    window.addEventListener("pointermove", move);
    window.addEventListener("pointerup", end);
    window.addEventListener("pointercancel", end);
  },
});
