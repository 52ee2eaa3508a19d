/*
 * Declares two routes, each with a path pattern and a screen whose module is imported through
 * `lazyScreen`.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const h5 = {
  routes: {
    custom: {
      path: "custom/:id",
      title: "自定义页面",
      screen: lazyScreen(() => import("./CustomScreen")),
    },
    landing: {
      path: "landing/:id/:channel?",
      screen: lazyScreen(() => import("./LandingScreen")),
    },
  },
} satisfies Feature;
