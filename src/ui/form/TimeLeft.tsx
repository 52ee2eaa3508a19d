import type { ReactNode } from "react";
import { CountDown } from "./CountDown";

interface Props {
  /** In Unix seconds. */
  endTime: number;
  /** Draws the seconds left; 0 after the end. */
  children: (left: number) => ReactNode;
  /** The moment has come; one that had passed before has no end. */
  onEnd?: () => void;
}

/** Counts down to a moment. */
export function TimeLeft({ endTime, children, onEnd }: Props) {
  const duration = endTime - Date.now() / 1000;
  return (
    <CountDown
      key={endTime}
      autoStart
      duration={duration}
      initTitle={0}
      countDownFmt={null}
      onEnd={onEnd}
      // Before the first tick there is no title yet, and the time isn't up.
      renderView={(left) => children(Number(left) || Math.max(0, endTime - Date.now() / 1000))}
    />
  );
}
