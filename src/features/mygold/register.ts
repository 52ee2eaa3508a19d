import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";

export const mygold = {
  routes: {
    mygold: { path: "mygold", screen: NotBuiltScreen },
    goldDetail: { path: "gold_detail", screen: NotBuiltScreen },
  },
} satisfies Feature;
