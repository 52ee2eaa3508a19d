import type { Received } from "../../core/router/routes";
import { OrderTypeReqEnum, PayConfirmBean } from "./PayConfirmBean";

/** The order that a product page, or an address, asks for. From an address all parameters are texts. */
export function readOrder(params: Received<"payConfirm">): PayConfirmBean {
  const order = Object.assign(new PayConfirmBean(), {
    id: params.id,
    type: Number(params.type) || 0,
    order_type: Number(params.order_type) || OrderTypeReqEnum.Normal,
    time_discount_id: params.time_discount_id ?? 0,
    discountId: Number(params.discount_id) || 0,
    spell_id: params.spell_id ?? 0,
    group_id: params.group_id ?? 0,
    vip_type: Number(params.vip_type) || 0,
    type_open_number: Number(params.type_open_number) || 0,
    isEntityGoods: String(params.isEntityGoods) === "true",
  });
  if (Number(order.spell_id)) order.order_type = OrderTypeReqEnum.Group;
  if (isOnSale(params)) {
    order.is_limit_time = 1;
    order.order_type = OrderTypeReqEnum.ShopDiscount;
  }
  order.shop_infos = params.shop_infos || JSON.stringify(order.getShopInfos());
  return order;
}

/** A text comes from an address. The page that is loaded again there names the discount, which still holds. */
const isOnSale = ({ is_limit_time, time_discount_id }: Received<"payConfirm">): boolean =>
  is_limit_time === 1 || (Number(is_limit_time) === 1 && Number(time_discount_id) > 0);
