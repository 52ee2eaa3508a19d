import { takeEarlyAnswer } from "../earlyAnswers";
import type { Interceptor } from "../HttpClient";

/** The end of the chain: sends the request. */
export const RequestApiInterceptor: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    return takeEarlyAnswer(request) ?? { response: await fetch(request.input, request.init) };
  },
};
