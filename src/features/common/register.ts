/*
 * Declares the routes of the shared pages, with their paths, titles and screens. Each screen is
 * imported through `lazyScreen`, and `satisfies` checks the shape while the exact types of the
 * entries are kept.
 */
import type { Feature } from "../../core/feature";
import { commonTexts } from "../../core/text/commonTexts";
import { lazyScreen } from "../../ui/page/lazyScreen";

/**
 * Shared by two routes: `web` has no path, `webView` has one and turns the gesture off.
 */
const webPage = lazyScreen(() => import("./WebViewScreen"));

/** Pages that every feature opens. */
export const common = {
  routes: {
    share: {
      path: "share",
      title: "分享海报",
      screen: lazyScreen(() => import("./ShareScreen")),
    },
    tip: {
      path: "tip",
      title: commonTexts.commentToReport,
      screen: lazyScreen(() => import("./TipScreen")),
    },
    web: { screen: webPage },
    webView: { path: "webView", screen: webPage, gestureEnabled: false },
    videoPlay: {
      path: "video_play",
      title: "视频播放",
      screen: lazyScreen(() => import("./VideoPlayScreen")),
    },
    bigImage: {
      path: "big_image",
      title: commonTexts.watchImage,
      screen: lazyScreen(() => import("./BigImageScreen")),
    },
  },
} satisfies Feature;
