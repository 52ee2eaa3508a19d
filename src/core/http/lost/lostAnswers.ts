import { sendEvent } from "../../events/EventListenerHelper";
import { followLearner } from "../httpHooks";
import { NoAnswer } from "../NoAnswer";
import { OUTDATED } from "../showFailure";
import { UnansweredChange } from "./UnansweredChange";

/**
 * A change whose answer is lost may have gone through all the same. The app looks for it at the school, at once and
 * again before the same is sent once more (`OnceMoreIntercept`):
 *
 * | The school                            | The same again                                            |
 * | ------------------------------------- | --------------------------------------------------------- |
 * | has it                                | isn't sent; on another page the learner may want a second |
 * | hasn't got it, since the line broke   | is sent                                                   |
 * | hasn't got it, but may still be at it | is sent if the learner says so                            |
 * | doesn't tell                          | is sent if the learner says so                            |
 */

/**
 * Looks for a change whose answer was lost, and then resolves to what `find` has found. `find` must resolve to nothing
 * only if the school hasn't got the change, and reject if the school doesn't tell.
 */
export async function orFound<Change, Found>(
  change: Promise<Change>,
  find: () => Promise<Found | undefined>,
): Promise<Change | Found> {
  return whenLost(change, async (failure) => {
    failure.find ??= find;
    // It may be the failure of the press before, after which the app has just looked.
    const isDone = await (failure.lastLook ?? failure.look());
    if (isDone) return failure.found as Found;
    const isLost = isDone === false && !failure.mayStillCome;
    throw isLost ? new NoAnswer("It never arrived", failure.reason) : failure;
  });
}

/**
 * For a change that can't be told from others at the school. `renew` shows what has happened: it loads anew, or leads
 * to the records, so that nobody sends the same once more. The press that waits lasts until then. By default the page
 * loads anew where the learner stands.
 */
export async function orRenew<Result>(
  change: Promise<Result>,
  renew: () => unknown = () => sendEvent(OUTDATED),
): Promise<Result> {
  return whenLost(change, async (failure) => {
    try {
      await renew();
    } catch {}
    throw failure;
  });
}

async function whenLost<Change, Found>(
  change: Promise<Change>,
  search: (failure: UnansweredChange) => Promise<Found>,
): Promise<Change | Found> {
  const isSameLearner = followLearner();
  try {
    return await change;
  } catch (failure) {
    // To a visitor or the next learner the school shows something else.
    if (!(failure instanceof UnansweredChange) || !isSameLearner()) throw failure;
    return search(failure);
  }
}
