/*
 * Registers the school page, loaded when first needed and without the back gesture, together with
 * the feature's texts.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const searchPortal = {
  routes: {
    school: {
      path: "school",
      title: "切换企业",
      screen: lazyScreen(() => import("./SearchPortalScreen")),
      gestureEnabled: false,
    },
  },
  texts,
} satisfies Feature;
