import type { Id } from "../../core/beans";
import type { RouteParams } from "../../core/router/routes";

/** What is to be bought: one thing, or the list `shop_infos`. */
export interface PayConfirmParams {
  id: Id;
  /** A `ShopTypeEnum` value. */
  type?: number;
  /** An `OrderTypeReqEnum` value. */
  order_type?: number;
  /** The JSON text of a list of `ShopInfo`. */
  shop_infos?: string;
  /** 1 and the discount's id for a time-limited discount. */
  is_limit_time?: number;
  time_discount_id?: Id;
  /** The joint enrolment. */
  discount_id?: Id;
  /** The group-buy offer, and the group to join: 0 opens one. */
  spell_id?: Id;
  group_id?: Id;
  vip_type?: number;
  type_open_number?: number;
  isEntityGoods?: boolean;
}

/** Further parameters, such as the fields of a new order, go to the page around the web build after the payment. */
export interface PayParams extends RouteParams {
  order_id: Id;
  /** A `ShopTypeEnum` value; 0 takes the order's. */
  type?: number;
  shop_id?: Id;
  /** 1 for goods, which are paid in money everywhere. */
  isEntityPay?: number;
  /** The amount that the learner has agreed to, in fen. The page tells when the order costs more. */
  expected?: number;
  /** With these WeChat's browser comes back to the page, and pays. */
  code?: string;
  state?: string;
}

declare module "../../core/router/routes" {
  interface Routes {
    payConfirm: PayConfirmParams;
    pay: PayParams;
    payMiddle: { pay_type: string; payment_number: string; order_id: Id };
    /** `type` is a `ShopTypeEnum` value in both. */
    openSuccess: { type?: number };
    paySuccess: { type?: number; id?: Id };
  }
}
