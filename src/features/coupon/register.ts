/*
 * Declares what the coupon feature adds to the app: its screens with their paths and titles, its
 * cards, and its texts. Screens and cards are imported through functions, so their code is loaded
 * only when needed.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * The route names must agree with those that the feature adds to `Routes`, since screens read
 * their parameters by them. `satisfies` checks the shape without widening it, so the exact names
 * stay known to the compiler.
 */
export const coupon = {
  routes: {
    couponList: {
      path: "coupon_list",
      title: texts.coupon,
      screen: lazyScreen(() => import("./CouponListScreen")),
    },
    couponGoods: {
      path: "coupon_goods",
      title: texts.couponGoods,
      screen: lazyScreen(() => import("./CouponGoodsScreen")),
    },
    couponUseRules: {
      path: "coupon_use_rules",
      title: texts.couponUseRules,
      screen: lazyScreen(() => import("./CouponUseRulesScreen")),
    },
    homeCouponList: {
      path: "home_coupon_list",
      title: texts.topCoupon,
      screen: lazyScreen(() => import("./HomeCouponListScreen")),
    },
    couponShare: {
      path: "coupon_share",
      title: texts.getCoupon,
      screen: lazyScreen(() => import("./CouponShareScreen")),
    },
  },
  cards: {
    CouponItem: lazyCard(() => import("./CouponItem")),
    NewCouponItem: lazyCard(() => import("../../ui/coupon/NewCouponItem")),
    HomeCouponItem: lazyCard(() => import("../../ui/coupon/HomeCouponItem")),
  },
  texts,
} satisfies Feature;
