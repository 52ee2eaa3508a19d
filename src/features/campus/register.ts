import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const campus: Feature = {
  routes: {
    campus: {
      path: "campus",
      title: "选择校区",
      screen: lazyScreen(() => import("./CampusScreen")),
    },
  },
  texts,
};
