import { type ReactElement, useEffect, useRef } from "react";
import { schoolNow } from "../../core/dates/timeManager";
import { useSeconds } from "../kit/useSeconds";

interface Props {
  /** In Unix seconds. */
  endTime: number;
  /** Draws the seconds left; 0 after the end. */
  children: (left: number) => ReactElement | null;
  /** The moment has come. Isn't called for a moment that was over when the page opened. */
  onEnd?: () => void;
}

/** Opening a page takes a moment (s): an end that falls into it is still reported. */
const JUST_NOW = 1;

/** Counts down to a moment. */
export function TimeLeft({ endTime, children, onEnd }: Props) {
  const left = Math.max(0, endTime - schoolNow());
  const isOver = left === 0;
  useSeconds(!isOver);
  const wasOver = useRef(endTime < schoolNow() - JUST_NOW);
  useEffect(() => {
    if (isOver && !wasOver.current) onEnd?.();
    wasOver.current = isOver;
  }, [isOver]);
  return children(left);
}
