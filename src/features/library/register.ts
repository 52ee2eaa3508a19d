import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const library = {
  routes: {
    library: { path: "library", title: "文库", screen: NotBuiltScreen },
    libraryDetail: { path: "library_detail", title: "文档详情", screen: NotBuiltScreen },
  },
  tabs: {
    library: { path: "library", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
