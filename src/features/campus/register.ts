import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const campus: Feature = {
  routes: {
    campus: {
      path: "campus",
      title: "campus",
      screen: lazyScreen(() => import("./CampusScreen")),
    },
  },
  texts,
};
