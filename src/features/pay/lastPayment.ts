import { isRecord, plainToClass } from "../../core/beans";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { unsentKey } from "../../school/session/unsentWork";

class LastPayment {
  pay_type = "";
  payment_number = "";
  /** The learner wants to pay anew, though the school may still hear of this one. */
  isAnswered = false;
}

/**
 * The last payment that was begun here for an order. It may have gone through, whatever the school says, until WeChat or
 * Alipay calls it cancelled or failed. The device keeps it, since the app is loaded anew when a browser comes back from
 * them, on whichever page the school has named there; another tab may still offer to pay an order that is paid.
 */
export function lastPaymentFor(order_number: string) {
  const key = unsentKey(`payment_${order_number}`);
  const read = async (): Promise<LastPayment | undefined> => {
    const payment = await StorageHelper.get(key);
    return isRecord(payment) ? plainToClass(LastPayment, payment) : undefined;
  };
  const save = (payment: Partial<LastPayment>) => StorageHelper.save(key, payment);
  /** Another tab may have begun one since. */
  const isLast = async ({ payment_number }: Partial<LastPayment>) =>
    (await read())?.payment_number === payment_number;
  return {
    read,
    save,
    async answer(payment: LastPayment): Promise<void> {
      if (await isLast(payment)) await save({ ...payment, isAnswered: true });
    },
    async forget(payment: Partial<LastPayment>): Promise<void> {
      if (await isLast(payment)) await StorageHelper.deleteItem(key);
    },
  };
}
