import type { Interceptor } from "../HttpClient";
import { loadingOverlay } from "../loadingOverlay";

/** Shows the loading overlay as long as a call is under way that asked for it. */
export const LoadingIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    if (request.extra.showLoading !== true) return chain.proceed(request);
    loadingOverlay.begin(request);
    try {
      return await chain.proceed(request);
    } finally {
      loadingOverlay.end(request);
    }
  },
};
