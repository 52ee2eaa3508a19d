import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const coupon = {
  routes: {
    couponList: { path: "coupon_list", title: "优惠券", screen: NotBuiltScreen },
    couponGoods: { path: "coupon_goods", title: "优惠券商品", screen: NotBuiltScreen },
    couponUseRules: { path: "coupon_use_rules", title: "使用协议", screen: NotBuiltScreen },
    homeCouponList: { path: "home_coupon_list", title: "精选好券", screen: NotBuiltScreen },
    couponShare: { path: "coupon_share", title: "领取优惠券", screen: NotBuiltScreen },
  },
  cards: {
    CouponItem: lazyCard(() => import("../../ui/coupon/CouponItem")),
    NewCouponItem: lazyCard(() => import("../../ui/coupon/NewCouponItem")),
    HomeCouponItem: lazyCard(() => import("../../ui/coupon/HomeCouponItem")),
  },
  texts,
} satisfies Feature;
