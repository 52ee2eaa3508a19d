import { showConfirm } from "../../../core/dialogs/dialogs";
import type { Here } from "../../../core/errand";
import { globalRouter } from "../../../core/router/RouterManager";
import { PayApi } from "../../../school/pay/PayApi";
import type { PayOrderBean } from "../../../school/pay/payBeans";
import { lastPaymentFor } from "../lastPayment";

/**
 * Whether another payment for an order may begin. The school may learn late of an earlier one, so this looks for that
 * first. If it doesn't have it yet, the learner is asked: otherwise they could pay twice.
 */
export async function mayPay(order: PayOrderBean, here: Here): Promise<boolean> {
  const kept = lastPaymentFor(order.order_number);
  const last = await kept.read();
  if (!last) return true;
  const { isAnswered, ...payment } = last;
  const isPaid = await PayApi.getPaySyncNotify(payment.payment_number, payment.pay_type).then(
    () => true,
    () => false,
  );
  const ask = () =>
    showConfirm({
      message: "学校还没有收到上次的付款。\n若已支付，请稍候，以免重复付款。",
      cancelText: "再等等",
      confirmText: "继续支付",
    });
  const isWanted = !isPaid && (isAnswered || Boolean(await here(ask)));
  // WeChat's own browser loads the page anew before it pays, and mustn't ask again.
  if (isWanted) await kept.answer(last);
  else here(() => globalRouter.replace("payMiddle", { ...payment, order_id: order.id }));
  return isWanted;
}
