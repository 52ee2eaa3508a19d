/*
 * Registers the membership page as a route and as a tab, both sharing one lazily imported screen.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

const screen = lazyScreen(() => import("./VipScreen"));

export const vip = {
  routes: {
    vip: { path: "vip", title: texts.vip, screen },
  },
  tabs: {
    vip: { path: "vip", screen },
  },
  texts,
} satisfies Feature;
