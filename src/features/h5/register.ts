import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const h5: Feature = {
  routes: {
    custom: { path: "custom/:id", title: "自定义页面", screen: NotBuiltScreen },
    landing: { path: "landing/:id/:channel?", screen: NotBuiltScreen },
  },
  texts,
};
