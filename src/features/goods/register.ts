import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const goods = {
  routes: {
    goods: { path: "goods", title: "实体商城", screen: NotBuiltScreen },
    goodsDetail: { path: "goods_detail", title: "商品详情", screen: NotBuiltScreen },
    goodsSearch: { path: "goods_search", title: "作业搜索", screen: NotBuiltScreen },
    homeFloorDetail: { path: "home_floor_detail", title: "图书", screen: NotBuiltScreen },
  },
  tabs: {
    goods: { path: "goods", screen: NotBuiltScreen },
  },
  cards: {
    goods_item: lazyCard(() => import("../../ui/cards/GoodsItem")),
  },
  texts,
} satisfies Feature;
