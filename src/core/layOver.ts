import { atMost } from "./atMost";
import type { HttpOptions } from "./http/HttpClient";
import { Refusal } from "./http/Refusal";

/** How long (ms) a change waits for what the school has now. */
const PATIENCE = 5000;

/**
 * A learner may be in two places at once. What the school saves as a whole is therefore read anew before: `now` is what
 * it has, and only what has been changed here, from `before` to `mine`, is laid over it. Fields that make sense only
 * together, such as the ids of an area, stand in one record.
 */
export function layOver<Whole extends object>(now: Whole, before: Whole, mine: Whole): Whole {
  const known = new Map<string, unknown>(Object.entries(before));
  const changed = Object.entries(mine).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(known.get(key)),
  );
  return { ...now, ...Object.fromEntries(changed) };
}

/**
 * What the school has now, asked with these options, and again if it refuses. If that doesn't come, the change still goes
 * out, by what is `known`.
 */
export function readAnew<Whole>(
  ask: (options: HttpOptions) => Promise<Whole>,
  known: Whole,
): Promise<Whole> {
  const look = () => atMost(PATIENCE, ask({ isQuiet: true }));
  return look()
    .catch((failure) => {
      if (failure instanceof Refusal) return look();
      throw failure;
    })
    .catch(() => known);
}
