import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const main: Feature = {
  routes: {
    home: { path: "home", title: "首页", screen: NotBuiltScreen, gestureEnabled: false },
    miniProgram: { path: "mini_program", title: "小程序入口", screen: NotBuiltScreen },
  },
  tabs: {
    index: { path: "index", screen: NotBuiltScreen },
    person: { path: "person", screen: NotBuiltScreen },
    url: { path: "place_holder", screen: NotBuiltScreen },
  },
  texts,
};
