/*
 * Declares what the news feature adds to the app: its routes, a tab, a card and its texts. Screens
 * and card sit behind dynamic imports, and the route and the tab share one lazy `list`.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

const list = lazyScreen(() => import("./list/NewsListScreen"));

export const news = {
  routes: {
    news: { path: "news", title: texts.news, screen: list },
    newsDetail: {
      path: "news_detail",
      title: texts.news_detail,
      screen: lazyScreen(() => import("./detail/NewsDetailScreen")),
    },
  },
  tabs: {
    news: { path: "news", screen: list },
  },
  cards: {
    news_item: lazyCard(() => import("../../ui/cards/NewsItemView")),
  },
  texts,
} satisfies Feature;
