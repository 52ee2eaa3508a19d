import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";

const MARK = "HISTORY";

/** Where a search page stores what was searched for. The mark tells it from all else that is stored. */
export type SearchHistoryKey = `${string}${typeof MARK}${string}`;

/** What a learner has searched for is nobody else's business. */
export const forgetSearches = (): Promise<void> =>
  LruHistoryHelper.clearAll((key) => key.includes(MARK));
