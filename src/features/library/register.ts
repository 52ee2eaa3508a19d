/*
 * Gathers the library's routes, tab and texts, with the screens behind dynamic imports.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, so that both show the same lazy component.
 */
const list = lazyScreen(() => import("./list/LibraryScreen"));

/** Documents to read and to take away. */
export const library = {
  routes: {
    library: { path: "library", title: texts.library, screen: list },
    libraryDetail: {
      path: "library_detail",
      title: texts.library_detail,
      screen: lazyScreen(() => import("./detail/LibraryDetailScreen")),
    },
  },
  tabs: {
    library: { path: "library", screen: list },
  },
  texts,
} satisfies Feature;
