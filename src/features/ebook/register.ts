/*
 * Declares the e-book pages to the app: their routes, a tab, a card and their texts. The dynamic
 * imports keep the code of a screen out of the start until it is needed.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, so both show the same component.
 */
const list = lazyScreen(() => import("./list/EbookScreen"));

export const ebook = {
  routes: {
    ebook: { path: "ebook", title: texts.ebooks, screen: list },
    eBooksDetail: {
      path: "ebooks_detail",
      title: "详情",
      screen: lazyScreen(() => import("./detail/EbookDetailScreen")),
    },
    eBooksSearch: {
      path: "eBooks_search",
      title: "作业搜索",
      screen: lazyScreen(() => import("./list/EbookSearchScreen")),
    },
    my_ebook: {
      path: "my_ebook",
      title: texts.ebooks_my,
      screen: lazyScreen(() => import("./mine/MyEbookScreen")),
    },
  },
  tabs: {
    ebook: { path: "ebook", screen: list },
  },
  cards: {
    ebooks_item: lazyCard(() => import("../../ui/cards/EbookItem")),
  },
  texts,
} satisfies Feature;
