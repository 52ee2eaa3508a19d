declare module "../../core/router/routes" {
  interface Routes {
    couponList: AnyParams;
    couponGoods: AnyParams;
    couponUseRules: AnyParams;
    homeCouponList: AnyParams;
    couponShare: AnyParams;
  }
}

export {};
