import { type Id, readId } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { NativeAction } from "../../../core/host/NativeAction";
import { orRefusal, Refusal } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { refreshOrders } from "../../../school/order/orderBeans";
import { OrderTypeEnum, PayStatusEnum, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import type { PayOrderBean } from "../../../school/pay/payBeans";
import {
  hasOwnPage,
  rememberPaid,
  tellBought,
  tellPageHost,
  toOrder,
} from "../../../school/pay/toOrder";

const POLL_EVERY = 1000;
/** After so many polls the page shows the state of the order instead. */
const PATIENCE = 30;

const UNCONFIRMED = "还没有收到您的付款，若已支付请稍候";

const ignore = () => {};

/** A kind that `ShopTypeEnum` lacks, but that old orders have. */
const OLD_SHOP_TYPE = 14;

const KINDS: Record<number, number> = {
  [ShopTypeEnum.GOODS]: OrderTypeEnum.GOODS,
  [ShopTypeEnum.PERIODS_PACKAGE]: OrderTypeEnum.PERIODS_PACKAGE,
  [ShopTypeEnum.VIP]: OrderTypeEnum.VIP,
  [ShopTypeEnum.PAPER_PACKAGE]: OrderTypeEnum.PAPER_PACKAGE,
  [OLD_SHOP_TYPE]: 3,
};

/** The `OrderTypeEnum` with which the page of an order is opened. */
function kindOfOrder({ group_id, items }: PayOrderBean): number {
  if (group_id) return OrderTypeEnum.GROUP;
  return KINDS[items[0]?.shop_type ?? 0] ?? OrderTypeEnum.COURSE;
}

const isPaid = ({ pay_status }: PayOrderBean): boolean => pay_status > PayStatusEnum.UNPAID;

/** Asks for the state of a payment until the server confirms it, and then leads on. */
export class PayMiddleStore {
  /** Tells the learner that the school hasn't confirmed the payment yet. */
  notice = "";
  /** The page no longer shows that it waits, though a confirmation may still come. */
  isOver = false;

  private readonly timer: ReturnType<typeof setInterval>;
  private polls = 0;
  /** The page has led on, or was left. */
  private isDone = false;

  constructor(private readonly params: Received<"payMiddle">) {
    makeStore(this);
    // A failed request needs no message: the next one follows in a second.
    this.timer = setInterval(() => this.checkPay().catch(ignore), POLL_EVERY);
  }

  private get orderId(): Id {
    return this.params.order_id ?? 0;
  }

  private async checkPay(): Promise<void> {
    if (++this.polls === PATIENCE) void this.askOrder();
    const { payment_number, pay_type = "" } = this.params;
    if (!payment_number) return;
    const reply = await orRefusal(PayApi.getPaySyncNotify(payment_number, pay_type));
    if (this.isDone) return;
    if (reply instanceof Refusal) {
      // A browser also comes back here from a payment that was given up. Others open this page only after a success.
      if (isWeb() && !NativeAction.isWeiXin() && !this.isOver) this.tell(UNCONFIRMED);
      return;
    }
    const group_id = readId(reply.group_id);
    const type = Number(reply.shop_type);
    let shop_id = readId(reply.shop_id);
    if (!group_id && !shop_id && hasOwnPage(type)) {
      // Only the order itself is sure to name what was bought.
      const { items } = await PayApi.getOrderInfo(this.orderId);
      if (this.isDone) return;
      shop_id = items[0]?.shop_id ?? 0;
    }
    this.stop();
    rememberPaid();
    if (!group_id) {
      toOrder(type, { ...reply, shop_id, order_id: this.orderId });
      return;
    }
    globalRouter.replace("groupDetail", { group_id });
    refreshOrders();
  }

  /** The payment should have been confirmed by now: shows whether the school counts the order as paid. */
  private async askOrder(): Promise<void> {
    const order = await PayApi.getOrderInfo(this.orderId).catch(ignore);
    if (this.isDone) return;
    if (order && isPaid(order)) return this.showOrder(order);
    this.tell(order ? UNCONFIRMED : "暂时无法确认支付结果，请稍后再试", true);
  }

  private tell(notice: string, isOver = false): void {
    Object.assign(this, { notice, isOver });
  }

  payAnotherWay(): void {
    this.dispose();
    globalRouter.replace("pay", { order_id: this.orderId });
  }

  getOrder = errand(async () => {
    const order = await PayApi.getOrderInfo(this.orderId);
    if (!this.isDone) this.showOrder(order);
  });

  /** Opens the order, or the success page of a membership or a package of papers. */
  private showOrder(order: PayOrderBean): void {
    this.dispose();
    tellPageHost({ ...order, order_id: this.orderId, type: "payMiddle" });
    const type = order.items[0]?.shop_type;
    // A group buy is delivered only once the group is full.
    const isBought = isPaid(order) && !order.group_id;
    if (isBought && (type === ShopTypeEnum.VIP || type === ShopTypeEnum.PAPER_PACKAGE))
      globalRouter.replace("openSuccess", { type });
    else
      globalRouter.replace("orderDetail", {
        order_id: this.orderId,
        order_type: kindOfOrder(order),
      });
    if (isBought) tellBought(type, this.orderId);
  }

  private stop(): void {
    this.isDone = true;
    clearInterval(this.timer);
  }

  /** The learner leaves before the payment is confirmed. */
  dispose(): void {
    if (this.isDone) return;
    this.stop();
    refreshOrders();
  }
}
