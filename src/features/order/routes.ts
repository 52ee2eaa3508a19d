declare module "../../core/router/routes" {
  interface Routes {
    orderList: AnyParams;
    orderDetail: AnyParams;
    orderLogisticsDetail: AnyParams;
    orderRefund: AnyParams;
    orderCoursePackageRefund: AnyParams;
    orderPeriodPackageRefund: AnyParams;
    orderRefundSuccess: AnyParams;
    orderRefundRecord: AnyParams;
  }
}

export {};
