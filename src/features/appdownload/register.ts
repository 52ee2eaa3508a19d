import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const appdownload: Feature = {
  routes: {
    download: { path: "download", title: "下载APP", screen: NotBuiltScreen },
  },
  texts,
};
