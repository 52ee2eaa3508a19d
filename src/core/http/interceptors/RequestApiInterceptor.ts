import type { Interceptor } from "../HttpClient";

/** The end of the chain: sends the request. */
export const RequestApiInterceptor: Interceptor = {
  async intercept(chain) {
    const { input, init } = chain.request();
    return { response: await fetch(input, init), isOrigin: false };
  },
};
