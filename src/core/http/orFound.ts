import { whoAsks } from "./httpHooks";
import { UnansweredChange } from "./NoAnswer";

/**
 * A change whose answer is lost has gone through all the same where the school shows it: then it resolves to that.
 * `find` resolves to nothing only where the school hasn't got it, and rejects where it doesn't say: it is asked again
 * before the same is sent once more.
 */
export async function orFound<Change, Found>(
  change: Promise<Change>,
  find: () => Promise<Found | undefined>,
): Promise<Change | Found> {
  const sender = whoAsks();
  try {
    return await change;
  } catch (failure) {
    // To a visitor or the next learner the school shows something else.
    if (!(failure instanceof UnansweredChange) || whoAsks() !== sender) throw failure;
    // Otherwise it is that of the press before, which has just been looked for.
    if (!failure.find) {
      failure.find = find;
      await failure.hasGoneThrough();
    }
    if (!failure.found) throw failure;
    return failure.found as Found;
  }
}
