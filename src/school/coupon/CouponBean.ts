import { asSent, noId } from "../../core/beans";

/** The learner has another coupon to spend. */
export const COUPON_CLAIMED = "COUPON_CLAIMED";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [COUPON_CLAIMED]: undefined;
  }
}

/** What a coupon is for. */
export const CouponTypeEnum = {
  COURSE: 1,
  GOODS: 2,
  LIBRARY: 3,
  OTO: 4,
  CLASSES: 5,
  EBOOk: 6,
} as const;
export type CouponTypeEnum = (typeof CouponTypeEnum)[keyof typeof CouponTypeEnum];

/** On which of them it may be spent. */
export const CouponScopTypeEnum = { ALL: 1, CLASSIFY: 2, SHOP: 3, GRADE: 4 } as const;

export const CouponStatusEnum = { UNUSED: 0, USED: 1, EXPIRE: 2 } as const;

export const ValidTypeEnum = { BY_DAY: 1, BY_DATE_RANGE: 2 } as const;

/** What a coupon sheet is for, and what its button does. */
export const CouponActionEnum = {
  /** The learner has been given the coupons. */
  KNOWN: 1,
  CLICK_GET: 2,
  /** An order has earned them. */
  CLAIM: 3,
  USED: 4,
  RECEIVED: 5,
} as const;

/** Amounts are in fen. */
export class CouponBean {
  id = noId();
  /** The id under which a claimed coupon is spent. */
  coupon_id = noId();
  name = "";
  /** A `CouponTypeEnum` value. */
  dis_type = 0;
  /** A `CouponScopTypeEnum` value. */
  scope_type = 0;
  /** A `CouponStatusEnum` value. */
  status = 0;
  discounted_price = 0;
  /** What must be spent at least. */
  full_reduction = 0;
  /** A `ValidTypeEnum` value: for `valid_day` days from the claim, or from `valid_start` to `valid_end`. */
  valid_type = 0;
  valid_day = 0;
  /** Unix seconds, or a date already written out. */
  valid_start = asSent();
  valid_end = asSent();
  /** 1 once the learner has claimed it. */
  is_draw = 0;
  /** 1 while the learner may claim it. */
  is_can_get = 0;
  /** 1 while the learner may claim it once more. */
  is_continue_get = 0;
}
