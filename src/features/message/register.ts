import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const message = {
  routes: {
    messageList: { path: "message_list", title: "消息中心", screen: NotBuiltScreen },
    messageDetail: { path: "message_detail", title: "消息通知", screen: NotBuiltScreen },
  },
  tabs: {
    messageList: { path: "messageList", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
