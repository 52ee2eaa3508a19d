/*
 * Registers the campus page under its path and title; the screen's module is imported when
 * lazyScreen calls the function.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const campus = {
  routes: {
    campus: {
      path: "campus",
      title: "选择校区",
      screen: lazyScreen(() => import("./CampusScreen")),
    },
  },
} satisfies Feature;
