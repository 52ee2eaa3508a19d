import { showToast } from "../../core/dialogs/dialogs";
import { stayHere } from "../../core/errand";
import { UnansweredChange } from "../../core/http/lost/UnansweredChange";
import { Refusal } from "../../core/http/Refusal";
import { globalRouter } from "../../core/router/RouterManager";
import { PayStatusEnum } from "../order/orderVocabulary";
import { PayApi } from "./PayApi";
import { OrderTypeReqEnum, type ShopInfo } from "./PayConfirmBean";
import { type PlacedOrderBean, readExistingOrder } from "./payBeans";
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
  try {
    const order = await PayApi.submitOrder({
      order_type: OrderTypeReqEnum.Normal,
      shop_infos: JSON.stringify([{ ...item, product_number: 1 }]),
      ...more,
    });
    if (order instanceof Refusal) {
      showToast(readExistingOrder(order).msg);
      renew();
    } else if (await isToPay(order)) {
      here(() => globalRouter.redirect("pay", { order_id: order.id, type: 0, expected: 0 }));
    } else {
      return order;
    }
  } catch (failure) {
    renew();
    throw failure;
  }
  return undefined;
}

/** Many a school answers with the id alone. The order itself then tells whether it has a price by now. */
async function isToPay({ id, is_zero_buy, order_price }: PlacedOrderBean): Promise<boolean> {
  if (is_zero_buy) return false;
  if (!id) {
    if (order_price) throw new UnansweredChange("Which order is to be paid?");
    // A challenge may open without an order.
    return false;
  }
  try {
    const order = await PayApi.getOrderInfo(id);
    return order.pay_status <= PayStatusEnum.UNPAID && order.amountDue > 0;
  } catch {
    // The page has said that it's free, so only a price that the school has told stops it.
    return order_price !== undefined && order_price > 0;
  }
}
