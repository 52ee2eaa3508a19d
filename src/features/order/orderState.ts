import type { OrderBean } from "../../school/order/orderBeans";
import {
  GroupStatusEnum,
  OrderStatusEnum,
  PayStatusEnum,
  ShipStatusEnum,
  ShopStatusEnum,
} from "../../school/order/orderVocabulary";

/** Whether a refund can be asked for, and whether there are some to look at. */
const [NONE, OPEN, SEEN, BOTH] = [
  { mayRefund: false, hasRefunds: false },
  { mayRefund: true, hasRefunds: false },
  { mayRefund: false, hasRefunds: true },
  { mayRefund: true, hasRefunds: true },
];

/** What a list says, the title of the order's page and the line under it; then its refunds. */
const state = (list: string, title: string, more: string, refunds: typeof NONE) => ({
  list,
  title,
  more,
  ...refunds,
});

/** The states in which screens show an order: one row for what its payment, shipping, group and refunds add up to. */
export const orderStates = {
  none: state("", "", "", NONE),
  unpaid: state("待支付", "等待付款", "请尽快完成支付", NONE),
  grouping: state("拼团中", "拼团中", "邀请好友参团，人满即成团", NONE),
  toShip: state("待发货", "等待发货", "您的订单已支付，正在为您备货", OPEN),
  groupedToShip: state("拼团成功，待发货", "等待发货", "拼团成功，正在为您备货", OPEN),
  shipped: state("已发货", "等待收货", "您的订单已发货，请注意查收", OPEN),
  complete: state("交易完成", "交易完成", "感谢您的支持，祝您学有所成", OPEN),
  groupedComplete: state("交易完成", "交易完成", "拼团成功，祝您学有所成", OPEN),
  refundAsked: state("退款申请中", "退款申请中", "您的退款申请已提交，请等待审核", SEEN),
  refunding: state("退款中", "退款中", "退款申请已通过，款项将原路退回", SEEN),
  refunded: state("已退款", "交易关闭", "订单已全部退款", SEEN),
  refundFailed: state("退款失败", "退款失败", "您的退款未成功，原因见退款记录", SEEN),
  partlyRefunded: state("部分退款", "部分退款", "订单中的部分商品已退款", BOTH),
  closed: state("交易关闭", "交易关闭", "订单已取消", NONE),
  groupFailed: state("拼团失败", "拼团失败", "未在规定时间内成团，款项将原路退回", NONE),
};

export type OrderState = ReturnType<typeof state>;

type Known = Pick<OrderBean, "order_status" | "pay_status"> &
  Partial<Pick<OrderBean, "group_status" | "ship_status" | "spell_id" | "items">>;

const REFUNDS: Record<number, OrderState | undefined> = {
  [PayStatusEnum.REFUND_APPLING]: orderStates.refundAsked,
  [PayStatusEnum.REFUNDING]: orderStates.refunding,
  [PayStatusEnum.REFUNDED]: orderStates.partlyRefunded,
  [PayStatusEnum.REFUND_FAIL]: orderStates.refundFailed,
};

export function stateOf(order: Known): OrderState {
  const { order_status, pay_status, ship_status, items = [] } = order;
  const group_status = order.spell_id ? order.group_status : GroupStatusEnum.NONE;
  const isGrouped = group_status === GroupStatusEnum.GROUPED;
  if (!order_status) return orderStates.none;
  if (order_status === OrderStatusEnum.TRADE_CLOSE) {
    if (pay_status === PayStatusEnum.REFUNDED) return orderStates.refunded;
    if (group_status === GroupStatusEnum.GROUP_FAIL) return orderStates.groupFailed;
    // The school may close an order before the money is back.
    return REFUNDS[pay_status] ?? orderStates.closed;
  }
  if (pay_status === PayStatusEnum.UNPAID) return orderStates.unpaid;
  const refund = REFUNDS[pay_status];
  if (refund) return refund;
  if (order_status === OrderStatusEnum.TRADING) {
    if (group_status === GroupStatusEnum.UNGROUP) return orderStates.grouping;
    if (group_status === GroupStatusEnum.GROUP_FAIL) return orderStates.groupFailed;
    if (ship_status === ShipStatusEnum.SHIPPED) return orderStates.shipped;
    if (ship_status === ShipStatusEnum.UNSHIP)
      return isGrouped ? orderStates.groupedToShip : orderStates.toShip;
  }
  if (items.some(({ shop_status }) => PARTLY_REFUNDED.has(shop_status)))
    return orderStates.partlyRefunded;
  return isGrouped ? orderStates.groupedComplete : orderStates.complete;
}

const PARTLY_REFUNDED = new Set<number>([ShopStatusEnum.REFUNDED, ShopStatusEnum.REFUND_PART]);
