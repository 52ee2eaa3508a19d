import { post, refuse } from "../router.ts";
import { orderDetail } from "../sales/orderCard.ts";
import { closeOrder, isUnpaid, orderOf } from "../sales/orders.ts";

export const orderRoutes = [
  post("api/app/myOrder/detail", (call) => orderDetail(call, orderOf(call, call.body.order_id))),

  post("api/app/myOrder/cancel", (call) => {
    const order = orderOf(call, call.body.order_id);
    if (!isUnpaid(order)) refuse("订单已支付或已关闭，无法取消");
    closeOrder(call, order);
  }),
];
