import type { Here } from "../../../core/errand";
import { NativeAction } from "../../../core/host/NativeAction";
import type { Received } from "../../../core/router/routes";
import { PayApi } from "../../../school/pay/PayApi";
import type { PaymentBean } from "../../../school/pay/payBeans";

/** The order that WeChat's browser has come back to pay by itself; phones never leave for that. */
export const askedFor = (_params: Received<"pay">): string | undefined => undefined;

export interface Ordered {
  order_number: string;
  /** Of the page that pays. */
  params: Received<"pay">;
  here: Here;
}

/** Asks the school for a payment. Gives nothing where the browser first leaves the page, and comes back to pay. */
export const openPayment = (
  pay_type: "wx" | "ali",
  { order_number }: Ordered,
): Promise<PaymentBean | undefined> =>
  PayApi[pay_type === "ali" ? "getAppAliPayForm" : "getAppWechatPayUrl"](order_number);

/** Has the host pay. If that fails, it rejects with a text for the learner. */
export async function payWithHost(
  pay_type: "wx" | "ali",
  { response }: PaymentBean,
  showResult: () => void,
): Promise<void> {
  const params = typeof response === "string" ? response : JSON.stringify(response);
  await (pay_type === "ali" ? NativeAction.aliPay(params) : NativeAction.weChatPay(params));
  showResult();
}
