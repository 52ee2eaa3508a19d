import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { storageHooks } from "../../core/storage/StorageHelper";

export const SEARCHES = "HISTORY";

/** Where a search page stores what was searched for. The mark tells it from all else that is stored. */
export type SearchHistoryKey = `${string}${typeof SEARCHES}${string}`;

/** The next learner on this device mustn't see what this one has searched for. Searches at other schools stay. */
export function forgetSearches(): Promise<void> {
  const school = storageHooks.place("");
  return LruHistoryHelper.clearAll((key) => key.startsWith(school) && key.includes(SEARCHES));
}
