import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const homework = {
  routes: {
    homework: { path: "homework", title: "我的作业", screen: NotBuiltScreen },
    homeworkSearch: { path: "homework_search", title: "作业搜索", screen: NotBuiltScreen },
    homeworkDetail: { path: "homework_detail", title: "答题详情", screen: NotBuiltScreen },
    answer: { path: "answer", title: "答题", screen: NotBuiltScreen },
    homeworkReport: { path: "homework_report", title: "答题卡", screen: NotBuiltScreen },
  },
  tabs: {
    homework: { path: "homework", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
