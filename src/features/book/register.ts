/*
 * Registers the route of the book page, whose module comes through a dynamic import.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";

export const book = {
  routes: {
    BookDetail: {
      path: "book_detail",
      title: "图书详情",
      screen: lazyScreen(() => import("./BookDetailScreen")),
    },
  },
} satisfies Feature;
