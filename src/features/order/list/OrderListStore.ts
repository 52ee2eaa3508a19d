/*
 * Holds the filter of the order list and turns a tab and a page number into a request. The route
 * settles at construction which set of tabs and which endpoint are used; the kind of order can
 * still change later, and the lists are then told to load again.
 */
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { makeStore } from "../../../core/makeStore";
import type { Received } from "../../../core/router/routes";
import { OrderApi, type OrderQuery } from "../../../school/order/OrderApi";
import { ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import {
  GroupStatusEnum,
  OrderStatusEnum,
  PayStatusEnum,
  ShipStatusEnum,
} from "../../../school/order/orderVocabulary";

/** What a tab asks the server for. */
interface OrderTab {
  title: string;
  /**
   * Leaves out the two fields that `fetch` adds itself.
   */
  states: Omit<OrderQuery, "page" | "order_type">;
}

const UNPAID = { order_status: OrderStatusEnum.TRADING, pay_status: PayStatusEnum.UNPAID };
const PAID = { order_status: OrderStatusEnum.TRADING, pay_status: PayStatusEnum.PAID };
const GROUPED = { ...PAID, group_status: GroupStatusEnum.GROUPED };

const TABS: OrderTab[] = [
  { title: "全部", states: { order_status: OrderStatusEnum.ALL } },
  { title: "待支付", states: UNPAID },
  { title: "交易完成", states: { order_status: OrderStatusEnum.TRADE_COMPLETE } },
  { title: "交易关闭", states: { order_status: OrderStatusEnum.TRADE_CLOSE } },
];

const GROUP_TABS: OrderTab[] = [
  { title: "全部", states: { order_status: OrderStatusEnum.ALL } },
  { title: "待支付", states: UNPAID },
  { title: "拼团中", states: { ...PAID, group_status: GroupStatusEnum.UNGROUP } },
  { title: "待发货", states: { ...GROUPED, ship_status: ShipStatusEnum.UNSHIP } },
  { title: "已发货", states: { ...GROUPED, ship_status: ShipStatusEnum.SHIPPED } },
  { title: "交易完成", states: { order_status: OrderStatusEnum.TRADE_COMPLETE } },
];

/** The learner's orders, or the group buys among them. */
export class OrderListStore {
  /** An `OrderTypeEnum` value; 0 shows all kinds. */
  orderType: number;
  /** The drawer with the kinds of orders is open. */
  showType = false;
  readonly isFromGroup: boolean;
  readonly tabs: readonly OrderTab[];

  constructor({ order_type, from }: Received<"orderList">) {
    // A text such as "3" becomes 3; a missing or non-numeric value becomes NaN and then 0.
    this.orderType = Number(order_type) || 0;
    this.isFromGroup = from === "group";
    this.tabs = this.isFromGroup ? GROUP_TABS : TABS;
    makeStore(this);
  }

  fetch({ states }: OrderTab, page: number) {
    const query: OrderQuery = { page, ...states };
    // For 0 the field is left out of the query instead of being sent as 0.
    if (this.orderType) query.order_type = this.orderType;
    return this.isFromGroup ? OrderApi.getGroupList(query) : OrderApi.getList(query);
  }

  showOrderType(isShown = true): void {
    this.showType = isShown;
  }

  setOrderType(orderType: number): void {
    // Has to be set before the event goes out, since the lists answer it through `fetch`, which
    // reads this field.
    this.orderType = orderType;
    this.showType = false;
    sendEvent(ORDER_LIST_REFRESH);
  }
}
