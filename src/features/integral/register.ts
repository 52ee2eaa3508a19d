import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Made once because both the route and the tab show it; two lazyScreen calls would give two
 * different components for the same page.
 */
const mall = lazyScreen(() => import("./mall/IntegralMallScreen"));

/** Points: how they are earned, and what they buy. */
export const integral = {
  routes: {
    integral: {
      path: "integral",
      title: texts.integral,
      screen: lazyScreen(() => import("./ledger/IntegralScreen")),
    },
    integralMall: { path: "integral_mall", title: texts.integralMall, screen: mall },
    integralEarn: {
      path: "integral_earn",
      title: texts.integralEarn,
      screen: lazyScreen(() => import("./rules/IntegralEarnScreen")),
    },
    exchangeRecord: {
      path: "exchange_record",
      title: texts.exchangeRecord,
      screen: lazyScreen(() => import("./records/ExchangeRecordScreen")),
    },
    integralGoods: {
      path: "integral_goods",
      title: texts.integralGoods,
      screen: lazyScreen(() => import("./exchange/IntegralGoodsScreen")),
    },
    IntegralCoupon: {
      path: "integral_coupon",
      title: texts.IntegralCoupon,
      screen: lazyScreen(() => import("./exchange/IntegralCouponScreen")),
    },
    integralSearch: {
      path: "integral_search",
      title: "积分商城搜索",
      screen: lazyScreen(() => import("./mall/IntegralSearchScreen")),
    },
    integralRule: {
      path: "integral_rule",
      title: texts.integralRule,
      screen: lazyScreen(() => import("./rules/IntegralRuleScreen")),
    },
  },
  tabs: {
    integralMall: { path: "integralMall", screen: mall },
  },
  texts,
} satisfies Feature;
