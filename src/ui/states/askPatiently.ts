import { changesEnd, followChanges } from "../../core/http/changesUnderWay";
import { isSessionOver, Refusal } from "../../core/http/Refusal";
import type { Occasion } from "../kit/RouteFocus";

/** How long (ms) a device that wakes may take to find its network, and a busy school to answer again. */
export const WAKING = 5000;

/** How often it asks at most, for a load that is itself a change would never be through. */
const TRIES = 4;

/**
 * Asks the school for what a page shows. While that `isOnShow` already, it asks once more:
 *
 * - if the learner has changed something meanwhile, which an answer of before would take back;
 * - if no answer comes when they return: their device may just have woken, and the page would stay as it was the evening
 *   before;
 * - if the school refuses the page after a press on it: it may just be busy, and the page is gone only if it still is then.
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
    const mayPass = occasion === (failure instanceof Refusal ? "refusal" : "return");
    if (!mayPass || isSessionOver(failure) || !isOnShow()) throw failure;
    await new Promise((resolve) => setTimeout(resolve, WAKING));
    if (!isOnShow()) throw failure;
  }
  return askPatiently(ask, isOnShow, undefined, tries - 1);
}
