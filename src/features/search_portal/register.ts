import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const searchPortal: Feature = {
  routes: {
    school: {
      path: "school",
      title: "editSchool",
      screen: lazyScreen(() => import("./SearchPortalScreen")),
      gestureEnabled: false,
    },
  },
  texts,
};
