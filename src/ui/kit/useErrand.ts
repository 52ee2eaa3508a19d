import { useRef, useState } from "react";
import { errand, type Here } from "../../core/errand";

/** An errand of a component: the work always sees the properties and the state of the newest drawing. */
export function useErrand<Args extends unknown[], Result>(
  work: (here: Here, ...args: Args) => Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  const latest = useRef(work);
  latest.current = work;
  const [run] = useState(() => errand((here, ...args: Args) => latest.current(here, ...args)));
  return run;
}
