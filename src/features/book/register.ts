import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";

export const book = {
  routes: {
    BookDetail: { path: "book_detail", title: "图书详情", screen: NotBuiltScreen },
  },
} satisfies Feature;
