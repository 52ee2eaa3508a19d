import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

/** Study coins, with which learners pay while the iOS build is in review. */
export const mygold = {
  routes: {
    mygold: {
      path: "mygold",
      title: "我的学币",
      screen: lazyScreen(() => import("./MygoldScreen")),
    },
    goldDetail: {
      path: "gold_detail",
      title: "余额明细",
      screen: lazyScreen(() => import("./GoldDetailedScreen")),
    },
  },
} satisfies Feature;
