import type { OrderBean, OrderDetailBean } from "../../school/order/orderBeans";
import {
  GroupStatusEnum,
  OrderStatusEnum,
  PayStatusEnum,
  ShipStatusEnum,
  ShopStatusEnum,
} from "../../school/order/orderVocabulary";

/** The state in which screens show an order: one name for what its payment, shipping, group and refunds add up to. */
export const DescId = {
  NONE: 0,
  UNPAID: 1,
  GROUPING: 2,
  UNSHIP: 3,
  GROUPED_UNSHIP: 4,
  SHIPED: 5,
  COMPLETE: 6,
  GROUPED_COMPLETE: 7,
  REFUND_APPLING: 8,
  REFUNDING: 9,
  REFUNDED_CLOSE: 10,
  REFUND_FAIL: 11,
  REFUND_PART: 12,
  CLOSED: 13,
  GROUP_FAIL: 14,
} as const;
export type DescId = (typeof DescId)[keyof typeof DescId];

/** What a list says, then the title of the order's page and the line under it. */
const TEXTS: Record<DescId, [list: string, title: string, more: string]> = {
  [DescId.NONE]: ["", "", ""],
  [DescId.UNPAID]: ["待支付", "等待付款", "请尽快完成支付"],
  [DescId.GROUPING]: ["拼团中", "拼团中", "邀请好友参团，人满即成团"],
  [DescId.UNSHIP]: ["待发货", "等待发货", "您的订单已支付，正在为您备货"],
  [DescId.GROUPED_UNSHIP]: ["拼团成功，待发货", "等待发货", "拼团成功，正在为您备货"],
  [DescId.SHIPED]: ["已发货", "等待收货", "您的订单已发货，请注意查收"],
  [DescId.COMPLETE]: ["交易完成", "交易完成", "感谢您的支持，祝您学有所成"],
  [DescId.GROUPED_COMPLETE]: ["交易完成", "交易完成", "拼团成功，祝您学有所成"],
  [DescId.REFUND_APPLING]: ["退款申请中", "退款申请中", "您的退款申请已提交，请等待审核"],
  [DescId.REFUNDING]: ["退款中", "退款中", "退款申请已通过，款项将原路退回"],
  [DescId.REFUNDED_CLOSE]: ["已退款", "交易关闭", "订单已全部退款"],
  [DescId.REFUND_FAIL]: ["退款失败", "退款失败", "您的退款未成功，原因见退款记录"],
  [DescId.REFUND_PART]: ["部分退款", "部分退款", "订单中的部分商品已退款"],
  [DescId.CLOSED]: ["交易关闭", "交易关闭", "订单已取消"],
  [DescId.GROUP_FAIL]: ["拼团失败", "拼团失败", "未在规定时间内成团，款项将原路退回"],
};

type Known = Pick<OrderBean, "order_status" | "pay_status"> &
  Partial<Pick<OrderBean, "group_status" | "ship_status" | "spell_id" | "items">>;

const REFUNDS: Record<number, DescId | undefined> = {
  [PayStatusEnum.REFUND_APPLING]: DescId.REFUND_APPLING,
  [PayStatusEnum.REFUNDING]: DescId.REFUNDING,
  [PayStatusEnum.REFUNDED]: DescId.REFUND_PART,
  [PayStatusEnum.REFUND_FAIL]: DescId.REFUND_FAIL,
};

function stateOf(order: Known): DescId {
  const { order_status, pay_status, ship_status, items = [] } = order;
  const group_status = order.spell_id ? order.group_status : GroupStatusEnum.NONE;
  const isGrouped = group_status === GroupStatusEnum.GROUPED;
  if (!order_status) return DescId.NONE;
  if (order_status === OrderStatusEnum.TRADE_CLOSE) {
    if (pay_status === PayStatusEnum.REFUNDED) return DescId.REFUNDED_CLOSE;
    return group_status === GroupStatusEnum.GROUP_FAIL ? DescId.GROUP_FAIL : DescId.CLOSED;
  }
  if (pay_status === PayStatusEnum.UNPAID) return DescId.UNPAID;
  const refund = REFUNDS[pay_status];
  if (refund) return refund;
  if (order_status === OrderStatusEnum.TRADING) {
    if (group_status === GroupStatusEnum.UNGROUP) return DescId.GROUPING;
    if (group_status === GroupStatusEnum.GROUP_FAIL) return DescId.GROUP_FAIL;
    if (ship_status === ShipStatusEnum.SHIPPED) return DescId.SHIPED;
    if (ship_status === ShipStatusEnum.UNSHIP)
      return isGrouped ? DescId.GROUPED_UNSHIP : DescId.UNSHIP;
  }
  if (items.some(({ shop_status }) => PARTLY_REFUNDED.has(shop_status))) return DescId.REFUND_PART;
  return isGrouped ? DescId.GROUPED_COMPLETE : DescId.COMPLETE;
}

const PARTLY_REFUNDED = new Set<number>([ShopStatusEnum.REFUNDED, ShopStatusEnum.REFUND_PART]);

export const OrderDescHelper = {
  getListDescData(order: Known) {
    const id = stateOf(order);
    return { id, text: { list: TEXTS[id][0] } };
  },

  getDetailDescData(order: OrderDetailBean) {
    const id = stateOf(order);
    const [, detail_title, detail_more] = TEXTS[id];
    return { id, text: { detail_title, detail_more } };
  },
};
