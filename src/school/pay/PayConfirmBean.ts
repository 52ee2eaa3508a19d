import { type Id, noId } from "../../core/beans";

/** What kind of order the checkout asks the server to price or to place. Placed orders are named by other numbers. */
export const OrderTypeReqEnum = {
  Normal: 1,
  Present: 2,
  StudyCard: 3,
  Book: 4,
  Group: 5,
  Integral: 6,
  /** A joint enrolment. */
  Discount: 7,
  CoursePackage: 8,
  ClockIn: 9,
  /** At a time-limited discount. */
  ShopDiscount: 10,
} as const;
export type OrderTypeReqEnum = (typeof OrderTypeReqEnum)[keyof typeof OrderTypeReqEnum];

/** One line of `shop_infos`. */
export interface ShopInfo {
  shop_id: Id;
  /** A `ShopTypeEnum` value. */
  shop_type: number;
  /** The id of a claimed coupon, "" or 0 for none. */
  coupon_id: Id;
  product_number?: number;
  /** A `VipPriceType` value and how many of them, for memberships. */
  type?: number;
  type_open_number?: number;
}

/** What a learner is about to buy. */
export class PayConfirmBean {
  id = noId();
  /** A `ShopTypeEnum` value. */
  type = 0;
  num = 1;
  order_type: number = OrderTypeReqEnum.Normal;
  is_limit_time = 0;
  time_discount_id = noId();
  /** The joint enrolment. */
  discountId = noId();
  /** The group-buy offer, and the group to join: 0 opens one. */
  spell_id = noId();
  group_id = noId();
  vip_type = 0;
  type_open_number = 0;
  /** Money, also where the iOS build shows coins. */
  isEntityGoods = false;
  /** The JSON text of a list of `ShopInfo`. */
  shop_infos = "";

  /** Its items have a coupon each; any other order has one in all. */
  get isMultiItem(): boolean {
    return Boolean(this.discountId) || this.order_type === OrderTypeReqEnum.CoursePackage;
  }

  /** The list for an order of this one item. */
  getShopInfos(): ShopInfo[] {
    const { id, type, num, vip_type, type_open_number } = this;
    const period = vip_type ? { type: vip_type, type_open_number } : {};
    return [{ shop_id: id, shop_type: type, product_number: num, coupon_id: "", ...period }];
  }
}
