/*
 * Declares what the classes feature adds to the app: its routes, a tab, two cards and its texts.
 * Screens and cards are imported lazily, so their code loads apart from this table.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * One constant, so that the route and the tab share the same lazy screen.
 */
const classList = lazyScreen(() => import("./ClassListScreen"));

/**
 * `satisfies` checks the shape yet keeps the exact keys and literal types.
 */
export const classes = {
  routes: {
    classes: { path: "classes", title: texts.classes, screen: classList },
    classesDetail: {
      path: "classes_detail",
      title: texts.classesDetail,
      screen: lazyScreen(() => import("./detail/ClassDetailScreen")),
    },
    classesSearch: {
      path: "classes_search",
      title: "班级搜索",
      screen: lazyScreen(() => import("./ClassSearchScreen")),
    },
  },
  tabs: {
    classes: { path: "classes", screen: classList },
  },
  cards: {
    classes_item: lazyCard(() => import("../../ui/cards/ClassesItem")),
    classes_two_item: lazyCard(() => import("../../ui/cards/ClassesTwoItem")),
  },
  texts,
} satisfies Feature;
