/*
 * Carries orders from placing through payment to closing, and keeps stock, coupons, exam seats and
 * groups in step with them. placeOrder checks the request, inserts the order, spends its coupons
 * and counts its sales; payOrder marks it as paid and hands it to deliver; closeOrder undoes what
 * placing took. No timer runs here: ordersOf ends late groups and closes late orders whenever
 * orders are read, so orderOf and the checks for unpaid orders work on the current state. The
 * records in call.data are shared and changed in place.
 */
import { creditAffiliate } from "../commissions.ts";
import type { Order, OrderItem, Refund } from "../data/orders.ts";
import {
  type Call,
  envelope,
  find,
  insert,
  int,
  nextId,
  ownedBy,
  refuse,
  signedIn,
} from "../router.ts";
import { type Bill, CLOCKIN, GROUP, readLines, reckon } from "./bill.ts";
import { deliver } from "./delivery.ts";
import { EXAM, PACK, VIP } from "./wares.ts";

/** The life of an order: placed, paid or closed. */

/** Seconds that an order waits for its payment. */
export const PAY_WITHIN = 1800;

const UNPAID = 1;
const PAID = 2;
const CLOSED = 3;
const REFUNDED = 5;
const CANCELLED = 12;
export const FREE = 10;

/** Of a group. */
const WAITING = 2;
const FAILED = 3;

/** Of a refund. */
const PAID_BACK = 2;

/** How long a course can be studied. */
const BY_DAYS = 3;

/** The learner's orders, newest first, with those closed whose time is over. */
export function ordersOf(call: Call): Order[] {
  const orders = ownedBy(signedIn(call), call.data.orders);
  endGroups(call);
  for (const order of orders) {
    // The limit itself is already too late: an order placed at 1000 is closed once now reaches
    // 2800.
    if (isUnpaid(order) && order.created_at + PAY_WITHIN <= call.now) closeOrder(call, order);
  }
  // Among orders of the same second the higher id comes first.
  return orders.sort((left, right) => right.created_at - left.created_at || right.id - left.id);
}

export function orderOf(call: Call, id: unknown): Order {
  return ordersOf(call).find((order) => order.id === int(id)) ?? refuse("订单不存在");
}

/**
 * Both have to be asked: closeOrder changes order_status but leaves pay_status, so a closed order
 * that was never paid still has pay_status 1.
 */
export const isUnpaid = ({ order_status, pay_status }: Order) =>
  order_status === 1 && pay_status === UNPAID;

/** What is to be paid in all. */
export const amountDue = ({ order_price, ship_price, bet_price }: Order) =>
  order_price + ship_price + bet_price;

/** Refuses with the unpaid order that the learner has already. */
function checkUnpaid(call: Call, isSame: (order: Order) => boolean) {
  // ordersOf has just closed what ran out of time, so an expired order doesn't block a new one.
  const known = ordersOf(call).find((order) => isUnpaid(order) && isSame(order));
  if (!known) return;
  const msg = "您有一笔未支付的订单，请先完成支付或取消";
  throw envelope(203, JSON.stringify({ msg, data: { order_id: known.id } }));
}

export const checkUnpaidGroup = (call: Call, offerId: number) =>
  checkUnpaid(call, ({ spell_id }) => spell_id === offerId);

/** A seat that the learner picked, or any that is free. */
function seatFor(call: Call, examId: number) {
  const { data, body } = call;
  const none = { bet_price: 0, join_offline_test: 2, place_id: 0, room_id: 0, seat_id: 0 };
  const exam = data.exams[examId];
  if (!exam || int(body.join_offline_test) !== 1) return none;
  const place = find(data.examPlaces, body.place_id, "考点");
  if (place.exam_id !== examId) refuse("请选择线下考试考点信息!");
  const free = place.rooms.flatMap((room) =>
    seatsOf(room)
      .filter(({ seat_id }) => !room.taken.includes(seat_id))
      .map(({ seat_id }) => ({ room, seat_id })),
  );
  // With is_auto_select at 1 the seat_id of the request is looked up among the free seats,
  // otherwise one is drawn at random. When none is free, the draw reads index 0 of an empty list,
  // and the undefined seat is refused below.
  const seat =
    exam.is_auto_select === 1
      ? free.find(({ seat_id }) => seat_id === int(body.seat_id))
      : free[Math.floor(Math.random() * free.length)];
  if (!seat) return refuse("这个座位刚被选走了，请另选一个");
  // The seat is held from here on, before any payment, until closeOrder gives it back.
  seat.room.taken.push(seat.seat_id);
  return {
    bet_price: exam.bet_price,
    join_offline_test: 1,
    place_id: place.id,
    room_id: seat.room.id,
    seat_id: seat.seat_id,
  };
}

