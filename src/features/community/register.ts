/*
 * Registers the community with the app: its pages with their paths and titles, its tab and its
 * texts. Each screen is wrapped in `lazyScreen` with an import of its own, so its code is asked
 * for separately.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Held in a constant because the route and the tab both show this one screen.
 */
const home = lazyScreen(() => import("./home/CommunityScreen"));

/**
 * The route names are those that `Routes` declares and `routeTo` takes, so rename them together.
 * `satisfies` checks the shape and keeps the exact keys.
 */
export const community = {
  routes: {
    community: {
      path: "community",
      title: texts.community,
      screen: home,
    },
    communityGroup: {
      path: "community_group",
      title: texts.groupList,
      screen: lazyScreen(() => import("./groups/CommunityGroupScreen")),
    },
    communityPostDetail: {
      path: "community_post_detail",
      title: texts.postDetail,
      screen: lazyScreen(() => import("./post/CommunityPostDetailScreen")),
    },
    communityPost: {
      path: "community_post",
      title: texts.communityPost,
      screen: lazyScreen(() => import("./write/CommunityPostScreen")),
    },
    communityGroupDetail: {
      path: "community_group_detail",
      title: texts.communityGroupDetail,
      screen: lazyScreen(() => import("./groups/CommunityGroupDetailScreen")),
    },
    myCommunity: {
      path: "my_community",
      title: texts.myCommunity,
      screen: lazyScreen(() => import("./mine/MyCommunityScreen")),
    },
    classesCommunity: {
      path: "classes_community",
      title: texts.classesCommunity,
      screen: lazyScreen(() => import("./groups/ClassesCommunityScreen")),
    },
  },
  tabs: {
    community: { path: "community", screen: home },
  },
  texts,
} satisfies Feature;
