import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const ebook = {
  routes: {
    ebook: { path: "ebook", title: "电子书", screen: NotBuiltScreen },
    eBooksDetail: { path: "ebooks_detail", title: "详情", screen: NotBuiltScreen },
    eBooksSearch: { path: "eBooks_search", title: "作业搜索", screen: NotBuiltScreen },
    my_ebook: { path: "my_ebook", title: "我的电子书", screen: NotBuiltScreen },
  },
  tabs: {
    ebook: { path: "ebook", screen: NotBuiltScreen },
  },
  cards: {
    ebooks_item: lazyCard(() => import("../../ui/cards/EbookItem")),
  },
  texts,
} satisfies Feature;