export function seatsOf({ id, area_x, area_y }: { id: number; area_x: number; area_y: number }) {
  return Array.from({ length: area_x * area_y }, (_, index) => {
    // Counts through seat_y first. With an area_y of 5, index 7 gives seat_x 2 and seat_y 3, which
    // makes seat_id 30203 in room 3. Both have to stay below 100, or two seats could share an id.
    // They start at 1, so the id 0 is free to mean no seat.
    const [seat_x, seat_y] = [Math.floor(index / area_y) + 1, (index % area_y) + 1];
    return { room_id: id, seat_id: id * 10000 + seat_x * 100 + seat_y, seat_x, seat_y };
  });
}

/**
 * Copies title, price and validity out of the ware, so the order keeps the terms it was placed on.
 * Item ids are built from the order's: the second line of order 12 gets 12002. For a pack,
 * product_number holds the lesson hours, so that some of them can be refunded. A valid_type of 2
 * brings its end along; for 3 only the days are noted, and payOrder works out the end.
 */
function itemsOf(bill: Bill, orderId: number): OrderItem[] {
  return bill.lines.map(({ line, ware, unit, price, discount, coupon }, index) => ({
    id: orderId * 1000 + index + 1,
    shop_id: line.shop_id,
    shop_type: line.shop_type,
    shop_name: ware.title,
    cover_img: ware.cover_img,
    product_number: line.shop_type === PACK ? ware.lessons : line.product_number,
    product_price: unit,
    coupon_price: coupon,
    discount_price: discount,
    paid_price: price - discount - coupon - ware.saved,
    periods_num: ware.lessons,
    shop_status: UNPAID,
    valid_type: ware.valid_type,
    valid_end_time: ware.valid_type === 2 ? ware.valid_time : 0,
    valid_time: ware.valid_type === 3 ? ware.valid_time : 0,
    refunding_num: 0,
    refunded_num: 0,
  }));
}

/** `gift` is how an order is paid that costs the learner no money. */
export function placeOrder(call: Call, gift?: number): Order {
  const { data, body, now } = call;
  const learner = signedIn(call);
  // Before the coupons are checked: the unpaid order has spent them, and the refusal has to name that order.
  const lines = readLines(call);
  checkUnpaid(call, ({ items }) =>
    items.some((item) =>
      lines.some((line) => line.shop_id === item.shop_id && line.shop_type === item.shop_type),
    ),
  );
  const bill = gift ? withoutPrice(reckon(call)) : reckon(call);
  const ships = bill.lines.some(({ ware }) => ware.ships);
  // Asked for only when something ships. It has to belong to the learner, and the order stores a
  // copy of it.
  const address = ships ? find(data.addresses, body.address_id, "收货地址") : undefined;
  if (address && address.learner_id !== learner.id) refuse("请选择收货地址");
  const [first] = bill.lines;
  const exam = first?.line.shop_type === EXAM ? first.line.shop_id : 0;
  const orderType = int(body.order_type);

  // The fields are worked out before insert runs, so a refusal in seatFor leaves no order behind
  // and the coupons unspent. itemsOf is given nextId because the order has no id yet at that
  // point.
  const order = insert(data.orders, {
    learner_id: learner.id,
    order_number: `HY${now}${String(Object.keys(data.orders).length + 1).padStart(4, "0")}`,
    order_type: bill.offer ? GROUP : orderType > CLOCKIN ? 1 : orderType,
    title: first?.ware.title ?? "",
    created_at: now,
    original_price: bill.price,
    coupon_discount: bill.coupon,
    other_discount: bill.discount + bill.vip,
    order_price: bill.total,
    ship_price: bill.ship_price,
    ...seatFor(call, exam),
    bet_status: 0,
    order_status: 1,
    pay_status: UNPAID,
    pay_type: 0,
    pay_time: 0,
    ship_status: ships ? 1 : 2,
    address: address ? { ...address } : null,
    spell_id: bill.offer?.id ?? 0,
    group_id: bill.group?.id ?? 0,
    discount_id: int(body.discount_id),
    time_discount_id: int(body.time_discount_id),
    package_id: int(body.package_id),
    coupon_claims: bill.lines.flatMap(({ claim }) => claim?.id ?? []),
    vip_type: first?.line.shop_type === VIP ? first.line.type : 0,
    vip_number: first?.line.type_open_number || 1,
    is_comment: 2,
    sign_status: -1,
    source_from: 0,
    remark: "",
    items: itemsOf(bill, nextId(data.orders)),
  });
  for (const { claim } of bill.lines) if (claim) claim.used_at = now;
  countSales(call, order, 1);
  if (!gift) creditAffiliate(call, order);
  // ship_price and bet_price count too, so an order whose items cost nothing may still have to
  // wait for a payment.
  if (amountDue(order) === 0) payOrder(call, order, gift ?? FREE);
  return order;
}

