/*
 * Declares the route of the page where learner and teacher write about a lesson; its screen is
 * imported through `lazyScreen`.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const communicate = {
  routes: {
    communicate: {
      path: "communicate",
      title: texts.communicateRecord,
      screen: lazyScreen(() => import("./CommunicateScreen")),
    },
  },
  texts,
} satisfies Feature;
