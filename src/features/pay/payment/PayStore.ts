import { readId } from "../../../core/beans";
import { showNoPromiseConfirm, showToast } from "../../../core/dialogs/dialogs";
import { errand, type Here } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { NativeAction } from "../../../core/host/NativeAction";
import { withLoadingDialog } from "../../../core/host/withLoadingDialog";
import { followLearner } from "../../../core/http/httpHooks";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { isIOS, isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import { GroupApi } from "../../../school/group/GroupApi";
import { MainApi } from "../../../school/main/MainApi";
import { refreshOrders } from "../../../school/order/orderBeans";
import { orderKindOf } from "../../../school/order/orderKindOf";
import {
  OrderStatusEnum,
  OrderTypeRespEnum,
  PayStatusEnum,
} from "../../../school/order/orderVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import { PayConfigBean, type PaymentBean, PayOrderBean } from "../../../school/pay/payBeans";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { tellBought, toOrder } from "../../../school/pay/toOrder";
import { isFastDoubleClick } from "../../../school/play/timingGuards";
import { lastPaymentFor } from "../lastPayment";
import { askedFor, openPayment, payWithHost } from "./hostPayment";
import { mayPay } from "./mayPay";

export const PayMethodEnum = { NoType: 0, Wechat: 1, Ali: 2, Virtual: 3 } as const;
export type PayMethodEnum = (typeof PayMethodEnum)[keyof typeof PayMethodEnum];

const PRESS_WINDOW = 1500;
/** How often the school is asked for a payment after the learner's return, since it may learn of it a little later. */
const ASKS = 4;
const ASK_EVERY = 1000;

/** The payment of one order. */
export class PayStore {
  order = new PayOrderBean();
  config = new PayConfigBean();
  clockinTitle = "";
  method: PayMethodEnum = PayMethodEnum.NoType;
  /** Asks the school for the last payment that was handed to another app. */
  private askOutside = async (): Promise<void> => {};
  /** Ends the press, so that the learner can pay again although that app hasn't answered. */
  private stopWaiting = (): void => {};

  constructor(private readonly params: Received<"pay">) {
    makeStore(this);
    if (this.isInCoins) this.method = PayMethodEnum.Virtual;
  }

  /** The order is paid in money. While the iOS build is in review, only goods are, and everything else in coins. */
  get isEntityPay(): boolean {
    return NativeAction.isAppCompareStatus() || Number(this.params.isEntityPay) === 1;
  }

  get isInCoins(): boolean {
    return isIOS() && !this.isEntityPay;
  }

  get isClockIn(): boolean {
    return this.order.order_type === OrderTypeRespEnum.CLOCKIN;
  }

  /** By how much the order costs more than the learner has agreed to. */
  get rise(): number {
    const { expected } = this.params;
    return expected === undefined ? 0 : Math.max(0, this.order.amountDue - Number(expected));
  }

  /** Why the order can no longer be paid; empty if it can. */
  get end(): string {
    const { order_status, pay_status } = this.order;
    if (order_status === OrderStatusEnum.TRADE_CLOSE) return "订单已关闭";
    return pay_status > PayStatusEnum.UNPAID ? "订单已支付" : "";
  }

  get hasWechat(): boolean {
    return this.config.wxPay.is_available === 1;
  }

  /** WeChat's browser blocks Alipay. */
  get hasAli(): boolean {
    return this.config.aliPay.is_available === 1 && !NativeAction.isWeiXin();
  }

  /** Why the learner can't pay here; empty if they can. */
  get hindrance(): string {
    if (this.end || this.isInCoins || this.hasWechat || this.hasAli) return this.end;
    return this.config.aliPay.is_available === 1
      ? "微信里不能用支付宝付款，请点击右上角按钮，选择在浏览器中打开"
      : "学校还没有开通在线支付，请联系客服";
  }

  async load(): Promise<void> {
    const [order, config] = await Promise.all([
      PayApi.getOrderInfo(this.params.order_id ?? 0),
      PayApi.getPayConfig(),
    ]);
    this.setLoaded({ order, config });
    if (askedFor(this.params) && !this.hindrance) {
      this.choosePayType(PayMethodEnum.Wechat);
      void this.pay();
    }
    // A double press that has placed the order mustn't also pay it with its second half.
    if (this.isInCoins) isFastDoubleClick(PRESS_WINDOW);
    if (!this.isClockIn) return;
    // It can be paid without its title.
    const title = PayApi.getClockinTitle(order.items[0]?.shop_id ?? 0);
    this.setLoaded({ clockinTitle: await title.catch(() => "") });
  }

  private setLoaded(loaded: Partial<Pick<PayStore, "order" | "config" | "clockinTitle">>): void {
    Object.assign(this, loaded);
    // The pages below still offer to pay the order.
    if (loaded.order && this.end) refreshOrders();
  }

  choosePayType(method: PayMethodEnum): void {
    this.method = method;
  }

  showOrder(): void {
    const order_type = orderKindOf(this.order);
    globalRouter.replace("orderDetail", { order_id: this.order.id, order_type });
  }

  pay = errand(async (here) => {
    const { method, order } = this;
    if (method === PayMethodEnum.NoType) return showToast("请选择支付方式");
    // Back from WeChat, nobody has pressed.
    if (!askedFor(this.params) && isFastDoubleClick(PRESS_WINDOW)) return;
    if (!(await mayPay(order, here))) return;
    try {
      if (order.spell_id) await PayApi.checkSpell(order.spell_id, order.group_id);
      if (method === PayMethodEnum.Virtual) return await this.payWithCoins(here);
      const pay_type = method === PayMethodEnum.Ali ? "ali" : "wx";
      const { order_number } = order;
      const payment = await openPayment(pay_type, { order_number, params: this.params, here });
      if (!payment) return;
      // The other app may never tell how the payment ended. Then the press ends with the learner's return.
      const isBack = new Promise<void>((resolve) => {
        this.stopWaiting = resolve;
      });
      await here(() => Promise.race([this.payOutside(pay_type, payment), isBack]));
    } catch (failure) {
      void this.checkOrder();
      throw failure;
    }
  });

  private async payOutside(pay_type: "wx" | "ali", payment: PaymentBean): Promise<void> {
    const { payment_number } = payment;
    const { id: order_id, order_number } = this.order;
    const isOnPage = globalRouter.followPage();
    const isSameLearner = followLearner();
    let isShown = false;
    const showResult = () => {
      if (isShown || !isSameLearner()) return;
      isShown = true;
      // A learner who has left this page meanwhile keeps the page where they are now below the result.
      globalRouter[isOnPage() ? "replace" : "redirect"]("payMiddle", {
        pay_type,
        payment_number,
        order_id,
      });
    };
    this.askOutside = async () => {
      if (isShown) return;
      await PayApi.getPaySyncNotify(payment_number, pay_type);
      showResult();
    };
    const kept = lastPaymentFor(order_number);
    await kept.save({ pay_type, payment_number });
    try {
      await payWithHost(pay_type, payment, showResult);
    } catch (reason) {
      await kept.forget({ pay_type, payment_number });
      // The Alipay app has told the learner itself.
      if (pay_type === "wx" || isWeb()) showToast(String(reason));
      await this.checkOrder();
    }
  }

  /** The learner is back. WeChat may not have told of a payment, if they left it without its own button. */
  async onReturn(): Promise<void> {
    const { askOutside, stopWaiting } = this;
    for (let ask = 0; ask < ASKS; ask++) {
      askOutside().catch(() => {});
      await new Promise((resolve) => setTimeout(resolve, ASK_EVERY));
    }
    stopWaiting();
  }

  /** Loads the order: a payment that was reported as failed may have gone through all the same. */
  private async checkOrder(): Promise<void> {
    const order = await PayApi.getOrderInfo(this.order.id).catch(() => this.order);
    this.setLoaded({ order });
  }

  private async payWithCoins(here: Here): Promise<void> {
    if (await withLoadingDialog(this.takeCoins())) await this.goOn(here);
    else here(offerCoins);
  }

  /** Pays with coins. Gives false if there aren't enough. */
  private async takeCoins(): Promise<boolean> {
    const { id, order_number, order_price } = this.order;
    const { integral } = await MainApi.getUserCenterInfo();
    if (integral < order_price) return false;
    await orFound(PayApi.getAppVirtualPayUrl(order_number), async () => {
      const { pay_status } = await PayApi.getOrderInfo(id);
      return pay_status > PayStatusEnum.UNPAID || undefined;
    });
    return true;
  }

  /** After a payment with coins: opens the group if it still waits for members, or else what was bought. */
  private async goOn(here: Here): Promise<void> {
    const { params, order } = this;
    const [item] = order.items;
    const spellId = readId(params.spell_id) || order.spell_id;
    const open = spellId ? await GroupApi.spellGroupJoin(spellId).catch(() => []) : [];
    // A group that this payment has filled is no longer in the list, though other groups may be.
    const group = order.group_id
      ? open.find(({ group_id }) => group_id === order.group_id)
      : open[0];
    const isLed = here(() => {
      if (group?.left_num) {
        if (!isWeb()) globalRouter.pop();
        globalRouter.redirect("groupDetail", { group_id: group.group_id });
        sendEvent(PAY_END_EVENT, { id: params.order_id });
      } else {
        const type = params.type === undefined ? undefined : Number(params.type) || item?.shop_type;
        toOrder(type, { ...params, shop_id: params.shop_id || item?.shop_id });
      }
      return true;
    });
    if (!isLed) tellBought(item?.shop_type, order.id);
  }
}

/** There are too few coins: offers to buy more, or goes back. */
function offerCoins(): void {
  showNoPromiseConfirm({
    title: itn("confirm"),
    message: `${globalStore.configStore.getIosPriceText()}不足,立即充值`,
    onConfirm: () => routeTo("mygold"),
    onCancel: () => globalRouter.goBack(),
  });
}
