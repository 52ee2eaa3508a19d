import { type Id, readId } from "../../../core/beans";
import { schoolNow } from "../../../core/dates/timeManager";
import { makeStore } from "../../../core/makeStore";
import type { Received } from "../../../core/router/routes";
import { OrderApi } from "../../../school/order/OrderApi";
import { OrderDetailBean, refreshOrders } from "../../../school/order/orderBeans";
import { titleOfMany } from "../OrderTitle";
import { type OrderState, orderStates, stateOf } from "../orderState";

/** One order, and the moment at which the school cancels it or counts its parcel as received. */
export class OrderDetailStore {
  order = new OrderDetailBean();
  /**
   * In Unix seconds; undefined where the school doesn't tell. Fixed when the order arrives, so that a reload that fails
   * doesn't start it anew.
   */
  deadline: number | undefined = undefined;
  readonly orderId: Id;
  private isEnded = false;

  constructor({ order_id }: Received<"orderDetail">) {
    this.orderId = readId(order_id);
    makeStore(this);
  }

  load(): Promise<OrderDetailBean> {
    return OrderApi.getDetail(this.orderId);
  }

  setOrder(order: OrderDetailBean): void {
    this.order = order;
    this.deadline = deadlineOf(order);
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

  /**
   * The time has run out, by what this page knows, which may be hours old: the order may be paid by now, or have got more
   * time. If the school says the same, it is told once, since it may not have noticed yet.
   */
  async end(): Promise<void> {
    if (this.isEnded) return;
    const { state } = this;
    try {
      this.setOrder(await this.load());
      const isOver = this.deadline !== undefined && this.deadline <= schoolNow();
      if (this.state !== state || !isOver) return;
      this.isEnded = true;
      const tell = state === orderStates.unpaid ? OrderApi.cancelOrder : OrderApi.confirmShip;
      await tell(this.orderId);
    } catch {
      // The order that is loaded next shows its true state.
    }
    refreshOrders();
  }
}

function deadlineOf(order: OrderDetailBean): number | undefined {
  const { order_time_out, logistics_info } = order;
  const state = stateOf(order);
  if (state === orderStates.unpaid && order_time_out !== undefined)
    return schoolNow() + order_time_out;
  const [parcel] = logistics_info;
  return state === orderStates.shipped && parcel && parcel.auto_confirm_at > 0
    ? parcel.auto_confirm_at
    : undefined;
}
