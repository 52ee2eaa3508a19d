import { atMost } from "../../atMost";
import type { Interceptor, Purpose } from "../HttpClient";

/** How long (ms) an answer may take. */
const LIMITS: Record<Purpose, number> = { read: 15_000, change: 30_000, upload: 10 * 60_000 };

/** What was sent and not answered may have gone through all the same. */
export class UnansweredChange extends Error {}

/** Every call ends, also where the school has stopped answering. */
export const TimeLimitIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    const ending = new AbortController();
    request.init.signal = ending.signal;
    const answer = chain.proceed(request);
    return atMost(LIMITS[request.purpose], answer, () => {
      ending.abort();
      return request.purpose === "read" ? new Error("No answer") : new UnansweredChange();
    });
  },
};
