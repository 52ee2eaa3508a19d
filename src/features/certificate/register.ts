/*
 * Registers the learner's certificate list and the page for a single picture, along with their
 * wording. The route keys are the names that `routeTo` takes.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const certificate = {
  routes: {
    certificate: {
      path: "certificate",
      title: texts.certificate,
      screen: lazyScreen(() => import("./CertificateScreen")),
    },
    certificateShow: {
      path: "certificate_show",
      title: texts.certificateShow,
      screen: lazyScreen(() => import("./CertificateShowScreen")),
    },
  },
  texts,
} satisfies Feature;
