/*
 * Registers the launch route, whose screen is loaded through import().
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const launch = {
  routes: {
    launch: { path: "launch", screen: lazyScreen(() => import("./LaunchScreen")) },
  },
} satisfies Feature;
