import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const classes = {
  routes: {
    classes: { path: "classes", title: "班级", screen: NotBuiltScreen },
    classesDetail: { path: "classes_detail", title: "班级详情", screen: NotBuiltScreen },
    classesSearch: { path: "classes_search", title: "班级搜索", screen: NotBuiltScreen },
  },
  tabs: {
    classes: { path: "classes", screen: NotBuiltScreen },
  },
  cards: {
    classes_item: lazyCard(() => import("../../ui/cards/ClassesItem")),
    classes_two_item: lazyCard(() => import("../../ui/cards/ClassesTwoItem")),
  },
  texts,
} satisfies Feature;
