import { changesEnd, followChanges } from "../../core/http/changesUnderWay";
import { isSessionOver } from "../../core/http/Refusal";
import type { Occasion } from "../kit/RouteFocus";

/** How long (ms) a device that wakes may take to find its network, and a busy school to answer again. */
export const WAKING = 5000;

/** How often it asks at most, for a load that is itself a change would never be through. */
const TRIES = 4;

/**
 * Asks the school for what a page shows. While that `isOnShow` already, it asks once more:
 *
 * - if the learner has changed something meanwhile, which an answer of before would take back;
 * - if a load that nobody waits for fails. A device that wakes may have no network yet, and a busy school refuses what it
 *   grants a moment later. A list that stayed as it was after a success would look as if that had failed.
 */
export async function askPatiently<T>(
  ask: () => Promise<T>,
  isOnShow: () => boolean,
  occasion?: Occasion,
  tries = TRIES,
): Promise<T> {
  const hasChanged = followChanges();
  try {
    const answer = await ask();
    if (!hasChanged() || !isOnShow() || tries === 1) return answer;
    await changesEnd();
  } catch (failure) {
    if (!occasion || isSessionOver(failure) || !isOnShow()) throw failure;
    await new Promise((resolve) => setTimeout(resolve, WAKING));
    if (!isOnShow()) throw failure;
    return askPatiently(ask, isOnShow, undefined, tries - 1);
  }
  return askPatiently(ask, isOnShow, occasion, tries - 1);
}
