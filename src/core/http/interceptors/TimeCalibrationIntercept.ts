/*
 * Hands the school's `date` header to the time manager and returns the answer unchanged.
 */
import { deviceLead, timeManager } from "../../dates/timeManager";
import type { Interceptor } from "../HttpClient";
import { httpHooks } from "../httpHooks";
import { isOwnOrigin } from "../origins";

/** Sets the server clock by every answer of the school. */
export const TimeCalibrationIntercept: Interceptor = {
  async intercept(chain) {
    const lead = deviceLead();
    const request = chain.request();
    const answer = await chain.proceed(request);
    if (!isOwnOrigin(request.input, [httpHooks.baseUrl()])) return answer;
    const date = (answer.response as Response).headers.get("date");
    // An early answer that arrived 3,000 ms ago carries a date 3,000 ms behind, which is added
    // here; without `arrivedAt` the age is about 0.
    const age = Date.now() - (answer.arrivedAt ?? Date.now());
    if (date) timeManager.calculateDiff(Date.parse(date) + age, lead);
    return answer;
  },
};
