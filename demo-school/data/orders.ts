import type { Clock } from "../clock.ts";
import type { ShippingAddress } from "./addresses.ts";
import { sampleOrders } from "./sampleOrders.ts";

/** One line of an order. Amounts are for the whole line, except `product_price`. */
export interface OrderItem {
  id: number;
  shop_id: number;
  /** `ShopTypeEnum` of the app. */
  shop_type: number;
  shop_name: string;
  cover_img: string;
  product_number: number;
  product_price: number;
  coupon_price: number;
  discount_price: number;
  paid_price: number;
  /** Lessons of a course. */
  periods_num: number;
  /** 1 unpaid, 2 paid, 3 refund applied, 4 refunding, 5 refunded, 6 refund failed, 7 refund refused, 9 unshipped, 10 shipped, 12 cancelled. */
  shop_status: number;
  /** 0 none, 1 for ever, 2 until `valid_end_time`, 3 for `valid_time` days. */
  valid_type: number;
  valid_end_time: number;
  valid_time: number;
  refunding_num: number;
  refunded_num: number;
}

export interface Order {
  id: number;
  learner_id: number;
  order_number: string;
  /** 1 normal, 2 donated, 3 study card, 5 group, 6 points, 7 joint, 8 course package, 9 clock-in. */
  order_type: number;
  title: string;
  created_at: number;
  /** Before coupons and discounts. */
  original_price: number;
  coupon_discount: number;
  other_discount: number;
  /** What the items cost in the end, without shipping and deposit. */
  order_price: number;
  ship_price: number;
  /** The deposit for a seat in an exam room, 0 without one. */
  bet_price: number;
  /** 2 when the deposit was given back. */
  bet_status: number;
  /** 1 yes, 2 no. */
  join_offline_test: number;
  place_id: number;
  room_id: number;
  seat_id: number;
  /** 1 trading, 2 complete, 3 closed. */
  order_status: number;
  /** 1 unpaid, 2 paid, 3 refund applied, 4 refunding, 5 refunded, 6 refund failed. */
  pay_status: number;
  /** 0 not yet, 1 WeChat, 2 Alipay, 3 coins, 10 free. */
  pay_type: number;
  pay_time: number;
  /** 1 to be shipped, 2 nothing to ship, 3 shipped, 4 received. */
  ship_status: number;
  /** When it was sent, and under which number. */
  shipped_at?: number;
  logistics_no?: string;
  /** What comes in a second parcel, which the carrier hasn't got yet. */
  follows?: string;
  /** Where it is sent, as it stood when the order was placed. */
  address: ShippingAddress | null;
  /** The group-buy offer and the group, 0 without. */
  spell_id: number;
  group_id: number;
  discount_id: number;
  time_discount_id: number;
  package_id: number;
  /** The claims whose coupons were spent on it. */
  coupon_claims: number[];
  /** Kind and length of a membership. */
  vip_type: number;
  vip_number: number;
  /** 1 yes, 2 no. */
  is_comment: number;
  /** -1 no contract, 0 to sign, 1 signed, 2 signed by the learner alone. */
  sign_status: number;
  /** 4 for orders without refund. */
  source_from: number;
  remark: string;
  items: OrderItem[];
}

/** One attempt to pay an order; an order can have several. */
export interface Payment {
  id: number;
  payment_number: string;
  order_id: number;
  pay_type: "wx" | "ali";
  /** With which WeChat has told who pays, in its own browser. It serves once. */
  code: string;
  state: "waiting" | "paid" | "refused";
  created_at: number;
}

/** A request for money back; the school decides. */
export interface Refund {
  id: number;
  order_id: number;
  refund_num: string;
  /** 1 applied for, 2 paid back, 3 cancelled, 4 failed, 5 refused, 6 under way. */
  status: number;
  items: { order_item_id: number; shop_name: string; refund_num: number }[];
  created_at: number;
  updated_at: number;
  refund_price: number;
  reason: string;
  remark: string;
}

export function orderData(clock: Clock) {
  const { orders, refunds } = sampleOrders(clock);
  return {
    orders: orders as Record<string, Order>,
    refunds: refunds as Record<string, Refund>,
    payments: {} as Record<string, Payment>,
  };
}
