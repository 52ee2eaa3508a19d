import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const certificate = {
  routes: {
    certificate: {
      path: "certificate",
      title: "我的证书",
      screen: lazyScreen(() => import("./CertificateScreen")),
    },
    certificateShow: {
      path: "certificate_show",
      title: "查看证书",
      screen: lazyScreen(() => import("./CertificateShowScreen")),
    },
  },
  texts,
} satisfies Feature;
