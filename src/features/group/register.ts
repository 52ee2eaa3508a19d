/*
 * Gathers the routes, the tab and the titles of the group feature into one object. Screens are
 * wrapped in `lazyScreen` around a dynamic import, so their modules aren't imported statically
 * here.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Made once, so that the route and the tab share the same component.
 */
const groupScreen = lazyScreen(() => import("./GroupScreen"));

export const group = {
  routes: {
    group: { path: "group", title: texts.group, screen: groupScreen },
    groupDetail: {
      path: "group_detail",
      title: texts.groupDetail,
      screen: lazyScreen(() => import("./detail/GroupDetailScreen")),
    },
    groupUser: {
      path: "group_users",
      title: texts.groupUser,
      screen: lazyScreen(() => import("./members/GroupJoinPersonScreen")),
    },
    groupIntroduce: {
      path: "group_introduce",
      title: texts.groupIntroduce,
      screen: lazyScreen(() => import("./rules/GroupTheWayIntroduceScreen")),
    },
  },
  tabs: {
    group: { path: "group", screen: groupScreen },
  },
  texts,
} satisfies Feature;
