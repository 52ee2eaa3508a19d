import { useState } from "react";
import { oneAtATime } from "../../core/oneAtATime";

/** Runs whatever it is given, but nothing while something is under way. */
export function useOneAtATime(): (work: () => Promise<void>) => Promise<void> {
  const [run] = useState(() => oneAtATime((work: () => Promise<void>) => work()));
  return run;
}
