import { NoAnswer } from "./http/NoAnswer";

/**
 * What `work` brings, or a failure once that takes longer than `limit` (ms). Only the wait ends; the work goes on, unless
 * `giveUp` ends it, too.
 */
export async function atMost<Result>(
  limit: number,
  work: Promise<Result>,
  giveUp = () => new NoAnswer("No answer in time"),
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(giveUp()), limit);
  });
  return Promise.race([work, timeUp]).finally(() => clearTimeout(timer));
}
