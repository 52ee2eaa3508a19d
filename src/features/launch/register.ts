import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const launch: Feature = {
  routes: {
    launch: { path: "launch", screen: NotBuiltScreen },
  },
  texts,
};
