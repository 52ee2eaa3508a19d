import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const schedule = {
  routes: {
    schedule: { path: "/schedule", title: "我的排课", screen: NotBuiltScreen },
    scheduleComment: { path: "/schedule_comment", title: "课次评价", screen: NotBuiltScreen },
    scheduleCommunicate: {
      path: "/schedule_communicate",
      title: "沟通记录",
      screen: NotBuiltScreen,
    },
    contractOutline: { path: "/contract_outline", title: "合同", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
