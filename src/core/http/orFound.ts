import { whoAsks } from "./httpHooks";
import { UnansweredChange } from "./NoAnswer";

/** A change whose answer is lost has gone through all the same where the school shows it: then it resolves to that. */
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
    const found = await find().catch(() => undefined);
    if (!found) throw failure;
    return found;
  }
}
