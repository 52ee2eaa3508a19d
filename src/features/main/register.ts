import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { HomeLoadingView } from "./home/HomeLoadingView";
import { MainScreen } from "./MainScreen";
import { texts } from "./texts";

/** A tab with an outside address draws nothing: a press on it opens a web page. */
const Nothing = () => null;

export const main = {
  routes: {
    // The first page of the web build, so its code comes at once.
    home: { path: "home", title: "首页", screen: MainScreen, gestureEnabled: false },
    miniProgram: {
      path: "mini_program",
      title: texts.miniProgram,
      screen: lazyScreen(() => import("./MiniProgramScreen")),
    },
  },
  tabs: {
    index: {
      path: "index",
      screen: lazyScreen(() => import("./home/IndexHomeScreen"), HomeLoadingView),
    },
    person: { path: "person", screen: lazyScreen(() => import("./person/PersonScreen")) },
    url: { path: "place_holder", screen: Nothing },
  },
  texts,
} satisfies Feature;
