/*
 * Builds a fixed set of orders and refunds for learner 1, dated relative to the given clock. Each
 * tuple passes through `itemOf` to become an order item, `order` totals the items and lays the
 * differences over its defaults, and `itemState` derives the item states from the merged result.
 * `sampleOrders` then sets a few item states by hand, which has to come after `order` because that
 * sets them all, and computes refunds from the same objects. Both come back as records keyed by
 * id, made anew on each call.
 */
import type { Clock } from "../clock.ts";
import type { ShippingAddress } from "./addresses.ts";
import { media } from "./media.ts";
import type { Order, OrderItem, Refund } from "./orders.ts";

/** Earlier orders of the first learner, one for each state that an order can be in. */

const HOME: ShippingAddress = {
  id: 1,
  user_name: "林小满",
  mobile: "13800000001",
  zip_code: "310051",
  province_id: 1,
  province_name: "浙江省",
  city_id: 2,
  city_name: "杭州市",
  district_id: 6,
  district_name: "滨江区",
  address: "江南大道 1088 号 6 幢 402 室",
  is_default: 1,
};

/**
 * A value of `shop_type`, like PACK. `itemOf` also compares by size: a type below 12 gets 24
 * periods, so a new kind with a low number would get them too.
 */
const GOODS = 12;
const PACK = 17;
/**
 * A `pay_type`, unlike the two values above, so it has no place in a Line.
 */
const COINS = 3;

/**
 * The price is for one piece, the discount for the whole line. Left out, the count is 1 and the
 * discount 0.
 */
type Line = [
  shop_type: number,
  shop_id: number,
  shop_name: string,
  price: number,
  count?: number,
  discount?: number,
];

/**
 * A type without an entry falls back to the course prefix: type 1 with id 111 gives
 * course-111.jpg, and type 24 with id 903 gives course-903.jpg. Type 12 with id 602 gives
 * goods-602.jpg, the name that `shopData` uses for the same goods.
 */
const coverOf = (type: number, id: number) =>
  media(
    `${{ [GOODS]: "goods", [PACK]: "pack", 19: "class", 22: "ebook" }[type] ?? "course"}-${id}.jpg`,
  );

/**
 * The discount comes off once, after multiplying: two pieces at 2990 cost 5980, and the first line
 * of order 7 costs 19900 - 2000 = 17900. The `shop_status` set here is provisional, as `order`
 * replaces it.
 */
function itemOf(
  [shop_type, shop_id, shop_name, price, count = 1, discount = 0]: Line,
  id: number,
): OrderItem {
  return {
    id,
    shop_id,
    shop_type,
    shop_name,
    cover_img: coverOf(shop_type, shop_id),
    product_number: count,
    product_price: price,
    coupon_price: 0,
    discount_price: discount,
    paid_price: price * count - discount,
    periods_num: shop_type < GOODS ? 24 : 0,
    shop_status: 2,
    valid_type: shop_type === GOODS ? 0 : 1,
    valid_end_time: 0,
    valid_time: 0,
    refunding_num: 0,
    refunded_num: 0,
  };
}

/** A paid and finished order; `state` says what is different. */
function order(id: number, created_at: number, lines: Line[], state: Partial<Order> = {}): Order {
  // The order id is part of each item id, so order 7 gets 7001 and 7002. Refunds point to items by
  // these ids.
  const items = lines.map((line, index) => itemOf(line, id * 1000 + index + 1));
  // Discounts are already off here, so the original price adds them back: order 7 costs 17900 +
  // 36900 = 54800, with an original price of 54800 + 5000 = 59800.
  const price = items.reduce((sum, { paid_price }) => sum + paid_price, 0);
  const discount = items.reduce((sum, { discount_price }) => sum + discount_price, 0);
  // One item of type GOODS is enough to give the whole order an address.
  const ships = items.some(({ shop_type }) => shop_type === GOODS);
  // `state` is spread last and wins over computed fields too, but nothing is totalled again, so a
  // state that changes one price must bring the others that depend on it. Shipping is a flat 600
  // once item 602 is among the items, whatever its count, and is not part of `order_price`. The
  // address is copied so that orders do not share one object.
  const made: Order = {
    id,
    learner_id: 1,
    order_number: `HY${created_at}${String(id).padStart(4, "0")}`,
    order_type: 1,
    title: items[0]?.shop_name ?? "",
    created_at,
    original_price: price + discount,
    coupon_discount: 0,
    other_discount: discount,
    order_price: price,
    ship_price: items.some(({ shop_id }) => shop_id === NOTES[1]) ? 600 : 0,
    bet_price: 0,
    bet_status: 0,
    join_offline_test: 2,
    place_id: 0,
    room_id: 0,
    seat_id: 0,
    order_status: 2,
    pay_status: 2,
    pay_type: 1,
    pay_time: created_at + 95,
    ship_status: ships ? 4 : 2,
    address: ships ? { ...HOME } : null,
    spell_id: 0,
    group_id: 0,
    discount_id: 0,
    time_discount_id: 0,
    package_id: 0,
    coupon_claims: [],
    vip_type: 0,
    vip_number: 1,
    is_comment: 2,
    sign_status: -1,
    source_from: 0,
    remark: "",
    items,
    ...state,
  };
  // Has to read the merged order: `state` may have changed the payment or shipping that decides
  // the item state.
  for (const item of made.items) item.shop_status = itemState(made);
  return made;
}

