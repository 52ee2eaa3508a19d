import type { Id } from "../../core/beans";

/** `order_type` is an `OrderTypeEnum` value everywhere. */
interface RefundParams {
  order_id: Id;
  order_type?: number;
}

declare module "../../core/router/routes" {
  interface Routes {
    /** `from` "group" shows group buys alone; `page` is the tab shown first. */
    orderList: { order_type?: number; from?: string; page?: number };
    /** `order_type` may be wrong: the page goes by the order that it loads. */
    orderDetail: { order_id: Id; order_type?: number };
    orderLogisticsDetail: { logistics_number: string };
    orderRefund: RefundParams;
    orderCoursePackageRefund: RefundParams;
    orderPeriodPackageRefund: RefundParams;
    orderRefundSuccess: { order_type?: number };
    orderRefundRecord: { order_number: string };
  }
}
