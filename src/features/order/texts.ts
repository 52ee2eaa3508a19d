/**
 * Holds the order feature's Chinese titles and merges their keys into the shared Texts type.
 */
export const texts = {
  order: "订单",
  orderDetail: "订单详情",
  orderLogisticsDetail: "查看物流",
  refundRecord: "退款记录",
  applyRefund: "申请退款",
  applyRefundSuccess: "申请退款成功",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