/**
 * Payment is looked at first, and shipping counts only once `pay_status` is 2. Order 11, unpaid
 * with order status 3, gives 12, while order 1, unpaid but still open, gives 1. Order 8 passes its
 * pay status 3 straight on.
 */
function itemState({ pay_status, order_status, ship_status }: Order): number {
  if (pay_status === 1) return order_status === 3 ? 12 : 1;
  if (pay_status > 2) return pay_status;
  // Order 2 with ship status 1 gives 9 and order 3 with ship status 3 gives 10; other ship
  // statuses, such as 2 and 4, give 2.
  return { 1: 9, 3: 10 }[ship_status] ?? 2;
}

const BOOK: Line = [GOODS, 601, "初级会计实务 精讲教材（赠思维导图）", 5900];
const NOTES: Line = [GOODS, 602, "禾屿错题本 活页款", 2990, 2];
const LAMP: Line = [GOODS, 603, "护眼学习台灯", 19900];
const CALCULATOR: Line = [GOODS, 604, "考场专用计算器", 3900];

/** What these orders brought is kept with the purchases and the groups. */
export const SIGNING_ORDER = 13;
export const SIGNED_ORDER = 14;
export const WAITING_GROUP_ORDER = 15;
export const FULL_GROUP_ORDER = 16;
export const DONE_GROUP_ORDER = 19;
/** Goods that points bought. */
export const EXCHANGED_ORDERS = { sent: 21, waiting: 22, received: 23 };

function exchangedOrders({ at }: Clock): Order[] {
  // Expects a line of one piece without a discount, since the bare price `line[3]` is taken as the
  // whole discount. The original price stays as `order` computed it: 2990 for item 602, with 2990
  // off and 0 to pay.
  const exchanged = (id: number, created_at: number, line: Line, state: Partial<Order>) => {
    const made = order(id, created_at, [line], {
      ...{ order_type: 6, pay_type: 10, other_discount: line[3], order_price: 0, ship_price: 0 },
      ...state,
    });
    // `order` has built the items at full price, so they are brought in line with the overridden
    // totals here.
    for (const item of made.items) Object.assign(item, { discount_price: line[3], paid_price: 0 });
    return made;
  };
  return [
    exchanged(EXCHANGED_ORDERS.sent, at(-3, "21:05"), [GOODS, 602, "禾屿错题本 活页款", 2990], {
      ...{ order_status: 1, ship_status: 3 },
      ...{ shipped_at: at(-2, "16:20"), logistics_no: "SF1024668800268" },
    }),
    exchanged(EXCHANGED_ORDERS.waiting, at(-1, "19:20"), [GOODS, 607, "考研英语真题手译本", 3600], {
      ...{ order_status: 1, ship_status: 1 },
    }),
    exchanged(EXCHANGED_ORDERS.received, at(-26, "12:40"), CALCULATOR, {}),
  ];
}

