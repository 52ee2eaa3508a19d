import { StorageHelper } from "./StorageHelper";

/** Short lists of what the learner last searched or chose, newest first. */

export const MAX_SIZE = 5;

let last: Promise<unknown> = Promise.resolve();

/** One after the other: a list that is read while another change of it is under way would lose that change. */
function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = last.then(task);
  last = result;
  return result;
}

async function read(key: string): Promise<unknown[]> {
  const history = await StorageHelper.get(key);
  return Array.isArray(history) ? history : [];
}

export const LruHistoryHelper = {
  getHistory: (key: string): Promise<unknown[]> => inTurn(() => read(key)),

  /** Puts the entry first; settles once it is stored. */
  saveHistory: (key: string, entry: unknown, max = MAX_SIZE): Promise<void> =>
    inTurn(async () => {
      const others = (await read(key)).filter((other) => other !== entry);
      await StorageHelper.save(key, [entry, ...others].slice(0, max));
    }),
};
