import { timeManager } from "./dates/timeManager";

/** Gives a function that tells how much time (ms) has passed since this call. */
export function stopwatch(): () => number {
  const begunAt = timeManager.getPassed();
  return () => timeManager.getPassed() - begunAt;
}
