import { UnansweredChange } from "./NoAnswer";

/**
 * A change without an answer may have gone through all the same. `find` looks for what it has left with the school; that
 * takes the place of the answer, so that nobody sends the same once more.
 */
export async function orFind<Result>(
  change: Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  try {
    return await change;
  } catch (failure) {
    if (!(failure instanceof UnansweredChange)) throw failure;
    const found = await find().catch(() => undefined);
    if (found === undefined) throw failure;
    return found;
  }
}
