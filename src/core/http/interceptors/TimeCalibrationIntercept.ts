import type { Interceptor } from "../HttpClient";
import { timeManager } from "../timeManager";

/** Sets the server clock by every answer. */
export const TimeCalibrationIntercept: Interceptor = {
  async intercept(chain) {
    const answer = await chain.proceed(chain.request());
    const date = (answer.response as Response).headers.get("date");
    timeManager.calculateDiff(date ? Date.parse(date) : Date.now(), answer.arrivedAt);
    return answer;
  },
};
