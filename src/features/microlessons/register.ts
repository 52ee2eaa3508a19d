/*
 * Puts two routes, a tab and a card into one object that the compiler checks against `Feature`.
 * Their modules are imported lazily.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * The route and the tab of the same path share this one lazy screen.
 */
const list = lazyScreen(() => import("./list/MicroLessonsScreen"));

export const microlessons = {
  routes: {
    smallVideo: { path: "smallVideo", title: texts.smallVideo, screen: list },
    lessonDetail: {
      path: "lesson_detail",
      title: texts.lessonDetail,
      screen: lazyScreen(() => import("./detail/MicroLessonScreen")),
    },
  },
  tabs: {
    smallVideo: { path: "smallVideo", screen: list },
  },
  cards: {
    home_lesson_list_view: lazyCard(() => import("../../ui/cards/HomeLessonListView")),
  },
  texts,
} satisfies Feature;
