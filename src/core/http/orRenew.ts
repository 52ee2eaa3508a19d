import { whoAsks } from "./httpHooks";
import { UnansweredChange } from "./NoAnswer";

/**
 * A change without an answer may have gone through all the same. `renew` shows what has happened: it asks the school
 * anew, or leads to the records, so that nobody sends the same once more. The press that waits lasts until then.
 */
export async function orRenew<Result>(
  change: Promise<Result>,
  renew: () => unknown,
): Promise<Result> {
  const sender = whoAsks();
  try {
    return await change;
  } catch (failure) {
    if (!(failure instanceof UnansweredChange) || whoAsks() !== sender) throw failure;
    try {
      await renew();
    } catch {}
    throw failure;
  }
}
