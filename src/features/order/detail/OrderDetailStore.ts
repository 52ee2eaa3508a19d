import { makeAutoObservable, observableRef } from "mobx";
import { type Id, readId } from "../../../core/beans";
import { schoolNow } from "../../../core/dates/timeManager";
import type { Received } from "../../../core/router/routes";
import { OrderApi } from "../../../school/order/OrderApi";
import { OrderDetailBean, refreshOrders } from "../../../school/order/orderBeans";
import { titleOfMany } from "../OrderTitle";
import { type OrderState, orderStates, stateOf } from "../orderState";

/** One order, and the moment at which the school cancels it or counts its parcel as received. */
export class OrderDetailStore {
  order = new OrderDetailBean();
  /** In Unix seconds. Fixed when the order arrives, so that a reload that fails doesn't start it anew. */
  deadline = 0;
  readonly orderId: Id;
  private isEnded = false;

  constructor({ order_id }: Received<"orderDetail">) {
    this.orderId = readId(order_id);
    makeAutoObservable<this, "isEnded">(
      this,
      { order: observableRef, isEnded: false },
      { autoBind: true },
    );
  }

  async load(): Promise<void> {
    this.setOrder(await OrderApi.getDetail(this.orderId));
  }

  setOrder(order: OrderDetailBean): void {
    this.order = order;
    this.deadline =
      this.state === orderStates.shipped
        ? (order.logistics_info[0]?.auto_confirm_at ?? 0)
        : schoolNow() + order.order_time_out;
  }

  get state(): OrderState {
    return stateOf(this.order);
  }

  /** The kind of what was bought. */
  get shopType(): number {
    return this.order.items[0]?.shop_type ?? 0;
  }

  get title(): string {
    const { items } = this.order;
    return items.length > 1 ? titleOfMany(items, this.shopType) : (items[0]?.shop_name ?? "");
  }

  /** The time has run out. Tells the school once, since it may not have noticed yet, and loads the order again. */
  async end(): Promise<void> {
    if (this.isEnded) return;
    this.isEnded = true;
    const request = this.state === orderStates.unpaid ? OrderApi.cancelOrder : OrderApi.confirmShip;
    // If this fails, the order that is loaded next shows its true state.
    await request(this.orderId).catch(() => {});
    refreshOrders();
  }
}
