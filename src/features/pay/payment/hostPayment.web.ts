import { NativeAction } from "../../../core/host/NativeAction";
import { pageUrl } from "../../../core/platform/webEnvironment";
import { globalRouter } from "../../../core/router/RouterManager";
import { PayApi } from "../../../school/pay/PayApi";
import type { PaymentBean } from "../../../school/pay/payBeans";
import type { Ordered } from "./hostPayment";
import { openInWechat, payInWechat } from "./inWechat.web";
import { wayTo } from "./outsidePage.web";

export { askedFor } from "./inWechat.web";

const nextFrame = () => new Promise((resolve) => setTimeout(resolve, 16));

export async function openPayment(
  pay_type: "wx" | "ali",
  order: Ordered,
): Promise<PaymentBean | undefined> {
  if (pay_type === "ali") return PayApi.getAppAliPayForm(order.order_number);
  return NativeAction.isWeiXin()
    ? openInWechat(order)
    : PayApi.getAppWechatPayUrl(order.order_number);
}

/**
 * Pays in WeChat's own browser, and otherwise leaves for the page of WeChat or Alipay. Then it opens the result page
 * first, so that the browser's Back leads to it, and the learner sees whether the payment has arrived.
 */
export async function payWithHost(
  pay_type: "wx" | "ali",
  { response, payment_number }: PaymentBean,
  showResult: () => void,
): Promise<void> {
  if (pay_type === "wx" && NativeAction.isWeiXin()) {
    await payInWechat(response);
    return showResult();
  }
  const leave = wayTo(response);
  if (!leave) throw "浏览器里打不开付款页面，请在手机 App 的“我的订单”里付款";
  showResult();
  // The address changes a moment after the screen. Back would otherwise lead to the old one.
  for (let frame = 0; frame < 60 && !pageUrl().includes(payment_number); frame++) await nextFrame();
  globalRouter.rememberCovered();
  leave();
}
