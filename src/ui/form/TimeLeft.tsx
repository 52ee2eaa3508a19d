import type { ReactNode } from "react";
import { CountDown } from "./CountDown";

interface Props {
  /** In Unix seconds. */
  endTime: number;
  /** Draws the seconds left; 0 before the first tick and after the end. */
  children: (left: number) => ReactNode;
  /** The moment has come; one that had passed before has no end. */
  onEnd?: () => void;
}

/** Counts down to a moment. */
export const TimeLeft = ({ endTime, children, onEnd }: Props) => (
  <CountDown
    key={endTime}
    autoStart
    duration={endTime - Date.now() / 1000}
    initTitle={0}
    countDownFmt={null}
    onEnd={onEnd}
    renderView={(left) => children(Number(left))}
  />
);
