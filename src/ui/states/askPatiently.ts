import { changesEnd, followChanges } from "../../core/http/changesUnderWay";
import { Refusal } from "../../core/http/Refusal";

/** How long (ms) a device that wakes may take to find its network. */
export const WAKING = 5000;

/** How often it asks at most, for a load that is itself a change would never be through. */
const TRIES = 4;

/**
 * Asks the school for what a page shows. While that `isOnShow` already, it asks once more:
 *
 * - if the learner has changed something meanwhile, which an answer of before would take back;
 * - if no answer comes when they return: their device may just have woken, and the page would stay as it was the evening
 *   before.
 */
export async function askPatiently<T>(
  ask: () => Promise<T>,
  isOnShow: () => boolean,
  isReturn = false,
  tries = TRIES,
): Promise<T> {
  const hasChanged = followChanges();
  try {
    const answer = await ask();
    if (!hasChanged() || !isOnShow() || tries === 1) return answer;
    await changesEnd();
  } catch (failure) {
    if (failure instanceof Refusal || !isReturn || !isOnShow()) throw failure;
    await new Promise((resolve) => setTimeout(resolve, WAKING));
    if (!isOnShow()) throw failure;
  }
  return askPatiently(ask, isOnShow, false, tries - 1);
}
