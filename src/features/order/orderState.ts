import type { OrderBean } from "../../school/order/orderBeans";
import {
  GroupStatusEnum,
  OrderStatusEnum,
  PayStatusEnum,
  ShipStatusEnum,
  ShopStatusEnum,
} from "../../school/order/orderVocabulary";

/** Whether a refund can be asked for, and whether there are refunds to look at. */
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
  shipped: state("已发货", "等待收货", "买家已发货，请尽快确认收货", OPEN),
  complete: state("交易完成", "交易完成", "感谢您的支持，祝您学有所成", OPEN),
  groupedComplete: state("交易完成", "交易完成", "拼团成功，祝您学有所成", OPEN),
  refundAsked: state("退款申请中", "退款申请中", "您的退款申请已提交，请等待审核", SEEN),
  refunding: state("退款中", "退款中", "退款申请已通过，款项将原路退回", SEEN),
  refunded: state("已退款", "交易关闭", "订单已全部退款", SEEN),
  refundFailed: state("退款失败", "退款失败", "您的退款未成功，原因见退款记录", SEEN),
  partlyRefunded: state("部分退款", "部分退款", "部分商品的退款进度，见退款记录", BOTH),
  closed: state("交易关闭", "交易关闭", "订单已取消", NONE),
  groupFailed: state("拼团失败", "拼团失败", "未在规定时间内成团，款项将原路退回", NONE),
};

export type OrderState = ReturnType<typeof state>;

type Known = Pick<
  OrderBean,
  "order_status" | "pay_status" | "group_status" | "ship_status" | "spell_id" | "items"
>;

/**
 * The state that follows from the status of a payment, a group or a parcel alone; undefined where it takes more than
 * that. The compiler asks for a row for each status.
 */
const PAYMENTS: Record<PayStatusEnum, OrderState | undefined> = {
  [PayStatusEnum.NONE]: undefined,
  [PayStatusEnum.UNPAID]: orderStates.unpaid,
  [PayStatusEnum.PAID]: undefined,
  [PayStatusEnum.REFUND_APPLING]: orderStates.refundAsked,
  [PayStatusEnum.REFUNDING]: orderStates.refunding,
  [PayStatusEnum.REFUNDED]: orderStates.partlyRefunded,
  [PayStatusEnum.REFUND_FAIL]: orderStates.refundFailed,
};
const GROUPS: Record<GroupStatusEnum, OrderState | undefined> = {
  [GroupStatusEnum.NONE]: undefined,
  [GroupStatusEnum.GROUPED]: undefined,
  [GroupStatusEnum.UNGROUP]: orderStates.grouping,
  [GroupStatusEnum.GROUP_FAIL]: orderStates.groupFailed,
};
const PARCELS: Record<ShipStatusEnum, OrderState | undefined> = {
  [ShipStatusEnum.NONE]: undefined,
  [ShipStatusEnum.UNSHIP]: orderStates.toShip,
  [ShipStatusEnum.NO_NEED]: undefined,
  [ShipStatusEnum.SHIPPED]: orderStates.shipped,
  [ShipStatusEnum.RECEIVED]: undefined,
};

/** For a status that the app doesn't know, an order without texts and buttons. */
const told = <Status extends number>(
  states: Record<Status, OrderState | undefined>,
  status: number,
): OrderState | undefined => (status in states ? states[status as Status] : orderStates.none);

const groupOf = ({ spell_id, group_status }: Known): number =>
  spell_id ? group_status : GroupStatusEnum.NONE;

const isGrouped = (order: Known) => groupOf(order) === GroupStatusEnum.GROUPED;

const STATES: Record<OrderStatusEnum, (order: Known) => OrderState> = {
  [OrderStatusEnum.ALL]: () => orderStates.none,
  [OrderStatusEnum.TRADING](order) {
    const state =
      told(PAYMENTS, paymentOf(order)) ??
      told(GROUPS, groupOf(order)) ??
      told(PARCELS, order.ship_status);
    if (state === orderStates.toShip && isGrouped(order)) return orderStates.groupedToShip;
    return state ?? completeOf(order);
  },
  [OrderStatusEnum.TRADE_COMPLETE]: (order) =>
    told(PAYMENTS, paymentOf(order)) ?? completeOf(order),
  [OrderStatusEnum.TRADE_CLOSE](order) {
    const payment = paymentOf(order);
    if (payment === PayStatusEnum.REFUNDED) return orderStates.refunded;
    if (groupOf(order) === GroupStatusEnum.GROUP_FAIL) return orderStates.groupFailed;
    // A closed order may still have a refund under way.
    const state = told(PAYMENTS, payment);
    return state?.hasRefunds ? state : orderStates.closed;
  },
};

export const stateOf = (order: Known): OrderState =>
  STATES[order.order_status as OrderStatusEnum]?.(order) ?? orderStates.none;

/** What a refund that stands on an item alone says of the payment. A refused one can be asked for again, too. */
const ITEM_REFUNDS: Record<number, PayStatusEnum | undefined> = {
  [ShopStatusEnum.REFUND_APPLING]: PayStatusEnum.REFUND_APPLING,
  [ShopStatusEnum.REFUNDING]: PayStatusEnum.REFUNDING,
  [ShopStatusEnum.REFUNDED]: PayStatusEnum.REFUNDED,
  [ShopStatusEnum.REFUND_FAIL]: PayStatusEnum.REFUND_FAIL,
  [ShopStatusEnum.REFUND_REFUSE]: PayStatusEnum.REFUND_FAIL,
};

/** The state of a refund of all items. */
function refundOfAll({ items }: Known): PayStatusEnum | undefined {
  const [refund, ...others] = new Set(items.map(({ shop_status }) => ITEM_REFUNDS[shop_status]));
  return others.length === 0 ? refund : undefined;
}

/** Schools note a refund on the order, or on its items alone. After a refusal the order goes on as before. */
function paymentOf(order: Known): number {
  if (order.pay_status !== PayStatusEnum.PAID) return order.pay_status;
  const refund = refundOfAll(order);
  return refund && refund !== PayStatusEnum.REFUND_FAIL ? refund : order.pay_status;
}

const hasRefundOfPart = ({ items }: Known): boolean =>
  items.some(
    ({ shop_status }) => shop_status === ShopStatusEnum.REFUND_PART || ITEM_REFUNDS[shop_status],
  );

/** Whether there are refunds to look at, also of a part of an order that goes on. */
export const hasRefunds = (order: Known): boolean =>
  stateOf(order).hasRefunds || hasRefundOfPart(order);

function completeOf(order: Known): OrderState {
  if (refundOfAll(order) === PayStatusEnum.REFUND_FAIL) return orderStates.refundFailed;
  if (hasRefundOfPart(order)) return orderStates.partlyRefunded;
  return isGrouped(order) ? orderStates.groupedComplete : orderStates.complete;
}
