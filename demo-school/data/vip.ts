/*
 * Defines the membership levels with their prices, privileges and included courses, and gives some
 * learners a membership. A membership refers to its level by `vip_id` and is dated from the clock,
 * so one is always running out and another already over. Amounts are in fen, and the cost per day
 * of each sample follows from a price of its level.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

/**
 * A price is told apart by `type` and `type_open_number` together: level 2 sells one month for
 * 4900 and three months for 12900, both with type 2. Privileges may be missing from `attr_data`,
 * as in level 3, so a reader must allow for an absent key.
 */
export interface VipLevel {
  id: number;
  name: string;
  icon_url: string;
  content: string;
  /** None where the service alone sells it. `type`: 1 day, 2 month, 3 quarter, 4 half a year, 5 year. */
  price_data: { vip_id: number; type: number; price: number; type_open_number: number }[];
  /** `switch`: 0 not granted, 1 without limit, 2 a discount in tenths. */
  attr_data: Record<string, { switch: number; discount: number }>;
  course_ids: number[];
}

export interface Membership {
  learner_id: number;
  vip_id: number;
  /**
   * A membership stays in the table after this time, so finding one doesn't prove that it is in
   * force; compare this with the present.
   */
  end_at: number;
  /** What a day of it has cost (fen). */
  day_price: number;
}

/**
 * One object shared by many privileges: changing it in place through one level would change it in
 * the others too. Replace the entry instead.
 */
const free = { switch: 1, discount: 0 };
const none = { switch: 0, discount: 0 };
const tenths = (discount: number) => ({ switch: 2, discount });

export function vipData(clock: Clock) {
  /** Each stands above those before it. */
  const vipLevels: Record<string, VipLevel> = {
    1: {
      id: 1,
      name: "青禾会员",
      icon_url: media("vip-1.png"),
      content: "<p>免费学会员课程，题库练习不限次数，模考与微课享会员价。</p>",
      price_data: [
        { vip_id: 1, type: 2, price: 2900, type_open_number: 1 },
        { vip_id: 1, type: 3, price: 7900, type_open_number: 1 },
        { vip_id: 1, type: 5, price: 26800, type_open_number: 1 },
      ],
      attr_data: {
        vip_key_package_discount: tenths(8.5),
        vip_key_random_exercises: free,
        vip_key_free_combine: free,
        vip_key_special_exercises: none,
        vip_key_error_collect: free,
        vip_key_course_discount: free,
        vip_key_video_course: tenths(5),
        vip_key_exam_discount: tenths(5),
      },
      course_ids: [103, 111, 118],
    },
    2: {
      id: 2,
      name: "金穗会员",
      icon_url: media("vip-2.png"),
      content: "<p>包含青禾会员的全部权益，套卷、微课和模考全部免费，每月一次一对一学习规划。</p>",
      price_data: [
        { vip_id: 2, type: 2, price: 4900, type_open_number: 1 },
        { vip_id: 2, type: 2, price: 12900, type_open_number: 3 },
        { vip_id: 2, type: 4, price: 23800, type_open_number: 1 },
        { vip_id: 2, type: 5, price: 39800, type_open_number: 1 },
      ],
      attr_data: {
        vip_key_package_discount: free,
        vip_key_random_exercises: free,
        vip_key_free_combine: free,
        vip_key_special_exercises: free,
        vip_key_error_collect: free,
        vip_key_course_discount: free,
        vip_key_video_course: free,
        vip_key_exam_discount: free,
      },
      course_ids: [103, 109, 110, 111, 118],
    },
    3: {
      id: 3,
      name: "企业团体会员",
      icon_url: media("vip-2.png"),
      content: "<p>十人起开通，按企业的岗位定制题库和模考。请联系客服，由学习顾问为您开通。</p>",
      price_data: [],
      attr_data: {
        vip_key_special_exercises: free,
        vip_key_error_collect: free,
        vip_key_exam_discount: free,
      },
      course_ids: [],
    },
  };
  // Keyed by learner, so each has one membership at most. `day_price` is the price over the days,
  // rounded: 26800 / 365 gives 73, 2900 / 30 gives 97 and 12900 / 90 gives 143. Learner 2's ended
  // 12 days ago.
  const memberships: Record<string, Membership> = {
    1: { learner_id: 1, vip_id: 1, end_at: clock.at(146, "23:59"), day_price: 73 },
    2: { learner_id: 2, vip_id: 1, end_at: clock.at(-12, "23:59"), day_price: 97 },
    4: { learner_id: 4, vip_id: 2, end_at: clock.at(58, "23:59"), day_price: 143 },
  };
  return { vipLevels, memberships };
}