/**
 * itemsOf takes both discount and saved off the price, so saved has to go to 0 here: a line of
 * 5000 without a coupon ends at 5000 - 5000 = 0, while a saved of 1000 left in place would make it
 * -1000.
 */
const withoutPrice = (bill: Bill): Bill => ({
  ...bill,
  ...{ discount: bill.price, vip: 0, total: 0, ship_price: 0 },
  lines: bill.lines.map((line) => ({
    ...line,
    discount: line.price,
    ware: { ...line.ware, saved: 0 },
  })),
});

/** Takes the pieces and places of an order from the stock, or gives them back. */
function countSales({ data }: Call, order: Order, sign: 1 | -1) {
  const sale = data.timeDiscounts[order.time_discount_id];
  if (sale) sale.order_num += sign;
  const bundle = data.coursePackages[order.package_id];
  if (bundle) {
    bundle.sales_num += sign;
    bundle.stock -= sign;
  }
  for (const { shop_id, product_number } of order.items) {
    const sold = data.goods[shop_id] ?? data.ebooks[shop_id] ?? data.courses[shop_id];
    if (sold) sold.sales_num += sign * product_number;
    const pack = data.lessonPacks[shop_id];
    // By one and not by product_number, which for a pack holds its lesson hours.
    if (pack) pack.sales_num += sign;
    const training = data.classes[shop_id];
    if (training) training.student_num += sign;
  }
}

/** The learner has paid, or there was nothing to pay. */
export function payOrder(call: Call, order: Order, payType: number) {
  Object.assign(order, { pay_status: PAID, pay_type: payType, pay_time: call.now });
  for (const item of order.items) {
    item.shop_status = PAID;
    // The days run from the payment and not from the order: a valid_time of 30 ends 2592000
    // seconds after now.
    if (item.valid_type === BY_DAYS) item.valid_end_time = call.now + item.valid_time * 86400;
  }
  deliver(call, order);
}

/** Ends an order: its coupons, its pieces and its seat are free again. */
export function closeOrder(call: Call, order: Order) {
  // Must run once per order, because countSales would give the pieces back a second time. In
  // ordersOf this status sees to that, as isUnpaid no longer accepts the order.
  order.order_status = CLOSED;
  for (const item of order.items) item.shop_status = CANCELLED;
  for (const id of order.coupon_claims) {
    const claim = call.data.couponClaims[id];
    if (claim) claim.used_at = 0;
  }
  const rooms = Object.values(call.data.examPlaces).flatMap(({ rooms }) => rooms);
  // All rooms can be searched with one number because a seat_id contains the id of its room. An
  // order without a seat has 0 and matches none.
  for (const room of rooms) room.taken = room.taken.filter((seat) => seat !== order.seat_id);
  countSales(call, order, -1);
}

/** Groups that did not fill in time get their money back, and give back their places. */
export function endGroups(call: Call) {
  const { data, now } = call;
  for (const group of Object.values(data.groups)) {
    if (group.status !== WAITING || group.end_time > now) continue;
    // The next call skips a group with this status, so its members are refunded once.
    group.status = FAILED;
    const offer = data.groupOffers[group.offer_id];
    if (offer) offer.sales_num -= group.members.length;
    for (const { order_id } of group.members) {
      const order = data.orders[order_id];
      if (!order) continue;
      closeOrder(call, order);
      order.pay_status = REFUNDED;
      // Has to come after closeOrder, which has just set these items to CANCELLED.
      for (const item of order.items) item.shop_status = REFUNDED;
      // With the full count, worth returns the whole paid_price, and addRefund puts the ship_price
      // on top.
      const all = order.items.map((item) => ({ item, count: item.product_number }));
      addRefund(call, order, all, { status: PAID_BACK, reason: "拼团未成功，自动退款" });
    }
  }
}

/**
 * For a pack, count is a number of lesson hours. With 10000 paid for 3 hours, worth gives 3333 * 2
 * = 6666 for two of them, but the full 10000 for all three, so rounding keeps nothing back.
 */
interface RefundedItem {
  item: OrderItem;
  count: number;
}

/** Lesson hours may go back one by one, anything else as a whole. */
const worth = ({ item, count }: RefundedItem) =>
  item.shop_type === PACK && count < item.product_number
    ? Math.floor(item.paid_price / item.product_number) * count
    : item.paid_price;

export function addRefund(
  { data, now }: Call,
  order: Order,
  items: RefundedItem[],
  state: Pick<Refund, "status" | "reason">,
) {
  insert(data.refunds, {
    order_id: order.id,
    refund_num: `TK${now}${order.id}`,
    items: items.map(({ item, count }) => ({
      order_item_id: item.id,
      shop_name: item.shop_name,
      refund_num: count,
    })),
    created_at: now,
    updated_at: now,
    refund_price: items.reduce((sum, entry) => sum + worth(entry), order.ship_price),
    remark: "",
    ...state,
  });
}
