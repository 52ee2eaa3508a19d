import { type Id, readId } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { YesOrNoEnum } from "../../../school/common/constants";
import { draftOf } from "../../../school/drafts";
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
  /**
   * The number of lessons typed for each thing that is ticked, in that order. They go with the page: the next refund is
   * about other things.
   */
  private counts: ReadonlyMap<Id, string> = new Map();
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
  }

  get draft() {
    return draftOf(`refund of order ${this.orderId}`, { reason: "" });
  }

  canCheck(item: OrderItemBean): boolean {
    return this.kind.isByLesson === true || item.can_refund === YesOrNoEnum.YES;
  }

  /** What can't be given back any more isn't ticked, either. */
  get checkedItems(): OrderItemBean[] {
    const items = this.order.items.filter(this.canCheck);
    return [...this.counts.keys()].flatMap((id) => items.filter((item) => item.id === id));
  }

  check({ id }: OrderItemBean, isChecked: boolean): void {
    const others = [...this.counts].filter(([other]) => other !== id);
    this.counts = new Map(isChecked ? [...others, [id, ""]] : others);
  }

  countOf({ id }: OrderItemBean): string {
    return this.counts.get(id) ?? "";
  }

  setCount(item: OrderItemBean, text: string): void {
    const count = readCount(text, item) ?? this.countOf(item);
    this.counts = new Map(this.counts).set(item.id, count);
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
    const { kind, checkedItems, orderType } = this;
    if (checkedItems.length === 0) return showToast("请至少选择一门课程");
    if (kind.isByLesson && checkedItems.some((item) => !Number(this.countOf(item))))
      return showToast("请输入退款课时");
    const items = checkedItems.map((item) => ({
      order_item_id: item.id,
      refund_num: kind.numberOf(item, this.countOf(item)),
    }));
    const findNew = justMade();
    try {
      await this.draft.send(({ reason }) => {
        const request = { items: JSON.stringify(items), reason };
        return orFound(OrderApi.applyRefund(this.orderId, request), async () => {
          return findNew(await OrderApi.getRefundRecordList(this.order.order_number));
        });
      });
    } finally {
      // Without an answer the request may have arrived all the same.
      refreshOrders();
    }
    here(() => globalRouter.redirect("orderRefundSuccess", { order_type: orderType }));
    // The form stays open below the next page, and mustn't offer what was just given back.
    for (const item of checkedItems) this.check(item, false);
    void this.load().catch(() => undefined);
  });
}
