import { type Id, isRecord, plainToClass } from "../../core/beans";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { unsentKey } from "../../school/session/unsentWork";

class LastPayment {
  pay_type = "";
  payment_number = "";
  /** The school has told the learner that nothing was paid, or they have said so themselves. */
  isDenied = false;
}

/**
 * The last payment for an order, unless it has failed or the school has confirmed it. The device keeps it, since the app
 * is loaded anew when a browser comes back from WeChat or Alipay, on whichever page the school has named there.
 */
export function lastPaymentFor(order_id: Id) {
  const key = unsentKey(`payment_${order_id}`);
  return {
    async read(): Promise<LastPayment | undefined> {
      const payment = await StorageHelper.get(key);
      return isRecord(payment) ? plainToClass(LastPayment, payment) : undefined;
    },
    save: (payment: Partial<LastPayment>) => StorageHelper.save(key, payment),
    forget: () => StorageHelper.deleteItem(key),
  };
}
