import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const sign = {
  routes: {
    sign: { path: "sign", title: "签到", screen: NotBuiltScreen },
  },
  tabs: {
    sign: { path: "sign", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
