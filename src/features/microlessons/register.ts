import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const microlessons = {
  routes: {
    smallVideo: { path: "smallVideo", title: "微课视频", screen: NotBuiltScreen },
    lessonDetail: { path: "lesson_detail", title: "微课详情", screen: NotBuiltScreen },
  },
  tabs: {
    smallVideo: { path: "smallVideo", screen: NotBuiltScreen },
  },
  cards: {
    home_lesson_list_view: lazyCard(() => import("../../ui/cards/HomeLessonListView")),
  },
  texts,
} satisfies Feature;
