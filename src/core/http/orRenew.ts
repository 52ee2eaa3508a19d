import { orFound } from "./orFound";

/**
 * A change without an answer may have gone through all the same. `renew` shows what has happened: it asks the school
 * anew, or leads to the records, so that nobody sends the same once more. The press that waits lasts until then.
 */
export const orRenew = <Result>(change: Promise<Result>, renew: () => unknown): Promise<Result> =>
  orFound<Result, never>(change, async () => void (await renew()));
