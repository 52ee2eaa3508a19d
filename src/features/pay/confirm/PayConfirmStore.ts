import { onlyNewest } from "../../../core/answersInOrder";
import { type Id, listFrom } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { askTwiceForLearner } from "../../../core/http/askTwice";
import { followLearner } from "../../../core/http/httpHooks";
import { isUntold } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import type { Received } from "../../../core/router/routes";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { CouponBean } from "../../../school/coupon/CouponBean";
import { CourseApi } from "../../../school/course/CourseApi";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import {
  OrderTypeReqEnum,
  PayConfirmBean,
  type ShopInfo,
} from "../../../school/pay/PayConfirmBean";
import { type AppliedCouponBean, PricedOrderBean } from "../../../school/pay/payBeans";
import { readOrder } from "../../../school/pay/readOrder";
import { AddressStore } from "./AddressStore";
import { ExamRoomStore } from "./examRoom/ExamRoomStore";

const ignore = () => {};

/** How long (ms) a higher price stands before it can be ordered. */
const READING_TIME = 1000;

const NO_SALE = { is_limit_time: 0, time_discount_id: 0, order_type: OrderTypeReqEnum.Normal };

/**
 * An order under confirmation: `order` is what the learner has chosen, `info` has the school's price for it. If the
 * school refuses a choice or doesn't answer, `order` goes back to the last choice with a price.
 */
export class PayConfirmStore {
  order: PayConfirmBean;
  info = new PricedOrderBean();
  /** The coupons for the whole order; `mixedCoupons` has those for each item, by its id. */
  coupons: CouponBean[] = [];
  mixedCoupons = new Map<string, CouponBean[]>();
  clockinTitle = "";
  /** The price of one piece of goods. */
  goodsPrice = 0;
  readonly delivery = new AddressStore();
  readonly examRoom = new ExamRoomStore(this.info);
  /** The price of the latest choice is still loading. */
  isPricing = true;
  /** The order is being placed, or its price has just risen: nothing can be pressed. */
  isPlacing = false;

  /** The choice to which the shown amounts belong. */
  private priced: PayConfirmBean;
  /** The first price is loading. Older amounts may be another learner's, so no choice may go back to them. */
  private isLoading = true;
  /** Whether the learner is still the one whose price has loaded. */
  private isPricedFor = () => false;
  private readonly askPrice = onlyNewest();

  constructor(params: Received<"payConfirm">) {
    this.order = readOrder(params);
    this.priced = this.order;
    makeStore(this);
  }

  /** The order can't be placed now: its price or its address is loading, or it is being placed already. */
  get isWaiting(): boolean {
    return this.isPricing || this.isPlacing || this.delivery.isAsked;
  }

  get isAddressNeeded(): boolean {
    return this.order.type === ShopTypeEnum.GOODS || this.info.is_materials !== 0;
  }

  /** The price of all items. As the amount due, it includes the deposit for the exam room. */
  get total(): number {
    return this.info.price + this.examRoom.deposit;
  }

  get amountDue(): number {
    return this.info.order_price + this.examRoom.deposit;
  }

  /** The coupon of an order that can have only one. */
  get checkedCoupon(): AppliedCouponBean | undefined {
    const coupon = this.info.items[0]?.checked_coupon;
    return coupon?.coupon_id ? coupon : undefined;
  }

  /** The most pieces of goods; nothing else can be bought twice. */
  get maxNum(): number {
    const [item] = this.info.items;
    if (this.order.type !== ShopTypeEnum.GOODS || !item) return 0;
    return this.order.spell_id ? item.spell_limit : item.stock - item.sales_num;
  }

  /**
   * Also prices the order anew when the learner has a new coupon, or the school has refused the order. Once the page
   * stands, a refusal no longer takes it away.
   */
  async load(): Promise<void> {
    const isSameLearner = followLearner();
    const former = this.isPricedFor() ? this.amountDue : undefined;
    // Another learner may have signed in, who pays another price.
    this.isLoading = former === undefined;
    this.isPricing = true;
    await this.findSale();
    const price = () => this.priceAnyhow();
    if (!(await (former === undefined ? price() : this.choose(price)))) return;
    this.setPricedFor(isSameLearner);
    void this.loadCoupons();
    void this.loadAddress();
    if (this.order.order_type === OrderTypeReqEnum.ClockIn)
      PayApi.getClockinTitle(this.order.id).then(this.setClockinTitle, ignore);
    if (former === undefined || this.amountDue <= former) return;
    // The second half of a double press mustn't order at a price that nobody has read.
    this.setPlacing(true);
    await new Promise((resolve) => setTimeout(resolve, READING_TIME));
    this.setPlacing(false);
  }

  private setPricedFor(isSameLearner: () => boolean): void {
    this.isPricedFor = isSameLearner;
  }

  /** Finds the id of a flash sale, which is missing if the learner came here before it had loaded. */
  private async findSale(): Promise<void> {
    const { id, type, is_limit_time, time_discount_id } = this.order;
    if (!is_limit_time || time_discount_id) return;
    const kind = type === ShopTypeEnum.CLASSES ? "2" : "1";
    this.setSale((await CourseApi.getShopDisCount(kind, id)).id);
  }

  private setSale(time_discount_id: Id): void {
    this.order = this.changed(time_discount_id ? { time_discount_id } : NO_SALE);
  }

  async loadAddress(): Promise<void> {
    if (this.isAddressNeeded) await this.delivery.load();
  }

  setPlacing(isPlacing: boolean): void {
    this.isPlacing = isPlacing;
  }

  setClockinTitle(title: string): void {
    this.clockinTitle = title;
  }

