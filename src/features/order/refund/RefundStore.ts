import { type Id, readId } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { justMade } from "../../../school/justWritten";
import { OrderApi } from "../../../school/order/OrderApi";
import {
  OrderDetailBean,
  type OrderItemBean,
  refreshOrders,
} from "../../../school/order/orderBeans";
import { type RefundKind, type RefundRoute, readCount } from "./refundKinds";

/** What a learner wants to give back. */
export class RefundStore {
  order = new OrderDetailBean();
  /** In the order in which they were ticked. */
  checkedItems: readonly OrderItemBean[] = [];
  /** The lessons typed for each item, by its id. */
  counts: Readonly<Record<Id, string>> = {};
  reason = "";
  readonly orderId: Id;
  /** An `OrderTypeEnum` value. */
  readonly orderType: number;

  constructor(
    readonly kind: RefundKind,
    { order_id, order_type }: Received<RefundRoute>,
  ) {
    this.orderId = readId(order_id);
    this.orderType = Number(order_type) || 0;
    makeStore(this);
  }

  async load(): Promise<void> {
    this.setOrder(await OrderApi.getDetail(this.orderId));
  }

  private setOrder(order: OrderDetailBean): void {
    this.order = order;
    this.checkedItems = [];
    this.counts = {};
  }

  /** A number of lessons that was typed is cleared with each tick. */
  check(item: OrderItemBean, isChecked: boolean): void {
    const others = this.checkedItems.filter((other) => other !== item);
    this.checkedItems = isChecked ? [...others, item] : others;
    this.counts = { ...this.counts, [item.id]: "" };
  }

  countOf({ id }: OrderItemBean): string {
    return this.counts[id] ?? "";
  }

  setCount(item: OrderItemBean, text: string): void {
    this.counts = { ...this.counts, [item.id]: readCount(text, item) ?? this.countOf(item) };
  }

  setReason(reason: string): void {
    this.reason = reason;
  }

  priceOf(item: OrderItemBean): number {
    return this.kind.priceOf(item, this.countOf(item));
  }

  /** All that is ticked; shipping counts once. */
  get price(): number {
    if (this.checkedItems.length === 0) return 0;
    const shipping = this.kind.isWithShipping ? this.order.ship_price : 0;
    return this.checkedItems.reduce((sum, item) => sum + this.priceOf(item), shipping);
  }

  submit = errand(async (here) => {
    const { kind, checkedItems, reason, orderType } = this;
    if (checkedItems.length === 0) return showToast("请至少选择一门课程");
    if (kind.isByLesson && checkedItems.some((item) => !Number(this.countOf(item))))
      return showToast("请输入退款课时");
    const items = checkedItems.map((item) => ({
      order_item_id: item.id,
      refund_num: kind.numberOf(item, this.countOf(item)),
    }));
    const request = { items: JSON.stringify(items), reason };
    const findNew = justMade();
    try {
      await orFound(OrderApi.applyRefund(this.orderId, request), async () => {
        return findNew(await OrderApi.getRefundRecordList(this.order.order_number));
      });
    } finally {
      // Without an answer the request may have arrived all the same.
      refreshOrders();
    }
    here(() => globalRouter.redirect("orderRefundSuccess", { order_type: orderType }));
    // The form stays open below the next page, and mustn't offer what was just given back.
    void this.load().catch(() => this.setOrder(this.order));
  });
}
