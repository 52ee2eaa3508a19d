declare module "../../core/router/routes" {
  interface Routes {
    goods: AnyParams;
    goodsDetail: AnyParams;
    goodsSearch: AnyParams;
    homeFloorDetail: AnyParams;
  }
}

export {};
