import {
  type Id,
  isRecord,
  listFrom,
  listOf,
  type PlainRecord,
  plainToClass,
  readId,
  recordOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { orFound } from "../../core/http/lost/lostAnswers";
import { NoAnswer } from "../../core/http/NoAnswer";
import { path } from "../../core/http/path";
import { orRefusal, refusalOf } from "../../core/http/Refusal";
import { CouponBean } from "../coupon/CouponBean";
import { justMade } from "../justWritten";
import { OrderApi } from "../order/OrderApi";
import { OrderStatusEnum, PayStatusEnum } from "../order/orderVocabulary";
import { OrderTypeReqEnum, type PayConfirmBean } from "./PayConfirmBean";
import {
  ClassesQrcodeBean,
  PayConfigBean,
  PaymentBean,
  PayOrderBean,
  PlacedOrderBean,
  PricedOrderBean,
  RepricedOrderBean,
} from "./payBeans";

/** Only opens the payment: without an answer nobody has paid. */
async function openPayment(type: "wx" | "ali", order_number: string): Promise<PaymentBean> {
  return plainToClass(PaymentBean, await Http.postToRead("api/app/pay", { type, order_number }));
}

/** Looks for an order whose answer was lost, and gives what the school would have answered. */
async function findPlaced(
  { shop_infos }: PlainRecord,
  findNew: ReturnType<typeof justMade>,
): Promise<PlacedOrderBean | undefined> {
  const { list } = await OrderApi.getList({ page: 1, order_status: OrderStatusEnum.ALL });
  const wanted = listFrom(shop_infos).map((item) => String(toRecord(item).shop_id));
  // An earlier order may be as new, so the items are compared, too. Not every order names them.
  const order = findNew(
    list.filter(
      ({ shop_ids }) => !shop_ids || shop_ids.split(",").some((id) => wanted.includes(id)),
    ),
  );
  if (!order) return undefined;
  const { id, order_price, group_id, pay_status } = order;
  return readPlaced({ id, order_price, group_id, pay_status });
}

/** An order that is paid as soon as it is placed cost nothing, also where the school repeats its price. */
function readPlaced(reply: unknown): PlacedOrderBean {
  const order = plainToClass(PlacedOrderBean, reply);
  if (Number(toRecord(reply).pay_status) > PayStatusEnum.UNPAID) order.is_zero_buy = 1;
  return order;
}

export const PayApi = {
  async getShopInfo(order: PayConfirmBean): Promise<PricedOrderBean> {
    const reply = await Http.postToRead("api/app/order/shopInfo", {
      shop_infos: order.shop_infos,
      order_type: order.order_type,
      discount_id: order.discountId,
      spell_id: order.spell_id,
      group_id: order.group_id,
      time_discount_id: order.time_discount_id,
      package_id: order.order_type === OrderTypeReqEnum.CoursePackage ? order.id : 0,
    });
    const { info } = toRecord(reply);
    // An answer without a price would read as ¥0.
    if (!isRecord(info)) throw new NoAnswer("The answer holds no record");
    const priced = plainToClass(PricedOrderBean, info);
    const lines = listFrom(order.shop_infos).map(toRecord);
    for (const item of priced.items) {
      // An item has its id under either name, or both, and needn't repeat its kind.
      item.id ||= item.shop_id;
      const line = lines.find(({ shop_id }) => readId(shop_id) === item.id);
      item.shop_type ||= Number(line?.shop_type) || 0;
    }
    return priced;
  },

  /** The coupons for each of several items, by item id. `price` is in yuan, unlike every other amount. */
  async getMixedCoupon(
    items: { shop_id: Id; type: number; price: number; checked_coupon_id: 0 }[],
  ): Promise<Map<string, CouponBean[]>> {
    const reply = await Http.postToRead("api/app/userCouponMixedGoods", {
      shop_infos: JSON.stringify(items),
    });
    const lists = Object.entries(toRecord(reply));
    return new Map(lists.map(([id, list]) => [id, listOf(CouponBean, list)]));
  },

  getCouponList: async ({ id, type, num }: PayConfirmBean) =>
    listOf(
      CouponBean,
      await Http.postToRead("api/app/userCouponWithGoods", {
        shop_id: id,
        type,
        product_number: num,
      }),
    ),

  selectCoupon: async (choice: {
    shop_id: Id;
    coupon_id: Id;
    product_number: number;
    shop_type: number;
    is_spell: 0 | 1;
  }) =>
    plainToClass(RepricedOrderBean, await Http.postToRead("api/app/order/selectCoupon", choice)),

  /**
   * Resolves to a refusal that `readExistingOrder` reads. The order has no id where the school neither names nor lists
   * it.
   */
  submitOrder(order: PlainRecord) {
    const findNew = justMade();
    const find = () => findPlaced(order, findNew);
    const placed = Http.post("api/app/order/downOrder", order).then(async (reply) => {
      const made = readPlaced(reply);
      if (made.id || made.is_zero_buy) return made;
      return (await find().catch(() => undefined)) ?? made;
    });
    return orRefusal(orFound(placed, find));
  },

  /** Whether the learner may open or join a group; refused like an order. */
  checkSpell: (spell_id: Id, group_id: Id = 0) =>
    refusalOf(Http.get(path`api/app/checkSpell/${spell_id}/${group_id}`)),

  async getOrderInfo(order_id: Id): Promise<PayOrderBean> {
    const reply = await Http.postToRead("api/app/myOrder/detail", { order_id });
    return recordOf(PayOrderBean, reply, { id: order_id });
  },

  getPayConfig: async () =>
    plainToClass(PayConfigBean, await Http.get("api/app/systemSet/available/payConfig")),

  getAppWechatPayUrl: (order_number: string) => openPayment("wx", order_number),
  getAppAliPayForm: (order_number: string) => openPayment("ali", order_number),
  /** Takes the learner's coins at once. */
  getAppVirtualPayUrl: (order_number: string) =>
    Http.postToChange("api/app/pay", { type: "virtual", order_number }),

  /** For a payment inside WeChat's own browser: the address at which WeChat gives a `code`, and the payment for it. */
  getWechatInlinePayUrl: async (order_number: string) =>
    String(toRecord(await Http.get("api/app/pay/wxUrl", { order_number })).url ?? ""),
  async getWechatSdkPayParams(order_number: string, code: string): Promise<PaymentBean> {
    const order = { type: "wx", order_number, code };
    const reply = toRecord(await Http.postToRead("api/app/pay", order, {}, { deviceType: "WXH5" }));
    // What WeChat takes is a part of the answer, or all of it.
    const { payment_number, ...own } = reply;
    return plainToClass(PaymentBean, { payment_number, response: own.response ?? own });
  },

  /** The paid order's record; refused while the payment is not confirmed. */
  getPaySyncNotify: async (payment_number: string, pay_type: string) =>
    toRecord(await Http.postToRead("api/pay/sync/notify", { payment_number, pay_type })),

  getClassesQrcode: async (id: Id) =>
    plainToClass(ClassesQrcodeBean, await Http.get(path`api/app/stateSchool/class/qrcode/${id}`)),

  getClockinTitle: async (id: Id) =>
    String(toRecord(await Http.get(path`api/app/clockIn/take/info/${id}`)).title ?? ""),
};
