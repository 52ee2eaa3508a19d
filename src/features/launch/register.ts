import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const launch: Feature = {
  routes: {
    launch: { path: "launch", screen: lazyScreen(() => import("./LaunchScreen")) },
  },
};
