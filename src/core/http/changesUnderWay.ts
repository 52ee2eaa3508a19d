/** What the learner is changing at the school, for pages that load at the same time. */

const underWay = new Set<Promise<unknown>>();
let sent = 0;

export function noteChange<Answer>(change: Promise<Answer>): Promise<Answer> {
  sent++;
  underWay.add(change);
  return change.finally(() => underWay.delete(change));
}

/**
 * Gives a function that tells later whether a change was on its way at any moment since. What was read meanwhile may be
 * how the school was before it.
 */
export function followChanges(): () => boolean {
  const answered = sent - underWay.size;
  return () => sent > answered;
}

export async function changesEnd(): Promise<void> {
  while (underWay.size > 0) await Promise.allSettled(underWay);
}
