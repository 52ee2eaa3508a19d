import { toRecord } from "../../../core/beans";
import { openLink } from "../../../core/host/openLink";
import { pageUrl } from "../../../core/platform/webEnvironment";
import { globalRouter } from "../../../core/router/RouterManager";
import type { PaymentBean } from "../../../school/pay/payBeans";

const nextFrame = () => new Promise((resolve) => setTimeout(resolve, 16));

/**
 * Leaves for the page of WeChat or Alipay. Opens the result page first, so that the browser's Back leads to it, and
 * the learner sees whether the payment has arrived.
 */
export async function payWithHost(
  _payType: "wx" | "ali",
  { response, payment_number }: PaymentBean,
  showResult: () => void,
): Promise<void> {
  const page = typeof response === "string" ? response : String(toRecord(response).mweb_url ?? "");
  if (!page) throw "支付失败";
  showResult();
  // The address changes a moment after the screen. Back would otherwise lead to the old one.
  for (let frame = 0; frame < 60 && !pageUrl().includes(payment_number); frame++) await nextFrame();
  globalRouter.rememberCovered();
  openLink(page);
}
