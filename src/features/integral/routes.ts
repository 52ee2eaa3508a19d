import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    integral: object;
    /** `key` is the place of the tab to open first. */
    integralMall: { key?: number };
    integralEarn: object;
    exchangeRecord: object;
    integralGoods: { id: Id; type?: number };
    IntegralCoupon: { id: Id };
    integralSearch: object;
    integralRule: object;
  }
}
