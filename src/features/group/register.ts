import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const group = {
  routes: {
    group: { path: "group", title: "拼团", screen: NotBuiltScreen },
    groupDetail: { path: "group_detail", title: "拼团详情", screen: NotBuiltScreen },
    groupUser: { path: "group_users", title: "团员概况", screen: NotBuiltScreen },
    groupIntroduce: { path: "group_introduce", title: "拼团玩法", screen: NotBuiltScreen },
  },
  tabs: {
    group: { path: "group", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
