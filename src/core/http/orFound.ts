import { UnansweredChange } from "./NoAnswer";

/** A change whose answer is lost has gone through all the same where the school shows it: then it resolves to that. */
export async function orFound<Change, Found>(
  change: Promise<Change>,
  find: () => Promise<Found | undefined>,
): Promise<Change | Found> {
  try {
    return await change;
  } catch (failure) {
    const found = failure instanceof UnansweredChange ? await find().catch(() => undefined) : null;
    if (!found) throw failure;
    return found;
  }
}
