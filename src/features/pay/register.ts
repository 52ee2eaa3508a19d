/*
 * Ties the payment screens to their addresses and titles, and passes on the feature's texts. The
 * route keys must match those declared in routes.ts, which give the parameters. The dynamic
 * imports keep a screen's code out of this list until it is asked for.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const pay = {
  routes: {
    payConfirm: {
      path: "pay_confirm",
      title: texts.pay,
      screen: lazyScreen(() => import("./confirm/PayConfirmScreen")),
    },
    pay: { path: "pay", title: texts.pay, screen: lazyScreen(() => import("./payment/PayScreen")) },
    payMiddle: {
      path: "pay-middle",
      title: texts.pay,
      screen: lazyScreen(() => import("./middle/PayMiddleScreen")),
    },
    openSuccess: {
      path: "open_success",
      title: texts.openSuccess,
      screen: lazyScreen(() => import("./success/OpenSuccessScreen")),
    },
    paySuccess: {
      path: "pay_success",
      title: "支付成功",
      screen: lazyScreen(() => import("./success/PaySuccessScreen")),
    },
  },
  texts,
} satisfies Feature;
