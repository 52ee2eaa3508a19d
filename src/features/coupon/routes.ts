import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    couponList: Record<never, never>;
    /** What a coupon is for; `type` is its `dis_type`. */
    couponGoods: { type: number; id: Id };
    couponUseRules: Record<never, never>;
    /** The floor of the home page whose coupons are shown, by its type and id. */
    homeCouponList: { type?: number; recommend?: Id };
    couponShare: { id: Id };
  }
}
