/*
 * Registers the message screens, both loaded lazily, and offers the list as a route and as a tab.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * One lazy component for both the route and the tab.
 */
const list = lazyScreen(() => import("./MessageListScreen"));

export const message = {
  routes: {
    messageList: { path: "message_list", title: "消息中心", screen: list },
    messageDetail: {
      path: "message_detail",
      title: texts.messageNotice,
      screen: lazyScreen(() => import("./MessageDetailScreen")),
    },
  },
  tabs: {
    messageList: { path: "messageList", screen: list },
  },
  texts,
} satisfies Feature;
