/*
 * Describes the goods feature to the app: its routes, tab, card and texts. Screens and the card
 * are given as dynamic imports, so their code is loaded apart from this description.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, so both show the same lazy component.
 */
const list = lazyScreen(() => import("./list/GoodsScreen"));

/**
 * With satisfies the shape is checked while the exact keys stay known to the compiler.
 */
export const goods = {
  routes: {
    goods: { path: "goods", title: texts.goods, screen: list },
    goodsDetail: {
      path: "goods_detail",
      title: texts.goods_detail,
      screen: lazyScreen(() => import("./detail/GoodsDetailScreen")),
    },
    goodsSearch: {
      path: "goods_search",
      title: "作业搜索",
      screen: lazyScreen(() => import("./list/GoodsSearchScreen")),
    },
    homeFloorDetail: {
      path: "home_floor_detail",
      title: texts.homeFloorDetail,
      screen: lazyScreen(() => import("./floor/HomeFloorScreen")),
    },
  },
  tabs: {
    goods: { path: "goods", screen: list },
  },
  cards: {
    goods_item: lazyCard(() => import("../../ui/cards/GoodsItem")),
  },
  texts,
} satisfies Feature;
