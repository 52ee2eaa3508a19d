/*
 * Serves the learner's points: balance and records, the daily sign-in, and the mall where points
 * are exchanged for courses, goods and coupons. A mall item only refers to what it sells, so the
 * cards and the detail page get the course, goods or coupon from subjectOf and choose their fields
 * by which one is there. Exchanges are joined with their order in exchangeCard, and fits then
 * filters the finished cards. Signing in writes call.data.signIns, which signInOf reads back by
 * learner and day to find the length of a streak.
 */
import { endOf } from "../cards.ts";
import { formatDay } from "../clock.ts";
import { DAILY, GOODS, type MallItem, type PointExchange, WEEKLY } from "../data/points.ts";
import {
  type Call,
  find,
  get,
  int,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { movePoints, standingOf, subjectOf } from "../sales/exchange.ts";
import { GOODS as GOODS_ORDER } from "../sales/wares.ts";

/**
 * The short form for the mall's list. Coupons leave early with fields of their own, so a card has
 * either the coupon fields or a cover and a name.
 */
function mallCard(call: Call, item: MallItem) {
  const { id, type, exchange_price, author } = item;
  const { course, goods, coupon } = subjectOf(call, item);
  if (coupon) {
    return {
      ...{ id, exchange_price, is_check: standingOf(call, item) },
      coupon_name: coupon.name,
      coupon_dis_type: coupon.dis_type,
      coupon_scope_type: coupon.scope_type,
      coupon_discounted_price: coupon.discounted_price,
      coupon_full_reduction: coupon.full_reduction,
      valid_type: coupon.valid_type,
      coupon_valid_start: coupon.valid_start,
      coupon_valid_end: coupon.valid_end,
      coupon_valid_day: coupon.valid_day,
    };
  }
  // The name goes out under a different key for goods than for a course, and only goods carry an
  // author.
  const name = goods ? { goods_name: goods.name, author } : { course_name: course?.title };
  const cover_img = (course ?? goods)?.cover_img;
  return { id, exchange_price, goods_type: type, cover_img, ...name };
}

/**
 * One shape for the three kinds of item: fields that belong to another kind are filled with 0 or
 * an empty text instead of being left out.
 */
function mallDetail(call: Call, item: MallItem) {
  const { id, type, item_id, exchange_price, stock, sales_num } = item;
  const { course, goods, coupon, name } = subjectOf(call, item);
  // Goods and coupons have no course, so both values fall back to 0 for them.
  const { valid_type = 0, valid_time = 0 } = course ?? {};
  // The course's valid_time is an end time when valid_type is 2 and a number of days when it is 3.
  // A course of type 3 with 30 gives valid_time 30, valid_end_time 0 and "30天".
  return {
    ...{ id, name, exchange_price, stock, sales_num },
    goods_id: item_id,
    goods_type: type,
    course_type: type === GOODS ? GOODS_ORDER : (course?.course_type ?? 0),
    cover_img: (course ?? goods)?.cover_img ?? "",
    intro:
      course?.course_details ??
      goods?.detail ??
      "<p>兑换后立即到账，在“我的—优惠券”里查看，下单时自动抵扣。每人限兑一张。</p>",
    is_materials: goods || course?.is_materials ? 1 : 0,
    valid_type,
    valid_end_time: valid_type === 2 ? valid_time : 0,
    valid_time: valid_type === 3 ? valid_time : 0,
    valid_end_days: valid_type === 3 ? `${valid_time}天` : `${formatDay(valid_time)} 前`,
    is_check: standingOf(call, item),
    coupon_dis_type: coupon?.dis_type ?? 0,
    coupon_scope_type: coupon?.scope_type ?? 0,
    coupon_valid_type: coupon?.valid_type ?? 0,
    coupon_valid_day: coupon?.valid_day ?? 0,
    coupon_valid_start: coupon?.valid_start ?? 0,
    coupon_valid_end: coupon?.valid_end ?? 0,
    coupon_full_reduction: coupon?.full_reduction ?? 0,
    coupon_discounted_price: coupon?.discounted_price ?? 0,
    coupon_shop_type: 0,
  };
}

/**
 * The order_status of a finished order. An exchange that has no order is shown with it, too.
 */
const COMPLETE = 2;

/**
 * Joins an exchange with its item and, if there is one, its order.
 */
function exchangeCard(
  call: Call,
  { id, mall_item_id, points, created_at, order_id }: PointExchange,
) {
  const { data, now } = call;
  const order = data.orders[order_id];
  const item = find(data.mallItems, mall_item_id, "积分商品");
  const { course, goods, coupon, name } = subjectOf(call, item);
  // A course has its own end. For a coupon the days are added to the time of the exchange, so 7
  // days are 604800 seconds; goods add nothing.
  const end = course ? endOf(call, course) : created_at + (coupon?.valid_day ?? 0) * 86400;
  const { valid_type = 0 } = course ?? coupon ?? {};
  // Without an order the exchange's own id is sent as a negative number, so exchange 12 becomes
  // -12 and cannot be mistaken for order 12. The price is the points times 100: 50 points are sent
  // as 5000.
  return {
    order_id: order_id || -id,
    created_at,
    cover_img: (course ?? goods)?.cover_img ?? "",
    shop_type: goods ? GOODS_ORDER : course ? 2 : 0,
    product_name: name,
    product_price: points * 100,
    order_status: order?.order_status ?? COMPLETE,
    is_virtual: goods ? 2 : 1,
    ship_status: order?.ship_status ?? 2,
    logistics_number: order?.logistics_no ?? "",
    // A coupon has 1 for days and 2 for dates; here days are 3.
    valid_type: coupon ? (coupon.valid_type === 1 ? 3 : 2) : valid_type,
    valid_end_time: coupon?.valid_type === 2 ? coupon.valid_end : end || now,
    valid_time: course?.valid_time ?? coupon?.valid_day ?? 0,
  };
}

/** 0 all, 1 to be shipped, 2 shipped, 3 complete. */
function fits({ order_status, ship_status }: ReturnType<typeof exchangeCard>, status: number) {
  // Looks at order_status alone, so exchanges without an order are found here and under 0, but not
  // under 1 or 2.
  if (status === 3) return order_status === COMPLETE;
  // The asked status is not the stored one: 1 looks for ship_status 1, but 2 looks for ship_status
  // 3. Both leave out completed orders.
  return !status || (order_status !== COMPLETE && ship_status === (status === 1 ? 1 : 3));
}

/**
 * The key must match the one that the sign route writes. A day back is 86400 seconds, and
 * formatDay turns the result into the day.
 */
const signInOf = ({ data, learner, now }: Call, daysAgo = 0) =>
  data.signIns[`${learner?.id}-${formatDay(now - daysAgo * 86400)}`];

export const pointRoutes = [
  get("api/app/user/integral", (call) => {
    const { points } = signedIn(call);
    const earned = ownedBy(signedIn(call), call.data.pointRecords).filter(
      ({ change_type }) => change_type === 1,
    );
    // Adds up only what was earned, so the total does not fall when points are spent and may be
    // above the current balance.
    const total = earned.reduce((sum, { change_price }) => sum + change_price, 0);
    return { current: points, deadline: "", monthly: "", total };
  }),

  get("api/app/user/integral/detail", (call) => {
    // Only one direction is listed at a time. The latest record comes first, and of two from the
    // same second the one with the higher id.
    const records = ownedBy(signedIn(call), call.data.pointRecords)
      .filter(({ change_type }) => change_type === int(call.query.change_type))
      .sort((left, right) => right.created_at - left.created_at || right.id - left.id)
      .map((record) => ({ ...record, event: 0, shop_name: "", type: 1 }));
    return { ...paged(records, call.query, 15), extra: [] };
  }),

  get("api/app/user/integral/isSign", (call) => ({
    total_integral: signedIn(call).points,
    is_sign: signInOf(call) ? 1 : 0,
    sign_rules: { point_sign_rule_info: call.data.pointRules.point_sign_rule_info },
  })),

  post("api/app/user/integral/sign", (call) => {
    const learner = signedIn(call);
    // Without this check a second request on the same day would pay the points again.
    if (signInOf(call)) refuse("今天已经签到过了");
    let days = 1;
    // Walks back until a day without a sign-in. With the six days before today signed, it stops at
    // 7, which brings WEEKLY on top of DAILY; so do 14 and 21. After a gap the count starts at 1
    // again.
    while (signInOf(call, days)) days += 1;
    const point = DAILY + (days % 7 === 0 ? WEEKLY : 0);
    const date = formatDay(call.now);
    // The record keeps the amount paid, bonus included, and signRecord shows it later.
    call.data.signIns[`${learner.id}-${date}`] = { learner_id: learner.id, day: date, point };
    movePoints(call, learner, point, "每日签到");
    return { date, point };
  }),

  // The app leaves out the zero of "2027-01".
  get("api/app/user/integral/signRecord", (call) => {
    // "2027-1" becomes the prefix "2027-01-". A date without a month gives "00", which fits no
    // day.
    const [year = "", month = ""] = text(call.query.date).split("-");
    return ownedBy(signedIn(call), call.data.signIns)
      .filter(({ day }) => day.startsWith(`${year}-${month.padStart(2, "0")}-`))
      .map(({ day, point }) => ({ date: day, point }));
  }),

  get("api/app/user/integral/order", (call) => {
    // The cards are made before filtering, since fits needs the statuses that exchangeCard fills
    // in for exchanges without an order.
    const cards = ownedBy(signedIn(call), call.data.pointExchanges)
      .sort((left, right) => right.created_at - left.created_at)
      .map((exchange) => exchangeCard(call, exchange));
    return paged(
      cards.filter((card) => fits(card, int(call.query.status))),
      call.query,
    );
  }),

  get("api/app/integral/events", ({ data }) => Object.values(data.earningEvents)),

  get("api/app/integral/rule", ({ data }) => ({
    point_rule_info: data.pointRules.point_rule_info,
  })),

  get("api/integral/shop/index", (call) => {
    const name = text(call.query.name);
    // The search runs on the name of the course, goods or coupon behind the item. An empty search
    // text is contained in every name and so leaves out nothing.
    const items = Object.values(call.data.mallItems).filter(
      (item) => item.type === int(call.query.type) && subjectOf(call, item).name.includes(name),
    );
    return paged(
      items.map((item) => mallCard(call, item)),
      call.query,
    );
  }),

  get("api/integral/shop/detail/:id", (call) =>
    mallDetail(call, find(call.data.mallItems, call.params.id, "积分商品")),
  ),
];
