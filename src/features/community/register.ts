import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const community = {
  routes: {
    community: { path: "community", title: "圈子", screen: NotBuiltScreen, loginBackRefresh: true },
    communityGroup: {
      path: "community_group",
      title: "圈子列表",
      screen: NotBuiltScreen,
      loginBackRefresh: true,
    },
    communityPostDetail: {
      path: "community_post_detail",
      title: "帖子详情",
      screen: NotBuiltScreen,
      loginBackRefresh: true,
    },
    communityPost: { path: "community_post", title: "发布帖子", screen: NotBuiltScreen },
    communityGroupDetail: {
      path: "community_group_detail",
      title: "圈子详情",
      screen: NotBuiltScreen,
      loginBackRefresh: true,
    },
    myCommunity: { path: "my_community", title: "我的圈子", screen: NotBuiltScreen },
    classesCommunity: { path: "classes_community", title: "班级圈子", screen: NotBuiltScreen },
  },
  tabs: {
    community: { path: "community", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
