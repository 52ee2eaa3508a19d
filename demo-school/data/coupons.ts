/*
 * Builds the sample coupons and the claims of learner 1 on some of them, both keyed by id. `add`
 * lays the given fields over a set of defaults, and `claim` turns day offsets into timestamps
 * through the clock. A claim points to its coupon by `coupon_id` and carries its own expiry, which
 * is typed in by hand and has to agree with the validity of that coupon.
 */
import type { Clock } from "../clock.ts";

export interface Coupon {
  id: number;
  name: string;
  /** 1 courses, 2 goods, 3 library, 4 one-to-one, 5 classes, 6 e-books. */
  dis_type: number;
  /** 1 all of the kind, 2 a category, 3 chosen items. */
  scope_type: number;
  /**
   * Empty when the coupon covers the whole kind. In coupon 1002 these are the courses 101 to 103.
   */
  item_ids: number[];
  /**
   * Fen taken off once the price reaches `full_reduction`: in coupon 1012, 3000 and 19900 match
   * the name, 30 yuan off from 199 yuan.
   */
  discounted_price: number;
  full_reduction: number;
  /** 1 for `valid_day` days from the claim, 2 from `valid_start` to `valid_end`. */
  valid_type: number;
  /**
   * Counts only with `valid_type` 1; coupons of type 2 still carry the default of 30.
   */
  valid_day: number;
  valid_start: number;
  valid_end: number;
  /** How often one learner may claim it. */
  limit: number;
  /** Where it is offered. */
  source: "centre" | "newcomer" | "login" | "order" | "share" | "points";
}

export interface CouponClaim {
  id: number;
  coupon_id: number;
  learner_id: number;
  claimed_at: number;
  /**
   * 0 while the claim is unused.
   */
  used_at: number;
  expires_at: number;
  /** The learner has heard of a coupon that came by itself. */
  is_announced?: boolean;
}

export function couponData(clock: Clock) {
  const coupons: Record<string, Coupon> = {};
  // `fields` is spread last, so what it names wins over the defaults: a coupon for all courses,
  // claimable once and valid for 30 days. An id used twice would replace the earlier coupon
  // without an error.
  const add = (id: number, fields: Partial<Coupon> & { name: string }) => {
    coupons[id] = {
      id,
      dis_type: 1,
      scope_type: 1,
      item_ids: [],
      discounted_price: 0,
      full_reduction: 0,
      valid_type: 1,
      valid_day: 30,
      valid_start: 0,
      valid_end: 0,
      limit: 1,
      source: "centre",
      ...fields,
    };
  };
  // A shared window from ten days ago to the end of the fiftieth day ahead. Spreading it sets
  // `valid_type` to 2 along with both dates, since neither works without the other.
  const season = { valid_type: 2, valid_start: clock.at(-10), valid_end: clock.at(50, "23:59") };
  add(1001, { name: "学习季满减券", discounted_price: 5000, full_reduction: 39900, ...season });
  add(1002, {
    name: "会计课程专享券",
    scope_type: 3,
    item_ids: [101, 102, 103],
    discounted_price: 3000,
    full_reduction: 19900,
    ...season,
  });
  add(1003, {
    name: "文具满减券",
    dis_type: 2,
    discounted_price: 1000,
    full_reduction: 5900,
    limit: 3,
  });
  add(1004, {
    name: "班级早鸟券",
    dis_type: 5,
    scope_type: 3,
    item_ids: [201, 202],
    discounted_price: 10000,
    full_reduction: 98000,
    ...season,
  });
  add(1005, { name: "电子书立减券", dis_type: 6, discounted_price: 500, full_reduction: 990 });
  add(1006, {
    name: "新学员见面礼",
    source: "newcomer",
    discounted_price: 2000,
    full_reduction: 9900,
  });
  add(1007, {
    name: "新学员文具券",
    source: "newcomer",
    dis_type: 2,
    discounted_price: 800,
    full_reduction: 2900,
  });
  add(1008, { name: "欢迎回来券", source: "login", discounted_price: 1500, full_reduction: 9900 });
  add(1009, { name: "再学一门券", source: "order", discounted_price: 4000, full_reduction: 29900 });
  add(1010, {
    name: "好友分享券",
    source: "share",
    scope_type: 2,
    item_ids: [110, 111, 112],
    discounted_price: 2000,
    full_reduction: 9900,
    limit: 2,
  });
  // Its window closed thirty days ago, which makes it the expired case. Claim 4 was made on day
  // -80, inside that window.
  add(1011, {
    name: "充电周满减券",
    discounted_price: 3000,
    full_reduction: 19900,
    valid_type: 2,
    valid_start: clock.at(-90),
    valid_end: clock.at(-30, "23:59"),
    source: "login",
  });
  // `as const` keeps the type at the literal "points"; widened to a plain string, it would not fit
  // the union of `source` when spread.
  const exchanged = { source: "points" } as const;
  add(1012, {
    name: "课程券 满199减30",
    ...exchanged,
    discounted_price: 3000,
    full_reduction: 19900,
  });
  add(1013, {
    name: "文具券 满29减10",
    ...exchanged,
    dis_type: 2,
    discounted_price: 1000,
    full_reduction: 2900,
  });
  add(1014, {
    name: "带班课券 满980减200",
    ...exchanged,
    dis_type: 5,
    scope_type: 3,
    item_ids: [201, 202, 203],
    discounted_price: 20000,
    full_reduction: 98000,
    ...season,
  });
  add(1015, {
    name: "电子书券 满10减5",
    ...exchanged,
    dis_type: 6,
    discounted_price: 500,
    full_reduction: 990,
  });
  add(1016, {
    name: "约课券 满100减50",
    ...exchanged,
    dis_type: 4,
    discounted_price: 5000,
    full_reduction: 9950,
    valid_day: 90,
  });

  const couponClaims: Record<string, CouponClaim> = {};
  // The last three numbers are days from today. `days` is the expiry and is not worked out from
  // the coupon: claim 2 was made on day -8 with 30 days to run, so 22 is given.
  const claim = (id: number, coupon_id: number, claimed: number, used: number, days: number) => {
    const claimed_at = clock.at(claimed, "12:20");
    // 0 stands for never used and passes through `&&` unchanged, so a use today cannot be written
    // as 0.
    const used_at = used && clock.at(used, "21:08");
    couponClaims[id] = {
      id,
      coupon_id,
      learner_id: 1,
      claimed_at,
      used_at,
      expires_at: clock.at(days, "23:59"),
    };
  };
  claim(1, 1001, -5, 0, 50);
  claim(2, 1003, -8, 0, 22);
  claim(3, 1005, -20, -18, 10);
  claim(4, 1011, -80, 0, -30);
  claim(5, 1008, -2, 0, 28);
  claim(6, 1013, -4, -2, 26);
  return { coupons, couponClaims };
}
