import { showToast } from "../../core/dialogs/dialogs";
import { stayHere } from "../../core/errand";
import { isEnvelope } from "../../core/http/HttpClient";
import { globalRouter } from "../../core/router/RouterManager";
import { PayStatusEnum } from "../order/orderVocabulary";
import { PayApi } from "./PayApi";
import { OrderTypeReqEnum, type ShopInfo } from "./PayConfirmBean";
import { PayOrderBean, type PlacedOrderBean, readExistingOrder } from "./payBeans";
import { tellBought } from "./toOrder";

/**
 * Orders at once what costs nothing. Gives nothing when the learner hasn't got it: the school has refused, and told why,
 * or it has a price by now, which is then to be paid.
 */
export async function orderFree(
  item: Omit<ShopInfo, "coupon_id"> & Partial<ShopInfo>,
  more?: { address_id?: 0; order_type?: number },
): Promise<PlacedOrderBean | undefined> {
  const here = stayHere();
  // After a refusal or without an answer the learner may have it all the same.
  const renew = () => tellBought(item.shop_type, undefined);
  const order = await PayApi.submitOrder({
    order_type: OrderTypeReqEnum.Normal,
    shop_infos: JSON.stringify([{ ...item, product_number: 1 }]),
    ...more,
  }).catch((failure) => {
    renew();
    throw failure;
  });
  if (isEnvelope(order)) {
    showToast(readExistingOrder(order).msg);
    renew();
    return undefined;
  }
  if (!(await isToPay(order))) return order;
  here(() => globalRouter.redirect("pay", { order_id: order.id, type: 0, expected: 0 }));
  return undefined;
}

/** Many a school answers with the id alone. Only the order itself then tells whether it has a price by now. */
async function isToPay({ id, is_zero_buy }: PlacedOrderBean): Promise<boolean> {
  if (is_zero_buy) return false;
  const order = await PayApi.getOrderInfo(id).catch(() => new PayOrderBean());
  return order.pay_status <= PayStatusEnum.UNPAID && order.amountDue > 0;
}
