import { followLearner } from "../httpHooks";
import { NoAnswer } from "../NoAnswer";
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
 * Resolves also to what the school shows of a change without an answer. `find` resolves to nothing only where the
 * school hasn't got it, and rejects where it doesn't say.
 */
export async function orFound<Change, Found>(
  change: Promise<Change>,
  find: () => Promise<Found | undefined>,
): Promise<Change | Found> {
  return whenLost(change, async (failure) => {
    failure.find ??= find;
    // It may be that of the press before, which has just been looked for.
    const isDone = await (failure.lastLook ?? failure.look());
    if (isDone) return failure.found as Found;
    const isLost = isDone === false && !failure.mayStillCome;
    throw isLost ? new NoAnswer("It never arrived", failure.reason) : failure;
  });
}

/**
 * For a change that nothing tells from others. `renew` shows what has happened: it asks the school anew, or leads to
 * the records, so that nobody sends the same once more. The press that waits lasts until then.
 */
export async function orRenew<Result>(
  change: Promise<Result>,
  renew: () => unknown,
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
