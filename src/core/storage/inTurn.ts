let last: Promise<unknown> = Promise.resolve();

/** One after the other: what is read while another change of it is under way would lose that change. */
export function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = last.then(task);
  last = result;
  return result;
}
