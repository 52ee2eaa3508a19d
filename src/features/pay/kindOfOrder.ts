import { OrderTypeEnum, ShopTypeEnum } from "../../school/order/orderVocabulary";
import type { PayOrderBean } from "../../school/pay/payBeans";

/** `ShopTypeEnum` names no such kind of thing, but old orders have it. */
const OLD_SHOP_TYPE = 14;

const KINDS: Record<number, number> = {
  [ShopTypeEnum.GOODS]: OrderTypeEnum.GOODS,
  [ShopTypeEnum.PERIODS_PACKAGE]: OrderTypeEnum.PERIODS_PACKAGE,
  [OLD_SHOP_TYPE]: 3,
};

/** The `OrderTypeEnum` under which the page of an order shows it. */
export function kindOfOrder({ group_id, items }: PayOrderBean): number {
  if (Number(group_id)) return OrderTypeEnum.GROUP;
  return KINDS[items[0]?.shop_type ?? 0] ?? OrderTypeEnum.COURSE;
}
