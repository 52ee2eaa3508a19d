/*
 * Builds the checkout's `PayConfirmBean` from route parameters. Missing or unreadable numbers
 * become 0, or the normal order type, and an offer then overrides the type asked for.
 */
import { readId } from "../../core/beans";
import type { Received } from "../../core/router/routes";
import { OrderTypeReqEnum, PayConfirmBean } from "./PayConfirmBean";

/** The order that a product page, or an address, asks for. From an address all parameters are texts. */
export function readOrder(params: Received<"payConfirm">): PayConfirmBean {
  // `isEntityGoods` is compared as text, since "false" from an address would be truthy.
  const order = Object.assign(new PayConfirmBean(), {
    id: params.id,
    type: Number(params.type) || 0,
    order_type: Number(params.order_type) || OrderTypeReqEnum.Normal,
    time_discount_id: readId(params.time_discount_id),
    discountId: readId(params.discount_id),
    spell_id: readId(params.spell_id),
    group_id: readId(params.group_id),
    vip_type: Number(params.vip_type) || 0,
    type_open_number: Number(params.type_open_number) || 0,
    isEntityGoods: String(params.isEntityGoods) === "true",
  });
  if (order.spell_id) order.order_type = OrderTypeReqEnum.Group;
  // Comes after the group buy and so wins over it: with both given, the type ends as 10, not 5.
  if (Number(params.is_limit_time) === 1) {
    order.is_limit_time = 1;
    order.order_type = OrderTypeReqEnum.ShopDiscount;
  }
  // Has to come last, as `getShopInfos` reads the fields set above.
  order.shop_infos = params.shop_infos || JSON.stringify(order.getShopInfos());
  return order;
}
