import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const news = {
  routes: {
    news: { path: "news", title: "资讯", screen: NotBuiltScreen },
    newsDetail: { path: "news_detail", title: "资讯详情", screen: NotBuiltScreen },
  },
  tabs: {
    news: { path: "news", screen: NotBuiltScreen },
  },
  cards: {
    news_item: lazyCard(() => import("../../ui/cards/NewsItemView")),
  },
  texts,
} satisfies Feature;
