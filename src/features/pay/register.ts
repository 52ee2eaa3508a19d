import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const pay = {
  routes: {
    payConfirm: {
      path: "pay_confirm",
      title: "支付",
      screen: NotBuiltScreen,
      loginBackRefresh: true,
    },
    pay: { path: "pay", title: "支付", screen: NotBuiltScreen },
    payMiddle: { path: "pay-middle", title: "支付", screen: NotBuiltScreen },
    openSuccess: { path: "open_success", title: "购买成功", screen: NotBuiltScreen },
    paySuccess: { path: "pay_success", title: "支付成功", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
