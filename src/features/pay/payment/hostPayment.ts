import { NativeAction } from "../../../core/host/NativeAction";
import type { PaymentBean } from "../../../school/pay/payBeans";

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
