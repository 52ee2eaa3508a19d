import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

const webPage = lazyScreen(() => import("./WebViewScreen"));

/** Pages that every feature opens. */
export const common: Feature = {
  routes: {
    share: {
      path: "share",
      title: "分享海报",
      screen: lazyScreen(() => import("./ShareScreen")),
    },
    tip: { path: "tip", title: "commentToReport", screen: lazyScreen(() => import("./TipScreen")) },
    web: { screen: webPage },
    webView: { path: "webView", screen: webPage, gestureEnabled: false },
    videoPlay: {
      path: "video_play",
      title: "videoPlay",
      screen: lazyScreen(() => import("./VideoPlayScreen")),
    },
    bigImage: {
      path: "big_image",
      title: "watchImage",
      screen: lazyScreen(() => import("./BigImageScreen")),
    },
  },
};
