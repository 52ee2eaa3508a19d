import { atMost } from "../../atMost";
import type { Interceptor, Purpose } from "../HttpClient";
import { NoAnswer } from "../NoAnswer";
import { Refusal } from "../Refusal";
import { UnansweredChange } from "./UnansweredChange";

/** How long (ms) an answer may take. */
const LIMITS: Record<Purpose, number> = {
  read: 15_000,
  add: 30_000,
  change: 30_000,
  report: 30_000,
  upload: 10 * 60_000,
};

/** A phone doesn't tell that it is offline, but then fails sooner (ms) than the school could have been reached. */
const AT_ONCE = 50;

/** Ends every call, also where the school has stopped answering, and tells whether a change may have gone through. */
export const TimeLimitIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    const ending = new AbortController();
    request.init.signal = ending.signal;
    const startedAt = performance.now();
    const onLine: boolean | undefined = globalThis.navigator?.onLine;
    try {
      return await atMost(LIMITS[request.purpose], chain.proceed(request));
    } catch (cause) {
      if (cause instanceof Refusal) throw cause;
      ending.abort();
      const wasSent =
        onLine ?? (cause instanceof NoAnswer || performance.now() - startedAt > AT_ONCE);
      const isChange = request.purpose === "add" || request.purpose === "change";
      // What stands behind the "?" may be secret.
      const message = `No answer to ${request.init.method} ${request.input.split("?")[0]}`;
      throw isChange && wasSent
        ? new UnansweredChange(message, cause)
        : new NoAnswer(message, cause);
    }
  },
};
