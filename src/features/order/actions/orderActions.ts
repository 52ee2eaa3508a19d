/*
 * Works out from an order which actions its learner is offered. `stateOf` first reduces the
 * order's fields to one state; each action then has its own condition on that state and on single
 * fields, and those that hold are returned. Nothing is kept or changed, so the same order and
 * settings give the same list.
 */
import { YesOrNoEnum } from "../../../school/common/constants";
import type { OrderBean } from "../../../school/order/orderBeans";
import {
  OrderTypeEnum,
  PayStatusEnum,
  PayTypeEnum,
  ShipStatusEnum,
  ShopTypeEnum,
  SignStatusEnum,
} from "../../../school/order/orderVocabulary";
import { hasRefunds, orderStates, stateOf } from "../orderState";

/** What a learner can do with an order, in the order in which the buttons stand. */
export type OrderAction =
  | "refundRecord"
  | "service"
  | "groupDetail"
  | "inviteToGroup"
  | "confirmShip"
  | "refundAgain"
  | "refund"
  | "rated"
  | "rate"
  | "cancel"
  | "pay"
  | "changeAddress"
  | "contract";

/**
 * Checked against the `orderType` that is handed in, not against `order.order_type`. A kind that
 * isn't listed gets neither of the two refund buttons.
 */
const REFUNDABLE = new Set<number>([
  OrderTypeEnum.COURSE,
  OrderTypeEnum.GOODS,
  OrderTypeEnum.GROUP,
  OrderTypeEnum.PERIODS_PACKAGE,
  OrderTypeEnum.CLASSES,
  OrderTypeEnum.EBOOK,
]);

/** Not sold in the app. */
const OTHER_SOURCE = 4;

interface Seen {
  /** An `OrderTypeEnum` value. */
  orderType: number;
  /**
   * Comes from the settings, not from the order.
   */
  hasService: boolean;
}

export function actionsOf(order: OrderBean, { orderType, hasService }: Seen): OrderAction[] {
  // States are shared objects and are compared by identity, so a copy of one would match nothing.
  const state = stateOf(order);
  const { pay_type, shop_type, is_comment } = order;
  // What a first refund and a repeated one have in common. The refund period and `is_can_refund`
  // are asked only for `refund`, so a refund that failed can be tried again after the period has
  // ended.
  const isRefundable =
    order.source_from !== OTHER_SOURCE &&
    REFUNDABLE.has(orderType) &&
    order.order_price !== 0 &&
    pay_type !== PayTypeEnum.STUDY_CARD_EXCHANGE;
  const isUnpaid = state === orderStates.unpaid;
  const isGoods = shop_type === ShopTypeEnum.GOODS;
  const isRated = is_comment === YesOrNoEnum.YES;

  // Several conditions can hold at once: an unpaid order gives both `cancel` and `pay`.
  const conditions: Record<OrderAction, boolean> = {
    refundRecord: hasRefunds(order),
    service: hasService,
    groupDetail:
      Boolean(order.spell_id) &&
      order.pay_status >= PayStatusEnum.PAID &&
      order.group_status !== 0 &&
      state !== orderStates.refunded,
    inviteToGroup: state === orderStates.grouping,
    confirmShip: order.is_virtual === YesOrNoEnum.NO && state === orderStates.shipped,
    refundAgain: isRefundable && state === orderStates.refundFailed,
    refund:
      isRefundable &&
      order.is_overtime === YesOrNoEnum.NO &&
      order.is_can_refund !== 0 &&
      pay_type !== PayTypeEnum.DONATE &&
      pay_type !== PayTypeEnum.OFFLINE &&
      state.mayRefund,
    rated: isGoods && isRated,
    rate:
      isGoods &&
      !isRated &&
      (state === orderStates.complete || state === orderStates.groupedComplete),
    cancel: isUnpaid,
    pay: isUnpaid,
    changeAddress: order.ship_status !== ShipStatusEnum.NO_NEED,
    contract: order.sign_status !== SignStatusEnum.NONE,
  };
  // String keys come back in the order in which they were written, so moving a line in
  // `conditions` moves its button.
  return (Object.keys(conditions) as OrderAction[]).filter((action) => conditions[action]);
}
