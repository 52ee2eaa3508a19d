/*
 * Takes a purchase from its price to its payment. The checkout asks for a bill from reckon,
 * downOrder places the order, and pay either settles it at once with coins or opens a payment in
 * the state "waiting". The cashier routes play the part of WeChat and Alipay: their page reports
 * the outcome, which marks the payment and, if paid, settles the order. The app meanwhile asks
 * sync/notify, which reads that state and changes nothing. Orders and payments are linked by
 * order_id, and toPay guards each way of starting a payment.
 */
import { couponCard } from "../cards.ts";
import { media } from "../data/media.ts";
import type { Order, Payment } from "../data/orders.ts";
import {
  type Call,
  Envelope,
  envelope,
  find,
  forLearners,
  get,
  insert,
  int,
  isRecord,
  jsonList,
  Page,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { type Bill, GROUP, reckon, usableCoupons } from "../sales/bill.ts";
import { exchange, POINTS } from "../sales/exchange.ts";
import { orderCard } from "../sales/orderCard.ts";
import {
  amountDue,
  checkUnpaidGroup,
  isUnpaid,
  ordersOf,
  payOrder,
  placeOrder,
  seatsOf,
} from "../sales/orders.ts";
import { CLASS, EBOOK, EXAM, OTO, PACK, PAPER, readLine, VIP, wareOf } from "../sales/wares.ts";

/** Of a group. */
const WAITING = 2;

/**
 * The numbers under which payOrder is told how an order was paid.
 */
const WX = 1;
const ALI = 2;
const COINS = 3;

/** What the list of coins calls a purchase; anything else is a course. */
const COIN_ACTIONS: Record<number, number> = {
  [OTO]: 4,
  [CLASS]: 8,
  [PACK]: 9,
  [VIP]: 10,
  [PAPER]: 11,
  [EBOOK]: 12,
};

/** Refuses with the code 203, at which the checkout shows the reason in its own way. */
function toldByTheApp<T>(ask: () => T): T | Envelope {
  try {
    return ask();
  } catch (refusal) {
    // Just refusals with the code 201 are rewritten. Other envelopes and real errors go on
    // unchanged, so a failure in the code is not shown as a reason to the buyer.
    if (refusal instanceof Envelope && refusal.code === 201) return envelope(203, refusal.msg);
    throw refusal;
  }
}

/**
 * The coupon_id in the answer is the id of the claim, matching what the lists of usable coupons
 * hand out. The claim's own coupon_id serves to look up the threshold, which falls back to 0.
 */
function applied({ data }: Call, { claim, coupon }: Bill["lines"][number]) {
  if (!claim) return null;
  const full_reduction = data.coupons[claim.coupon_id]?.full_reduction ?? 0;
  return { coupon_id: claim.id, full_reduction, discounted_price: coupon };
}

function examRooms({ data }: Call, examId: number) {
  const exam = data.exams[examId];
  const places = Object.values(data.examPlaces).filter((place) => place.exam_id === examId);
  // The code 2 tells the app to show no choice of seats, both for an unknown exam and for one
  // without places.
  if (!exam || !places.length) return { in_offline_test: 2 };
  // The lists of taken seats are turned into a count and a mark on each seat, and are not sent
  // themselves. A room of 5 by 6 with 4 seats taken has 30 - 4 = 26 left; a taken seat is marked 1
  // and a free one 2.
  return {
    in_offline_test: 1,
    is_auto_select: exam.is_auto_select,
    bet_price: exam.bet_price,
    start_time: exam.start_time,
    end_time: exam.end_time,
    place_list: places.map(({ rooms, ...place }) => ({
      ...place,
      room: rooms.map(({ taken, ...room }) => ({
        ...room,
        surplus_sum: room.area_x * room.area_y - taken.length,
        seat: seatsOf(room).map((seat) => ({
          ...seat,
          is_select: taken.includes(seat.seat_id) ? 1 : 2,
        })),
      })),
    })),
  };
}

function priced(call: Call, bill: Bill) {
  const { data } = call;
  const [first] = bill.lines;
  // Undefined if the bill has no group; the avatars then consist of the learner's own.
  const members = bill.group?.members.map(({ learner_id }) => data.learners[learner_id]?.avatar);
  // The kinds of rule are told apart by their position, since the types 1, 3 and 2 are assigned by
  // index below. The order of the keys in the joint rules therefore matters.
  const rules = Object.values(bill.joint?.rules ?? {});
  // Each line pays its price less its discount and coupon: 10000 - 1500 - 500 leaves 8000. Stock
  // without limit is infinite, which JSON cannot hold, so it is sent as 0. A pack reports its
  // lessons as the product number. Shipping is added to the order once, not to the lines.
  return {
    items: bill.lines.map((entry) => ({
      shop_id: entry.line.shop_id,
      title: entry.ware.title,
      cover_img: entry.ware.cover_img,
      price: entry.price,
      discount_price: entry.discount,
      paid_price: entry.price - entry.discount - entry.coupon,
      product_number:
        entry.line.shop_type === PACK ? entry.ware.lessons : entry.line.product_number,
      section_num: entry.ware.lessons,
      stock: Number.isFinite(entry.ware.left) ? entry.ware.left : 0,
      sales_num: 0,
      spell_limit: bill.offer?.spell_limit ?? 0,
      has_coupon: entry.claim ? 1 : 0,
      checked_coupon: applied(call, entry),
    })),
    price: bill.price,
    order_price: bill.total + bill.ship_price,
    ship_price: bill.ship_price,
    discount_price: bill.discount,
    coupon_price: bill.coupon,
    vip_discount: bill.vip,
    use_coupon: bill.mayUseCoupons ? 1 : 2,
    is_materials: bill.lines.some(({ ware }) => ware.ships) ? 1 : 0,
    discount: bill.joint && {
      ...bill.joint,
      rules: rules.flatMap((tiers, index) =>
        tiers.map((tier) => ({ type: [1, 3, 2][index], ...tier })),
      ),
    },
    spell_avatar: (members ?? [signedIn(call).avatar]).join(";"),
    ...(first?.line.shop_type === EXAM ? examRooms(call, first.line.shop_id) : {}),
  };
}

/** A coupon as the learner may spend it: under the id of the claim. */
function offered(call: Call, line: ReturnType<typeof readLine>, amount?: number) {
  const ware = wareOf(call, line);
  // An amount given by the caller replaces the price times the number, so 3 pieces at 2000 are
  // tested as 6000 unless told otherwise. The claim's id is written after the card's fields to
  // replace the coupon's own.
  return usableCoupons(call, line, ware, amount ?? ware.price * line.product_number).map(
    ({ claim, coupon }) => ({ ...couponCard(call, coupon), coupon_id: claim.id }),
  );
}

function toPay(call: Call, order_number: unknown): Order {
  const number = text(order_number);
  // Searches what ordersOf gives for this call, not all orders, so a number outside that list is
  // answered as unknown.
  const order = ordersOf(call).find(({ order_number }) => order_number === number);
  if (!order) return refuse("订单不存在");
  if (order.pay_status === 2) refuse("订单已支付，请勿重复支付");
  // An order without a group finds no row here and takes the default, so it passes the check meant
  // for group purchases.
  const { status = WAITING } = call.data.groups[order.group_id] ?? {};
  if (status !== WAITING) refuse("该团已满员或已结束，请取消订单后重新开团");
  // Comes last, so that a paid order or a full group gets its own reason and what remains is
  // simply closed.
  return isUnpaid(order) ? order : refuse("订单已关闭，请重新下单");
}

function payWithCoins(call: Call, order: Order) {
  const learner = signedIn(call);
  const amount = amountDue(order);
  // refuse throws before anything has changed, so a short balance leaves coins, records and order
  // as they were. A balance equal to the amount is enough.
  if (learner.coins < amount) refuse("学币不足，请先充值");
  learner.coins -= amount;
  // Written after the deduction, so remaining_sum is the new balance: 500 coins less 120 are
  // recorded as 380. The first item alone decides the type, and kinds that COIN_ACTIONS lacks
  // count as a course, 2.
  insert(call.data.coinRecords, {
    learner_id: learner.id,
    type: COIN_ACTIONS[order.items[0]?.shop_type ?? 0] ?? 2,
    shop_name: order.title,
    change_type: 2,
    change_price: amount,
    remaining_sum: learner.coins,
    created_at: call.now,
  });
  payOrder(call, order, COINS);
}

export const checkoutRoutes = forLearners([
  post("api/app/order/shopInfo", (call) =>
    toldByTheApp(() => ({ info: priced(call, reckon(call, true)) })),
  ),

  post("api/app/order/selectCoupon", (call) => {
    const { shop_id, shop_type, product_number, coupon_id } = call.body;
    const { data } = call;
    // The app sends no id of the offer, just a flag, so the offer is found by the item. If none is
    // found, the order is reckoned as an ordinary one.
    const offer = int(call.body.is_spell)
      ? Object.values(data.groupOffers).find(({ item_id }) => item_id === int(shop_id))
      : undefined;
    // reckon reads the items as JSON text from the body, so the single item is packed in the form
    // that a whole order has.
    const shop_infos = JSON.stringify([{ shop_id, shop_type, product_number, coupon_id }]);
    const order = { order_type: offer ? GROUP : 1, spell_id: offer?.id, shop_infos };
    // A copy of the call carries the made-up body, which leaves the body of the real call
    // untouched.
    const bill = reckon({ ...call, body: order });
    const [first] = bill.lines;
    return {
      order_price: bill.total + bill.ship_price,
      checked_coupon: first && applied(call, first),
    };
  }),

  post("api/app/userCouponWithGoods", (call) => {
    const { shop_id, type: shop_type, product_number } = call.body;
    return offered(call, readLine({ shop_id, shop_type, product_number }));
  }),

  // The prices arrive in yuan.
  post("api/app/userCouponMixedGoods", (call) => {
    const items = jsonList(call.body.shop_infos).filter(isRecord);
    // Yuan become fen, and rounding removes the error of the multiplication: 19.99 * 100 gives
    // 1998.9999999999998, which becomes 1999.
    const lists = items.map(({ shop_id, type: shop_type, price }) => [
      int(shop_id),
      offered(call, readLine({ shop_id, shop_type }), Math.round(Number(price) * 100)),
    ]);
    // The lists are keyed by shop_id, so the app can find the coupons of each item. If an id
    // occurs twice, the later list stays.
    return Object.fromEntries(lists);
  }),

  get("api/app/checkSpell/:offer/:group", (call) => {
    const { offer, group } = call.params;
    const { id } = find(call.data.groupOffers, offer, "拼团活动");
    checkUnpaidGroup(call, id);
    // A group of 0 means that none is being joined, so there is nothing to look up. The route
    // returns no data; passing without a refusal is the answer.
    if (int(group)) find(call.data.groups, group, "该团");
  }),

  post("api/app/order/downOrder", (call) => {
    // Exchanges for points branch off before placeOrder and give the answer of exchange as it is.
    if (int(call.body.order_type) === POINTS) return exchange(call);
    const order = placeOrder(call);
    const { id, order_number, group_id } = order;
    // is_zero_buy tells the app that nothing is due for the order.
    return { id, order_number, is_zero_buy: amountDue(order) === 0 ? 1 : 0, group_id };
  }),

  // WeChat's page that tells a school who pays. The school names its site alone as the place to come back to.
  get("api/app/pay/wxUrl", (call) => {
    // Called for its refusals alone, so that nobody is sent to WeChat for an order that cannot be
    // paid.
    toPay(call, call.query.order_number);
    // The page that asks decides the origin, and the call's own origin steps in when there is no
    // referer. Taking the origin drops path and query.
    const { origin } = new URL(call.headers.referer ?? call.origin);
    const asked = new URLSearchParams({
      appid: call.data.available.oauthConfig.mpLogin.appId,
      redirect_uri: `${origin}/`,
      response_type: "code",
      scope: "snsapi_base",
      state: "STATE",
    });
    return { url: `${origin}${media("wechat.html")}?${asked}#wechat_redirect` };
  }),

  post("api/app/pay", (call) => {
    const order = toPay(call, call.body.order_number);
    const type = text(call.body.type);
    // Coins settle the order at once and leave no payment row, so there is nothing for sync/notify
    // to ask about.
    if (type === "virtual") return payWithCoins(call, order);
    if (type !== "wx" && type !== "ali") return refuse("暂不支持该支付方式");
    const code = text(call.body.code);
    const payments = Object.values(call.data.payments);
    // A code from WeChat works for one payment. An empty code is exempt, since other ways to pay
    // send none and would otherwise block one another.
    if (code && payments.some((payment) => payment.code === code))
      refuse("微信授权已失效，请重新支付");
    // The number joins the order's number with the count of all payments plus one, so a retry gets
    // a number of its own: with 4 payments stored, the next ends in -5. The order stays unpaid
    // until the cashier's page reports success.
    const payment = insert(call.data.payments, {
      payment_number: `${order.order_number}-${payments.length + 1}`,
      order_id: order.id,
      pay_type: type,
      code,
      state: "waiting",
      created_at: call.now,
    });
    const { payment_number } = payment;
    return { payment_number, response: paymentFor(call, payment) };
  }),

  post("api/pay/sync/notify", (call) => {
    const payment = paymentOf(call, call.body.payment_number);
    const order = find(call.data.orders, payment.order_id, "订单");
    // Both a waiting and a refused payment are answered this way; just a paid one brings the
    // order's card.
    if (payment.state !== "paid") return envelope(203, "支付结果确认中");
    return { ...orderCard(call, order), shop_id: order.items[0]?.shop_id ?? 0 };
  }),
]);

/** WeChat and Alipay, which know no learner. */
export const cashierRoutes = [
  // Alipay's address to which browsers send the form.
  post("api/pay/alipay/gateway.do", (call) => {
    // The biz_content is the JSON that alipayForm wrote, in which out_trade_no holds the number of
    // the payment, not of the order.
    const order = JSON.parse(text(call.body.biz_content)) as { out_trade_no: string };
    const { payment_number } = paymentOf(call, order.out_trade_no);
    return new Page(`<script>location.replace("${payPage(payment_number)}")</script>`);
  }),

  // The page of WeChat or Alipay shows what is paid for, and reports how it ended.
  get("api/pay/page/:number", (call) => {
    const payment = paymentOf(call, call.params.number);
    const order = find(call.data.orders, payment.order_id, "订单");
    // The payment's fields are spread last, so they win if a name occurs twice. isOpen tells the
    // page whether an outcome can still be reported.
    return { title: order.title, amount: amountDue(order), isOpen: isUnpaid(order), ...payment };
  }),

  post("api/pay/page/:number", (call) => {
    const payment = paymentOf(call, call.params.number);
    const order = find(call.data.orders, payment.order_id, "订单");
    // Keeps payOrder from running twice for one order, also when several payments were opened for
    // it and another has already succeeded.
    if (!isUnpaid(order)) refuse("订单已支付或已关闭");
    // Anything but "paid" counts as refused. The order then stays unpaid, and the buyer may try
    // again.
    payment.state = call.body.state === "paid" ? "paid" : "refused";
    if (payment.state === "paid") payOrder(call, order, payment.pay_type === "wx" ? WX : ALI);
  }),
];

function paymentOf({ data }: Call, number: unknown): Payment {
  const payments = Object.values(data.payments);
  // An unknown number ends in refuse, which throws, so callers can rely on a payment.
  return (
    payments.find(({ payment_number }) => payment_number === text(number)) ?? refuse("支付单不存在")
  );
}

const payPage = (number: string) => media(`pay.html?number=${number}`);

/** As Alipay's libraries write it. */
function alipayForm(origin: string, out_trade_no: string): string {
  const fields = {
    app_id: "2021000000000000",
    method: "alipay.trade.wap.pay",
    charset: "UTF-8",
    biz_content: JSON.stringify({ out_trade_no, subject: "禾屿学堂的'订单'" }),
    sign: "kPbQIjX+xQc8F0/A6/AocELIjhhZnGbcBN6G4MM/HmfWL4ZiHM6fWl5NQhzXJusaklZ1LFuMo+lHQUELAYeugA==",
  };
  // The attributes stand in single quotes, so an apostrophe in a value would end it early; the
  // subject holds two. The double quotes of the JSON may stay.
  const inputs = Object.entries(fields).map(
    ([name, value]) =>
      `<input type='hidden' name='${name}' value='${value.replaceAll("'", "&apos;")}'/>`,
  );
  // The script submits the form as soon as the browser has read it, so the buyer need not press
  // the hidden button.
  return `<form id='alipaysubmit' name='alipaysubmit' action='${origin}/api/pay/alipay/gateway.do?charset=UTF-8' method='POST'>${inputs.join("")}<input type='submit' value='ok' style='display:none;'></form><script>document.forms['alipaysubmit'].submit();</script>`;
}

/** What WeChat or Alipay needs on a phone and in WeChat's browser; other browsers go to a page of theirs. */
function paymentFor({ headers, now, origin }: Call, { pay_type, code, payment_number }: Payment) {
  // The apps name their system in the devicetype header. A missing or different value counts as a
  // browser.
  const isBrowser = !["IOS", "ANDROID"].includes(headers.devicetype ?? "");
  if (pay_type === "ali")
    return isBrowser
      ? alipayForm(origin, payment_number)
      : `app_id=2021000000000000&out_trade_no=${payment_number}`;
  const appId = "wx3f0d5c7a9b1e2d48";
  // A code comes from WeChat's own browser, which pays in place and needs these parameters, so it
  // is tested before the other cases. The package carries the payment number as its prepay_id.
  if (code)
    return {
      appId,
      timeStamp: now,
      nonceStr: `n${now}`,
      package: `prepay_id=${payment_number}`,
      signType: "MD5",
      paySign: "C380BEC2BFD727A4B6845133519F3AD6",
    };
  // Without a code, a browser gets the address of the payment page, and an app gets the two ids it
  // hands on to WeChat.
  return isBrowser
    ? { mweb_url: payPage(payment_number) }
    : { appid: appId, prepayid: payment_number };
}
