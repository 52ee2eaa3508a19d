import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const vip = {
  routes: {
    vip: { path: "vip", title: "会员", screen: NotBuiltScreen },
  },
  tabs: {
    vip: { path: "vip", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
