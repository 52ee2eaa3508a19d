import { inTurn } from "./inTurn";
import { StorageHelper } from "./StorageHelper";

/** Short lists of what the learner last searched or chose, newest first. */

export const MAX_SIZE = 5;

async function read(key: string): Promise<unknown[]> {
  const history = await StorageHelper.get(key);
  return Array.isArray(history) ? history : [];
}

/** Gives the new list once it is stored, or could not be. */
const change = (key: string, edit: (history: unknown[]) => unknown[]): Promise<unknown[]> =>
  inTurn(async () => {
    const history = edit(await read(key));
    await StorageHelper.save(key, history);
    return history;
  });

const without = (history: unknown[], entry: unknown) => history.filter((other) => other !== entry);

export const LruHistoryHelper = {
  getHistory: (key: string): Promise<unknown[]> => inTurn(() => read(key)),

  /** Puts the entry first. */
  saveHistory: (key: string, entry: unknown, max = MAX_SIZE) =>
    change(key, (history) => [entry, ...without(history, entry)].slice(0, max)),

  deleteHistory: (key: string, entry: unknown) => change(key, (history) => without(history, entry)),

  clearHistory: (key: string): Promise<void> => inTurn(() => StorageHelper.deleteItem(key)),

  clearAll: (isMeant: (key: string) => boolean): Promise<void> =>
    inTurn(() => StorageHelper.deleteAll(isMeant)),
};
