import type { HttpResponse, RealTaskChain } from "../HttpClient";
import { loadingOverlay } from "../loadingOverlay";

/** Shows the loading overlay as long as a call is under way that asked for it. */
export const LoadingIntercept = {
  count: 0,

  async intercept(chain: RealTaskChain): Promise<HttpResponse> {
    const request = chain.request();
    if (request.extra.showLoading !== true) return chain.proceed(request);
    this.count++;
    loadingOverlay.show();
    try {
      return await chain.proceed(request);
    } finally {
      this.count--;
      if (this.count === 0) loadingOverlay.hide();
    }
  },
};
