import { lazyScreen } from "../../../ui/page/lazyScreen";

/** The pages on which a browser plays lessons. */
export const playScreens = {
  video: lazyScreen(() => import("./VideoScreen.web")),
  livePlay: lazyScreen(() => import("./LivePlayScreen.web")),
  playMiddle: lazyScreen(() => import("./PlayMiddleScreen.web")),
};
