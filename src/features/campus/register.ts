import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const campus: Feature = {
  routes: {
    campus: { path: "campus", title: "选择校区", screen: NotBuiltScreen },
  },
  texts,
};