  async setNum(num: number): Promise<void> {
    const order = this.changed({ num });
    order.shop_infos = JSON.stringify(order.getShopInfos());
    if (await this.choose(() => this.price(order))) await this.loadCoupons();
  }

  /** Spends a coupon on the order, or on one of its items. */
  async spendCoupon(coupon_id: Id, itemId?: Id): Promise<void> {
    const { isMultiItem, is_limit_time } = this.order;
    const chosen = readShopInfos(this.order).map((entry) =>
      !isMultiItem || entry.shop_id === itemId ? { ...entry, coupon_id } : entry,
    );
    const order = this.changed({ shop_infos: JSON.stringify(chosen) });
    // A time-limited discount counts only where the whole order is priced.
    const ask = isMultiItem || is_limit_time ? PayApi.getShopInfo : priceWith(coupon_id);
    await this.choose(() => this.price(order, ask));
  }

  private changed(change: Partial<PayConfirmBean>): PayConfirmBean {
    return Object.assign(new PayConfirmBean(), this.order, change);
  }

  private choose = errand(async (_, price: () => Promise<boolean>) => !this.isLoading && price());

  /**
   * Where the school refuses the order, it is priced without coupons, and then without the flash sale. Only code 203
   * speaks of the order: with another one the school may just be busy.
   */
  private async priceAnyhow(order = this.order): Promise<boolean> {
    try {
      return await this.price(order);
    } catch (failure) {
      const next = withoutOffer(order);
      if (!next || !isUntold(failure)) throw failure;
      showToast(failure.msg);
      return this.priceAnyhow(next);
    }
  }

  /** Asks for the price of an order. Gives false if the learner has chosen something else meanwhile. */
  private async price(order: PayConfirmBean, ask = PayApi.getShopInfo): Promise<boolean> {
    const isNewest = this.askPrice();
    this.begin(order);
    try {
      const info = await ask(order);
      if (isNewest()) this.apply(order, info);
    } catch (failure) {
      if (isNewest()) {
        this.takeBack();
        throw failure;
      }
    }
    return isNewest();
  }

  private begin(order: PayConfirmBean): void {
    this.order = order;
    this.isPricing = true;
  }

  private takeBack(): void {
    this.order = this.priced;
    this.isPricing = false;
    this.isLoading = false;
  }

  private apply(order: PayConfirmBean, info: PricedOrderBean): void {
    const shop_infos = JSON.stringify(withCoupons(order, info));
    this.priced = Object.assign(new PayConfirmBean(), order, { shop_infos });
    this.info = info;
    this.goodsPrice = info.price / order.num;
    this.examRoom.setInfo(info);
    this.takeBack();
  }

  /** Loads the coupons to choose from; none if that fails. */
  private async loadCoupons(): Promise<void> {
    const { info, order } = this;
    if (!order.isMultiItem) {
      const coupons = this.checkedCoupon ? await PayApi.getCouponList(order).catch(() => []) : [];
      this.setCoupons(info, coupons, new Map());
    } else if (info.use_coupon === YesOrNoEnum.YES) {
      const items = info.items.map(({ id, shop_type, price, discount_price }) => ({
        shop_id: id,
        type: shop_type,
        price: (price - discount_price) / 100,
        checked_coupon_id: 0 as const,
      }));
      const lists = askTwiceForLearner(() => PayApi.getMixedCoupon(items));
      this.setCoupons(info, [], await lists.catch(() => new Map()));
    }
  }

  private setCoupons(
    info: PricedOrderBean,
    coupons: CouponBean[],
    mixedCoupons: Map<string, CouponBean[]>,
  ): void {
    if (info !== this.info) return;
    Object.assign(this, { coupons, mixedCoupons });
  }

  dispose(): void {
    this.askPrice();
    this.delivery.dispose();
  }
}

/** The lines come anew with the amount, or they might not add up. */
const priceWith = (coupon_id: Id) => async (order: PayConfirmBean) => {
  const { id, num, type, spell_id } = order;
  const [info, { order_price, checked_coupon }] = await Promise.all([
    PayApi.getShopInfo(order),
    PayApi.selectCoupon({
      shop_id: id,
      coupon_id,
      product_number: num,
      shop_type: type,
      is_spell: spell_id ? 1 : 0,
    }),
  ]);
  const items = info.items.map((item) => ({ ...item, checked_coupon }));
  return Object.assign(info, { order_price, items });
};

/** What is left of an order that the school refuses; nothing if it had neither coupons nor a flash sale. */
function withoutOffer(order: PayConfirmBean): PayConfirmBean | undefined {
  const entries = readShopInfos(order);
  const shop_infos = JSON.stringify(entries.map((entry) => ({ ...entry, coupon_id: "" })));
  if (entries.some(({ coupon_id }) => coupon_id))
    return Object.assign(new PayConfirmBean(), order, { shop_infos });
  return order.is_limit_time ? Object.assign(new PayConfirmBean(), order, NO_SALE) : undefined;
}

const readShopInfos = ({ shop_infos }: PayConfirmBean) => listFrom(shop_infos) as ShopInfo[];

/** The items to be ordered, with the coupons that the school has included in the price. */
function withCoupons(order: PayConfirmBean, { items }: PricedOrderBean): ShopInfo[] {
  if (order.isMultiItem) {
    return items.map(({ id, shop_type, checked_coupon }) => ({
      shop_id: id,
      coupon_id: checked_coupon.coupon_id || "",
      shop_type,
    }));
  }
  const coupon_id = items[0]?.checked_coupon.coupon_id || "";
  return readShopInfos(order).map((entry, index) => (index ? entry : { ...entry, coupon_id }));
}
