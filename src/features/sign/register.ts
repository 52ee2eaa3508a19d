/*
 * Offers the sign-in screen as a route and as a tab, with one path and one lazily imported screen.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

const screen = lazyScreen(() => import("./SignScreen"));

export const sign = {
  routes: {
    sign: { path: "sign", title: texts.sign, screen },
  },
  tabs: {
    sign: { path: "sign", screen },
  },
  texts,
} satisfies Feature;
