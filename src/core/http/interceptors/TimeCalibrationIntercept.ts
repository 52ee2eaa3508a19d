import { deviceLead, timeManager } from "../../dates/timeManager";
import type { Interceptor } from "../HttpClient";

/** Sets the server clock by every answer. */
export const TimeCalibrationIntercept: Interceptor = {
  async intercept(chain) {
    const lead = deviceLead();
    const answer = await chain.proceed(chain.request());
    const date = (answer.response as Response).headers.get("date");
    const age = Date.now() - (answer.arrivedAt ?? Date.now());
    if (date) timeManager.calculateDiff(Date.parse(date) + age, lead);
    return answer;
  },
};
