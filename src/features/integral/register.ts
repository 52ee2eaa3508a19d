import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const integral = {
  routes: {
    integral: { path: "integral", title: "积分明细", screen: NotBuiltScreen },
    integralMall: { path: "integral_mall", title: "积分商城", screen: NotBuiltScreen },
    integralEarn: { path: "integral_earn", title: "积分赚取", screen: NotBuiltScreen },
    exchangeRecord: { path: "exchange_record", title: "兑换记录", screen: NotBuiltScreen },
    integralGoods: { path: "integral_goods", title: "积分商品详情", screen: NotBuiltScreen },
    IntegralCoupon: { path: "integral_coupon", title: "会员详情", screen: NotBuiltScreen },
    integralSearch: { path: "integral_search", title: "积分商城搜索", screen: NotBuiltScreen },
    integralRule: { path: "integral_rule", title: "积分规则", screen: NotBuiltScreen },
  },
  tabs: {
    integralMall: { path: "integralMall", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
