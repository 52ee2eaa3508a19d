import { changesEnd, followChanges } from "../../core/http/changesUnderWay";
import { isSessionOver, Refusal } from "../../core/http/Refusal";
import type { Occasion } from "../kit/RouteFocus";

/** Within this time (ms) a device that wakes has found its network, and a busy school answers again. */
export const WAKING = 8000;

/** How often it asks at most, for a load that is itself a change would never be through. */
const TRIES = 4;

/**
 * Asks the school for what a page shows. While that `isOnShow` already, it asks again:
 *
 * - if the learner has changed something meanwhile, which an answer of before would take back;
 * - if a load fails that nobody waits for. A page that stays as it was after a success looks as if that had failed, and
 *   one that a learner comes back to would show the evening before.
 */
export async function askPatiently<T>(
  ask: () => Promise<T>,
  isOnShow: () => boolean,
  occasion: Occasion,
): Promise<T> {
  for (let tries = 1; ; tries++) {
    const hasChanged = followChanges();
    const askedAt = performance.now();
    try {
      const answer = await ask();
      if (!hasChanged() || !isOnShow() || tries === TRIES) return answer;
      await changesEnd();
    } catch (failure) {
      const isRefused = failure instanceof Refusal;
      // What was refused to whoever comes back needs no second look: they read on, or it is closed.
      const mayPass = isRefused ? occasion === "news" : occasion !== "asked";
      if (!mayPass || tries === TRIES || isSessionOver(failure) || !isOnShow()) throw failure;
      // The learner is told of each refusal, and a press may wait for the end: there is only one more.
      if (isRefused || performance.now() - askedAt > WAKING) tries = TRIES - 1;
      await new Promise((resolve) => setTimeout(resolve, WAKING / 2 ** (TRIES - tries)));
      if (!isOnShow()) throw failure;
    }
  }
}
