import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const campus = {
  routes: {
    campus: {
      path: "campus",
      title: texts.campus,
      screen: lazyScreen(() => import("./CampusScreen")),
    },
  },
  texts,
} satisfies Feature;
