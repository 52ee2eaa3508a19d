/*
 * Registers the download page and imports its screen only when the loader is called.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const appdownload = {
  routes: {
    download: {
      path: "download",
      title: "下载APP",
      screen: lazyScreen(() => import("./AppdownloadScreen")),
    },
  },
} satisfies Feature;
