import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const certificate = {
  routes: {
    certificate: { path: "certificate", title: "我的证书", screen: NotBuiltScreen },
    certificateShow: { path: "certificate_show", title: "查看证书", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
