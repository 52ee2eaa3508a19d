import { useEffect, useRef } from "react";
import { stopwatch } from "../../core/stopwatch";
import { A_WHILE, useInView } from "./useInView";

interface Props {
  /** Only the function of the first drawing is ever called, so it must read changing values itself. */
  callback: () => void;
  ignoreFirstFocus?: boolean;
  /** For a callback that loads a lot: it is called once a minute at most. */
  isSparing?: boolean;
}

/** Stands in a screen and calls back each time the learner returns to it. */
export function RouteFocus({ callback, ignoreFirstFocus = true, isSparing = false }: Props) {
  const isIgnored = useRef(ignoreFirstFocus);
  const sinceLast = useRef(stopwatch());
  useEffect(
    () => () => {
      // A page that has rested while nobody was signed in begins as it did the first time.
      isIgnored.current = ignoreFirstFocus;
    },
    [],
  );
  useInView(() => {
    const isTooSoon = isSparing && sinceLast.current() < A_WHILE;
    if (!isIgnored.current && !isTooSoon) {
      sinceLast.current = stopwatch();
      callback();
    }
    isIgnored.current = false;
  });
  return null;
}
