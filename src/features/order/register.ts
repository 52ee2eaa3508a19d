/*
 * Ties eight route names of the order feature to a path, a title and a screen, and hands them over
 * as one object together with the feature's texts. Screens are given as import functions inside
 * lazyScreen, not as direct imports of their modules. The three routes for applying for a refund
 * share one screen module; their names are also the keys of refundKinds, where the rules for
 * amounts and counts differ.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Checked with satisfies rather than a type annotation, so the exact route names stay in the
 * inferred type.
 */
export const order = {
  routes: {
    orderList: {
      path: "order_list",
      title: texts.order,
      screen: lazyScreen(() => import("./list/OrderListScreen")),
    },
    orderDetail: {
      path: "order_detail",
      title: texts.orderDetail,
      screen: lazyScreen(() => import("./detail/OrderDetailScreen")),
    },
    orderLogisticsDetail: {
      path: "order_logistics_detail",
      title: texts.orderLogisticsDetail,
      screen: lazyScreen(() => import("./detail/OrderLogisticsDetailScreen")),
    },
    orderRefund: {
      path: "order_refund",
      title: texts.applyRefund,
      screen: lazyScreen(() => import("./refund/OrderRefundScreen")),
    },
    orderCoursePackageRefund: {
      path: "order_course_package_refund",
      title: texts.applyRefund,
      screen: lazyScreen(() => import("./refund/OrderRefundScreen")),
    },
    orderPeriodPackageRefund: {
      path: "order_period_package_refund",
      title: texts.applyRefund,
      screen: lazyScreen(() => import("./refund/OrderRefundScreen")),
    },
    orderRefundSuccess: {
      path: "order_refund_success",
      title: texts.applyRefundSuccess,
      screen: lazyScreen(() => import("./refund/OrderRefundSuccessScreen")),
    },
    orderRefundRecord: {
      path: "order_refund_record",
      title: texts.refundRecord,
      screen: lazyScreen(() => import("./refund/OrderRefundRecordScreen")),
    },
  },
  texts,
} satisfies Feature;