export function sampleOrders(clock: Clock) {
  const { now, at } = clock;
  const sent = at(-2, "16:20");
  // Refunds and the corrections below pick orders by position, one less than the id: `orders[16]`
  // is order 17. An order inserted in between would shift them to the wrong ones.
  const orders = [
    // Tests buy other things: the school takes no second order for what is still unpaid.
    order(1, now - 600, [[22, 704, "给家人的健康小册子", 990]], {
      order_status: 1,
      pay_status: 1,
      pay_type: 0,
      pay_time: 0,
    }),
    order(2, at(-1, "20:05"), [LAMP], { order_status: 1, ship_status: 1 }),
    order(3, at(-3, "09:12"), [NOTES], {
      order_status: 1,
      ship_status: 3,
      shipped_at: sent,
      logistics_no: "SF1024668800123",
      follows: "随单赠品：错题标签贴一套",
    }),
    order(4, at(-12, "18:40"), [CALCULATOR]),
    order(5, at(-20, "08:30"), [BOOK], { is_comment: 1 }),
    order(6, at(-2, "21:15"), [[1, 111, "Excel 数据处理实战", 9900]], { pay_type: COINS }),
    order(
      7,
      at(-4, "12:00"),
      [
        [1, 110, "Python 零基础入门", 19900, 1, 2000],
        [1, 130, "教学技能综合课", 39900, 1, 3000],
      ],
      { order_type: 7 },
    ),
    order(8, at(-5, "10:45"), [[1, 131, "PPT 汇报设计：一页只说一件事", 9900]], { pay_status: 3 }),
    order(9, at(-9, "19:00"), [[1, 118, "人人都能写好的硬笔书法", 4900]], {
      pay_type: COINS,
      pay_status: 5,
      order_status: 3,
    }),
    order(10, at(-6, "14:32"), [[1, 104, "小学教师资格证·笔试全程班", 68000]]),
    order(11, at(-15, "22:10"), [[19, 203, "省考上岸特训营", 79900]], {
      pay_status: 1,
      pay_type: 0,
      pay_time: 0,
      order_status: 3,
    }),
    order(12, at(-3, "11:11"), [[PACK, 402, "Python 小组课·十课时", 8900, 10]]),
    order(SIGNING_ORDER, at(-1, "20:30"), [[1, 129, "教师资格·签约保过班", 298000]], {
      sign_status: 0,
    }),
    order(SIGNED_ORDER, at(-3, "20:30"), [[1, 133, "考研复试·一对一签约辅导", 398000]], {
      sign_status: 2,
    }),
    order(WAITING_GROUP_ORDER, now - 7200, [[GOODS, 602, "禾屿错题本 活页款", 2390]], {
      ...{ order_type: 5, order_status: 1, spell_id: 16005, group_id: 8, ship_status: 1 },
    }),
    order(FULL_GROUP_ORDER, at(-1, "12:40"), [[GOODS, 601, BOOK[2], 4500]], {
      ...{ order_type: 5, order_status: 1, spell_id: 16004, group_id: 9, ship_status: 1 },
    }),
    order(
      17,
      at(-6, "21:30"),
      [
        [1, 110, "Python 零基础入门", 17200],
        [1, 111, "Excel 数据处理实战", 8600],
        [1, 117, "普通话冲刺二甲·跟读训练", 6900],
      ],
      { order_type: 8 },
    ),
    order(18, at(-32, "09:00"), [[24, 903, "会计基础结业测试", 0]], {
      ...{ pay_type: 2, join_offline_test: 1, bet_price: 3000, bet_status: 2 },
      ...{ place_id: 1, room_id: 11, seat_id: 110305 },
    }),
    order(DONE_GROUP_ORDER, now - 260 * 3600, [[GOODS, 604, "考场专用计算器", 2990]], {
      ...{ order_type: 5, spell_id: 16006, group_id: 10 },
    }),
    order(20, now - 300, [[1, 105, "教资面试·试讲与结构化小班", 99000]], {
      ...{ order_type: 5, order_status: 1, spell_id: 16007 },
      ...{ pay_status: 1, pay_type: 0, pay_time: 0 },
    }),
    ...exchangedOrders(clock),
  ];

  // One course of the package has been given back.
  const givenBack = orders[16]?.items.slice(2) ?? [];
  for (const item of givenBack) Object.assign(item, { shop_status: 5, refunded_num: 1 });
  // A refusal stands on the item alone.
  for (const item of orders[9]?.items ?? []) item.shop_status = 7;

  // Without `items` the refund covers the whole order. The amount is the sum of what was paid for
  // the items: order 17 gives back only its third course, so 6900. The times count from the
  // payment, two hours to the request and 25 hours to the last update.
  const refund = (
    id: number,
    of: Order | undefined,
    status: number,
    remark = "",
    items = of?.items ?? [],
  ): Refund => ({
    id,
    order_id: of?.id ?? 0,
    refund_num: `TK${of?.created_at}${id}`,
    status,
    items: items.map(({ id, shop_name }) => ({
      order_item_id: id,
      shop_name,
      refund_num: 1,
    })),
    created_at: (of?.pay_time ?? 0) + 7200,
    updated_at: (of?.pay_time ?? 0) + 90000,
    refund_price: items.reduce((sum, { paid_price }) => sum + paid_price, 0),
    reason: "买重了，想换一门课",
    remark,
  });
  const refunds = [
    refund(1, orders[7], 1),
    refund(2, orders[8], 2, "已原路退回，请留意到账通知"),
    refund(3, orders[9], 5, "课程已学习过半，按协议无法退款"),
    refund(4, orders[16], 2, "已原路退回，请留意到账通知", givenBack),
  ];
  // Two records with the same id would leave only the later one.
  const byId = <T extends { id: number }>(records: T[]) =>
    Object.fromEntries(records.map((record) => [record.id, record]));
  return { orders: byId(orders), refunds: byId(refunds) };
}
