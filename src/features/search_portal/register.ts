import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const searchPortal: Feature = {
  routes: {
    school: { path: "school", title: "切换企业", screen: NotBuiltScreen, gestureEnabled: false },
  },
  texts,
};
