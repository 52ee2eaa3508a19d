import {
  beanList,
  fileList,
  type Id,
  noFile,
  noId,
  numberOrNone,
  readId,
  readRecord,
  toRecord,
} from "../../core/beans";
import type { Refusal } from "../../core/http/Refusal";
import { YesOrNoEnum } from "../common/constants";

/** Amounts are in fen. */

/** A coupon that takes part in a price. */
export class AppliedCouponBean {
  /** The id of the claimed coupon, 0 for none. */
  coupon_id = noId();
  full_reduction = 0;
  discounted_price = 0;
}

export class PricedItemBean {
  id = noId();
  shop_id = noId();
  shop_type = 0;
  title = "";
  cover_img = noFile();
  price = 0;
  /** What the joint enrolment takes off. */
  discount_price = 0;
  paid_price = 0;
  product_number = 0;
  /** Lessons. */
  section_num = 0;
  stock = 0;
  sales_num = 0;
  /** The most that one member of a group buy may take. */
  spell_limit = 0;
  has_coupon = 0;
  checked_coupon = new AppliedCouponBean();
}

export class SeatBean {
  seat_id = noId();
  room_id = noId();
  /** The row and the place in it, from 1. */
  seat_x = 0;
  seat_y = 0;
  /** Taken. */
  is_select: number = YesOrNoEnum.NO;
}

export class ExamRoomBean {
  id = noId();
  room_name = "";
  /** Seats left. */
  surplus_sum = 0;
  /** Rows, and seats in each. */
  area_x = 0;
  area_y = 0;
  seat = beanList(SeatBean);
}

/** Where an exam can be sat. */
export class ExamPlaceBean {
  id = noId();
  name = "";
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";
  room = beanList(ExamRoomBean);
}

/** How a rule of a joint enrolment takes off: an amount from a number of courses or from a sum on, or a rate. */
export const DiscountRuleTypeEnum = { CountPrice: 1, AmountPrice: 2, CountRebate: 3 } as const;

export class DiscountRuleBean {
  /** A `DiscountRuleTypeEnum` value. */
  type = 0;
  /** A number of courses, or an amount. */
  condition = 0;
  price = 0;
  /** Percent that remain to be paid. */
  rebate = 0;
}

class JointDiscountBean {
  rules = beanList(DiscountRuleBean);
}

/** What the server asks for an order that is not placed yet. */
export class PricedOrderBean {
  items = beanList(PricedItemBean);
  /** All items, before coupons. */
  price = 0;
  /** What is to be paid, with shipping but without the deposit. */
  order_price = 0;
  ship_price = 0;
  discount_price = 0;
  coupon_price = 0;
  /** The deposit for a seat in an exam room. */
  bet_price = 0;
  vip_discount = 0;
  /** Whether the items of a joint enrolment or a course package may have coupons. */
  use_coupon: number = YesOrNoEnum.NO;
  /** Not 0 when printed materials are shipped. */
  is_materials = 0;
  in_offline_test: number = YesOrNoEnum.NO;
  /** YES when the learner picks the seat. */
  is_auto_select: number = YesOrNoEnum.NO;
  /** The time window of an exam, in Unix seconds. */
  start_time = 0;
  end_time = 0;
  place_list = beanList(ExamPlaceBean);
  discount = new JointDiscountBean();
  /** The pictures of a group's members. */
  spell_avatar = fileList(";");
}

export class RepricedOrderBean {
  order_price = 0;
  checked_coupon = new AppliedCouponBean();
}

/** A new order. The server sends more fields, which the pay screen gets as they are. */
export class PlacedOrderBean {
  id = noId();
  /** Set when there is nothing to pay. */
  is_zero_buy = 0;
  /** Many a school leaves it out. */
  order_price = numberOrNone();
  group_id = noId();
}

class OrderedItemBean {
  shop_id = noId();
  shop_type = 0;
}

/** A placed order, as far as its payment goes. */
export class PayOrderBean {
  id = noId();
  order_number = "";
  /** An `OrderTypeRespEnum` value. */
  order_type = 0;
  /** Neither shipping nor the deposit is part of it. */
  order_price = 0;
  ship_price = 0;
  bet_price = 0;
  join_offline_test: number = YesOrNoEnum.NO;
  items = beanList(OrderedItemBean);
  spell_id = noId();
  group_id = noId();
  /** `PayStatusEnum` and `OrderStatusEnum` values. */
  pay_status = 0;
  order_status = 0;

  get amountDue(): number {
    const deposit = this.join_offline_test === YesOrNoEnum.YES ? this.bet_price : 0;
    return this.order_price + this.ship_price + deposit;
  }
}

/** An answer to "pay this order". */
export class PaymentBean {
  payment_number = "";
  /** What the host's or WeChat's payment takes; other browsers get the address of a page, or a form that leads there. */
  response: unknown = null;
}

class PayMethodBean {
  is_available = 0;
}

export class PayConfigBean {
  wxPay = new PayMethodBean();
  aliPay = new PayMethodBean();
}

export class ClassesQrcodeBean {
  has_qrcode = 0;
  /** 1 a picture to scan, otherwise a link. */
  qrcode_type = 0;
  min_class_id = noId();
  qrcode_title = "";
  qrcode_url = noFile();
}

/** Reads the refusal of an order because the learner has an unpaid one already; `order_id` is 0 without such an order. */
export function readExistingOrder({ msg }: Refusal): {
  msg: string;
  order_id: Id;
} {
  const refusal = readRecord(msg);
  return refusal
    ? { msg: String(refusal.msg ?? ""), order_id: readId(toRecord(refusal.data).order_id) }
    : { msg, order_id: 0 };
}
