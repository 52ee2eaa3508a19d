import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const order = {
  routes: {
    orderList: { path: "order_list", title: "订单", screen: NotBuiltScreen },
    orderDetail: { path: "order_detail", title: "订单详情", screen: NotBuiltScreen },
    orderLogisticsDetail: {
      path: "order_logistics_detail",
      title: "查看物流",
      screen: NotBuiltScreen,
    },
    orderRefund: { path: "order_refund", title: "申请退款", screen: NotBuiltScreen },
    orderCoursePackageRefund: {
      path: "order_course_package_refund",
      title: "申请退款",
      screen: NotBuiltScreen,
    },
    orderPeriodPackageRefund: {
      path: "order_period_package_refund",
      title: "申请退款",
      screen: NotBuiltScreen,
    },
    orderRefundSuccess: {
      path: "order_refund_success",
      title: "申请退款成功",
      screen: NotBuiltScreen,
    },
    orderRefundRecord: { path: "order_refund_record", title: "退款记录", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
