import { type ReactNode, useEffect, useRef } from "react";
import { useSeconds } from "../kit/useSeconds";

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
  const left = Math.max(0, endTime - Date.now() / 1000);
  const isOver = left === 0;
  useSeconds(!isOver);
  const wasOver = useRef(isOver);
  useEffect(() => {
    if (isOver && !wasOver.current) onEnd?.();
    wasOver.current = isOver;
  }, [isOver]);
  return children(left);
}
