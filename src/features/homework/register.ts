/*
 * Gathers the homework routes, their tab and their texts into one object for the app to register.
 * Each screen sits behind a function that calls `import()`, so its module is not imported along
 * with this list.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Route and tab share this one lazy screen; both also use the path "homework".
 */
const home = lazyScreen(() => import("./HomeworkScreen"));

/**
 * `satisfies` checks the shape against `Feature` but keeps the exact keys and paths in the type.
 */
export const homework = {
  routes: {
    homework: { path: "homework", title: texts.myHomework, screen: home },
    homeworkSearch: {
      path: "homework_search",
      title: "作业搜索",
      screen: lazyScreen(() => import("./HomeworkSearchScreen")),
    },
    homeworkDetail: {
      path: "homework_detail",
      title: texts.homeworkDetail,
      screen: lazyScreen(() => import("./HomeworkDetailScreen")),
    },
    answer: {
      path: "answer",
      title: texts.answerQuestion,
      screen: lazyScreen(() => import("./AnswerScreen")),
    },
    homeworkReport: {
      path: "homework_report",
      title: "答题卡",
      screen: lazyScreen(() => import("./HomeworkReportScreen")),
    },
  },
  tabs: {
    homework: { path: "homework", screen: home },
  },
  texts,
} satisfies Feature;
