declare module "../../core/router/routes" {
  interface Routes {
    integral: AnyParams;
    integralMall: AnyParams;
    integralEarn: AnyParams;
    exchangeRecord: AnyParams;
    integralGoods: AnyParams;
    IntegralCoupon: AnyParams;
    integralSearch: AnyParams;
    integralRule: AnyParams;
  }
}

export {};
