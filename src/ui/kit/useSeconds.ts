import { useEffect, useReducer } from "react";
import { schoolNow } from "../../core/dates/timeManager";
import { useIsInFront } from "./useIsInFront";

/** Draws the component anew every second, as long as its page is in front. */
export function useSeconds(isRunning = true): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isRunning || !isInFront) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    // Moments are whole seconds, so that all countdowns of a page move at once.
    const wait = () => {
      timer = setTimeout(tick, 1000 * (1 - (schoolNow() % 1)));
    };
    const tick = () => {
      redraw();
      wait();
    };
    wait();
    return () => clearTimeout(timer);
  }, [isRunning, isInFront]);
}
