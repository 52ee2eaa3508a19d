import { timeManager } from "../../dates/timeManager";
import type { Interceptor } from "../HttpClient";

/** Sets the server clock by every answer. */
export const TimeCalibrationIntercept: Interceptor = {
  async intercept(chain) {
    const answer = await chain.proceed(chain.request());
    const date = (answer.response as Response).headers.get("date");
    if (date) timeManager.calculateDiff(Date.parse(date), answer.arrivedAt);
    return answer;
  },
};
