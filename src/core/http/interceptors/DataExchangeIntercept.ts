import type { Interceptor, ResponseEnvelope } from "../HttpClient";

/** Unwraps the payload, unless the caller is to see the whole envelope. */
export const DataExchangeIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    const answer = await chain.proceed(request);
    if (request.init.isOriginResponse) return answer;
    return { response: (answer.response as ResponseEnvelope).data };
  },
};
