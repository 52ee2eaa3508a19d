import { makeAutoObservable, observableRef } from "mobx";
import { showNoPromiseConfirm, showToast } from "../../../core/dialogs/dialogs";
import { errand, type Here } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { NativeAction } from "../../../core/host/NativeAction";
import { withLoadingDialog } from "../../../core/host/withLoadingDialog";
import { isEnvelope } from "../../../core/http/HttpClient";
import { followLearner } from "../../../core/http/httpHooks";
import { orFound } from "../../../core/http/lost/lostAnswers";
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
import { payWithHost } from "./hostPayment";
import { mayPay } from "./mayPay";

export const PayMethodEnum = { NoType: 0, Wechat: 1, Ali: 2, Virtual: 3 } as const;
export type PayMethodEnum = (typeof PayMethodEnum)[keyof typeof PayMethodEnum];

const PRESS_WINDOW = 1500;
/** The school may hear of a payment later than the learner is back, and is asked as often. */
const ASKS = 4;
const ASK_EVERY = 1000;

/** The payment of one order. */
export class PayStore {
  order = new PayOrderBean();
  config = new PayConfigBean();
  clockinTitle = "";
  method: PayMethodEnum = PayMethodEnum.NoType;
  /** Asks the school for the payment that another app has taken over last. */
  private askOutside = async (): Promise<void> => {};
  /** Lets the learner pay again although that app hasn't answered. */
  private stopWaiting = (): void => {};

  constructor(private readonly params: Received<"pay">) {
    makeAutoObservable<this, "params" | "askOutside" | "stopWaiting">(
      this,
      {
        ...{ order: observableRef, config: observableRef, pay: false },
        ...{ params: false, askOutside: false, stopWaiting: false },
      },
      { autoBind: true },
    );
    if (this.isInCoins) this.method = PayMethodEnum.Virtual;
  }

  /** Money, also while the iOS build is in review and shows coins for anything but goods. */
  get isEntityPay(): boolean {
    return NativeAction.isAppCompareStatus() || Number(this.params.isEntityPay) === 1;
  }

  get isInCoins(): boolean {
    return isIOS() && !this.isEntityPay;
  }

  get isClockIn(): boolean {
    return this.order.order_type === OrderTypeRespEnum.CLOCKIN;
  }

  /** What the order costs more than the learner has agreed to. */
  get rise(): number {
    const { expected } = this.params;
    return expected === undefined ? 0 : Math.max(0, this.order.amountDue - Number(expected));
  }

  /** What has become of an order that can't be paid any more. */
  get end(): string {
    const { order_status, pay_status } = this.order;
    if (order_status === OrderStatusEnum.TRADE_CLOSE) return "订单已关闭";
    return pay_status > PayStatusEnum.UNPAID ? "订单已支付" : "";
  }

  get hasWechat(): boolean {
    return this.config.wxPay.is_available === 1;
  }

  /** WeChat's browser doesn't let anybody through to Alipay. */
  get hasAli(): boolean {
    return this.config.aliPay.is_available === 1 && !NativeAction.isWeiXin();
  }

  /** Why nobody can pay here. */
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
    // The second press of a double one that has placed the order must not take coins as well.
    if (this.isInCoins) isFastDoubleClick(PRESS_WINDOW);
    if (!this.isClockIn) return;
    // It can be paid without its title.
    const title = PayApi.getClockinTitle(order.items[0]?.shop_id ?? 0);
    this.setLoaded({ clockinTitle: await title.catch(() => "") });
  }

  private setLoaded(loaded: Partial<Pick<PayStore, "order" | "config" | "clockinTitle">>): void {
    Object.assign(this, loaded);
    // The pages from which the learner came still offer to pay.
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
    if (isFastDoubleClick(PRESS_WINDOW) || !(await mayPay(order.id, here))) return;
    try {
      if (Number(order.spell_id)) await PayApi.checkSpell(order.spell_id, order.group_id);
      if (method === PayMethodEnum.Virtual) return await this.payWithCoins(here);
      const pay_type = method === PayMethodEnum.Ali ? "ali" : "wx";
      const payment = await PayApi[pay_type === "ali" ? "getAppAliPayForm" : "getAppWechatPayUrl"](
        order.order_number,
      );
      // Another app takes over, and may never say how it ended: then the learner's return ends the press.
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
    const order_id = this.params.order_id ?? this.order.id;
    const isOnPage = globalRouter.followPage();
    const isSameLearner = followLearner();
    let isShown = false;
    const showResult = () => {
      if (isShown || !isSameLearner()) return;
      isShown = true;
      // Whoever has left this page before they paid goes back to the one where they are now.
      globalRouter[isOnPage() ? "replace" : "redirect"]("payMiddle", {
        pay_type,
        payment_number,
        order_id,
      });
    };
    this.askOutside = async () => {
      if (isShown) return;
      const reply = await PayApi.getPaySyncNotify(payment_number, pay_type);
      if (!isEnvelope(reply)) showResult();
    };
    try {
      await payWithHost(pay_type, payment, showResult);
    } catch (reason) {
      // Alipay has told the learner itself.
      if (pay_type === "wx") showToast(String(reason));
      await this.checkOrder();
    }
  }

  /** WeChat says nothing to who has paid and comes back by the phone's own ways. */
  async onReturn(): Promise<void> {
    const { askOutside, stopWaiting } = this;
    for (let ask = 0; ask < ASKS; ask++) {
      askOutside().catch(() => {});
      await new Promise((resolve) => setTimeout(resolve, ASK_EVERY));
    }
    stopWaiting();
  }

  /** A payment that is said to have failed may have gone through all the same. */
  private async checkOrder(): Promise<void> {
    const order = await PayApi.getOrderInfo(this.order.id).catch(() => this.order);
    this.setLoaded({ order });
  }

  private async payWithCoins(here: Here): Promise<void> {
    if (await withLoadingDialog(this.takeCoins())) await this.goOn(here);
    else here(offerCoins);
  }

  /** Gives whether there were enough. */
  private async takeCoins(): Promise<boolean> {
    const { id, order_number, order_price } = this.order;
    const { integral } = await MainApi.getUserCenterInfo();
    if (Number(integral) < order_price) return false;
    await orFound(PayApi.getAppVirtualPayUrl(order_number), async () => {
      const { pay_status } = await PayApi.getOrderInfo(id);
      return pay_status > PayStatusEnum.UNPAID || undefined;
    });
    return true;
  }

  /** The coins are taken: to the group that still waits for members, or to what was bought. */
  private async goOn(here: Here): Promise<void> {
    const { params, order } = this;
    const [item] = order.items;
    const spellId = Number(params.spell_id) || Number(order.spell_id);
    const open = spellId ? await GroupApi.spellGroupJoin(spellId).catch(() => []) : [];
    // One that this payment has filled is no longer among them, but others may be.
    const joined = Number(order.group_id);
    const group = joined ? open.find(({ group_id }) => group_id === joined) : open[0];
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

/** Until the learner comes back with more coins, nothing can be paid. */
function offerCoins(): void {
  showNoPromiseConfirm({
    title: itn("confirm"),
    message: `${globalStore.configStore.getIosPriceText()}不足,立即充值`,
    onConfirm: () => routeTo("mygold"),
    onCancel: () => globalRouter.goBack(),
  });
}
