import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";

const MARK = "HISTORY";

/** Where a search page stores what was searched for. The mark tells it from all else that is stored. */
export type SearchHistoryKey = `${string}${typeof MARK}${string}`;

/** The next learner on this device mustn't see what this one has searched for. */
export const forgetSearches = (): Promise<void> =>
  LruHistoryHelper.clearAll((key) => key.includes(MARK));
