import { NoAnswer } from "./http/NoAnswer";

/** What `work` brings, or a failure once that takes longer than `limit` (ms). Only the wait ends; the work goes on. */
export async function atMost<Result>(limit: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new NoAnswer("No answer in time")), limit);
  });
  return Promise.race([work, timeUp]).finally(() => clearTimeout(timer));
}
