/*
 * Builds the sample reductions of a course shop: bundles that get cheaper with the number or the
 * total price of the courses, and flash sales that set one price for a limited time.
 * `discountData` takes its dates from the clock it is given and returns two records, both keyed by
 * the id that each entry repeats. No price is worked out here; the tiers are plain data.
 */
import type { Clock } from "../clock.ts";

/** From `condition` on (a number of courses, or fen), `price` fen are taken off or `rebate` percent remain to be paid. */
interface Tier {
  condition: number;
  price?: number;
  rebate?: number;
}

/** Several courses bought together cost less. */
export interface JointDiscount {
  id: number;
  title: string;
  start_time: number;
  end_time: number;
  rule: string;
  introduction: string;
  /** 0 for none. */
  min_course_count: number;
  min_course_price: number;
  /** 1 yes, 2 no. */
  use_coupon: number;
  /**
   * Tiers of one list replace each other instead of adding up: by the first bundle's rule text
   * three courses take 15000 fen off, not 8000 + 15000. The `price` tier is measured after that:
   * 105000 - 15000 = 90000 just reaches it and leaves 85000, while 100000 - 15000 = 85000 does
   * not.
   */
  rules: { count: Tier[]; count_rebate: Tier[]; price: Tier[] };
  tags: { id: number; name: string }[];
  courses: { course_id: number; is_required: number; is_recommend: number; tag_id: number }[];
}

/** A flash sale of one course or class. */
export interface TimeDiscount {
  id: number;
  title: string;
  /** 1 course, 2 class. */
  shop_type: number;
  /**
   * Has to be read together with `shop_type`: 106 below is a course, 202 a class. The sales in
   * distribution.ts use another code, 19, for class 202.
   */
  shop_id: number;
  discount_price: number;
  inventory: number;
  order_num: number;
  start_time: number;
  end_time: number;
  /** 1 coupons may be used, 2 not. */
  coupon_set: number;
}

export function discountData(clock: Clock) {
  const season = { start_time: clock.at(-12), end_time: clock.at(45, "23:59") };
  // `fields` is spread last so that it overrides the zeros. A `tag_id` other than 0 has to be the
  // id of one of the same bundle's `tags`.
  const member = (course_id: number, fields = {}) => ({
    course_id,
    is_required: 0,
    is_recommend: 0,
    tag_id: 0,
    ...fields,
  });
  // `rule` repeats the tiers in words, so text and numbers have to be changed together. A `rebate`
  // of 90 turns 30000 fen into 27000.
  const jointDiscounts: Record<string, JointDiscount> = {
    1: {
      ...season,
      id: 1,
      title: "财会上岗一起报",
      rule: "同时报名两门立减 80 元，三门立减 150 元；优惠后满 900 元再减 50 元。",
      introduction: "考证和上岗一起准备，更省。",
      min_course_count: 2,
      min_course_price: 0,
      use_coupon: 1,
      rules: {
        count: [
          { condition: 2, price: 8000 },
          { condition: 3, price: 15000 },
        ],
        count_rebate: [],
        price: [{ condition: 90000, price: 5000 }],
      },
      tags: [],
      courses: [member(101), member(102, { is_required: 1 }), member(103, { is_recommend: 1 })],
    },
    2: {
      ...season,
      id: 2,
      title: "办公技能自由配",
      rule: "任选两门 9 折，三门及以上 8.5 折。联报活动不与优惠券同时使用。",
      introduction: "选得越多，折扣越大。",
      min_course_count: 2,
      min_course_price: 20000,
      use_coupon: 2,
      rules: {
        count: [],
        count_rebate: [
          { condition: 2, rebate: 90 },
          { condition: 3, rebate: 85 },
        ],
        price: [],
      },
      tags: [
        { id: 1, name: "效率工具" },
        { id: 2, name: "内容创作" },
      ],
      courses: [
        member(110, { tag_id: 1 }),
        member(111, { tag_id: 1 }),
        member(112, { tag_id: 2 }),
        member(118, { tag_id: 2 }),
        member(126, { tag_id: 2 }),
      ],
    },
  };
  const timeDiscounts: Record<string, TimeDiscount> = {
    1: {
      id: 1,
      title: "三十天开练",
      shop_type: 1,
      shop_id: 106,
      discount_price: 26900,
      inventory: 200,
      order_num: 143,
      start_time: clock.at(-2),
      end_time: clock.at(4, "23:59"),
      coupon_set: 2,
    },
    2: {
      id: 2,
      title: "教师节早鸟",
      shop_type: 2,
      shop_id: 202,
      discount_price: 158000,
      inventory: 50,
      order_num: 38,
      start_time: clock.at(-2),
      end_time: clock.at(4, "23:59"),
      coupon_set: 2,
    },
  };
  return { jointDiscounts, timeDiscounts };
}
