/*
 * Exchanges points for courses, goods and coupons, and keeps the record of every movement of
 * points made here. exchange first asks standingOf whether the learner may have the item, then
 * checks that the request names that item. Coupons are granted directly, while courses and goods
 * go through a free order. Points are deducted last, through the same movePoints that reward uses
 * to give them.
 */
import { canStudy, existing } from "../cards.ts";
import type { Learner } from "../data/account.ts";
import { COUPON, COURSE, GOODS, type MallItem } from "../data/points.ts";
import { type Call, find, insert, refuse, signedIn } from "../router.ts";
import { readLines } from "./bill.ts";
import { grant } from "./delivery.ts";
import { FREE, placeOrder } from "./orders.ts";
import { GOODS as GOODS_ORDER } from "./wares.ts";

/** What points are worth: the items of the mall, and how they change hands. */

/** The `order_type` of an exchange. */
export const POINTS = 6;

/**
 * The four standings that standingOf returns; callers outside get the bare number.
 */
const MAY_EXCHANGE = 1;
const HAS_EXCHANGED = 2;
const SOLD_OUT = 3;
const TOO_FEW_POINTS = 4;

/**
 * MAY_EXCHANGE has no entry on purpose of the lookup in exchange: undefined there means that
 * nothing stands in the way.
 */
const REFUSALS: Record<number, string> = {
  [HAS_EXCHANGED]: "您已兑换过这件商品",
  [SOLD_OUT]: "已经兑完了，看看别的吧",
  [TOO_FEW_POINTS]: "积分不足，签到和学习都能攒积分",
};

/** How the learner who asks stands to an item. */
export function standingOf(call: Call, item: MallItem): number {
  const { data, learner } = call;
  // An item counts as owned after an earlier exchange, or if it is a course that the learner can
  // already study by other means. Without a signed-in learner no exchange matches.
  const isOwn =
    Object.values(data.pointExchanges).some(
      ({ learner_id, mall_item_id }) => learner_id === learner?.id && mall_item_id === item.id,
    ) ||
    (item.type === COURSE && canStudy(call, item.item_id));
  // The order decides which reason is shown: an owned item that is also sold out reports as
  // exchanged.
  if (isOwn) return HAS_EXCHANGED;
  if (item.sales_num >= item.stock) return SOLD_OUT;
  // A visitor without a learner record is not tested for points and gets MAY_EXCHANGE.
  return learner && learner.points < item.exchange_price ? TOO_FEW_POINTS : MAY_EXCHANGE;
}

/** The record behind an item of the mall. */
export function subjectOf({ data }: Call, { type, item_id }: MallItem) {
  // At most one of the three is found, as the type matches only one. A missing record leaves all
  // undefined and the name empty.
  const [course] = type === COURSE ? existing(data.courses, [item_id]) : [];
  const [goods] = type === GOODS ? existing(data.goods, [item_id]) : [];
  const [coupon] = type === COUPON ? existing(data.coupons, [item_id]) : [];
  return { course, goods, coupon, name: course?.title ?? goods?.name ?? coupon?.name ?? "" };
}

/**
 * The record stores the size of the change and its direction apart: from 50 points, a change of
 * -20 gives change_type 2, change_price 20 and remaining_sum 30.
 */
export function movePoints({ data, now }: Call, learner: Learner, change: number, remark: string) {
  // Must precede the insert, since remaining_sum is the balance after the change.
  learner.points += change;
  insert(data.pointRecords, {
    learner_id: learner.id,
    change_type: change > 0 ? 1 : 2,
    change_price: Math.abs(change),
    remark,
    remaining_sum: learner.points,
    created_at: now,
  });
}

/** Gives the points that the school promises for an event. */
export function reward(call: Call, learner: Learner, key: string): void {
  const event = Object.values(call.data.earningEvents).find((one) => one.key === key);
  // A key that no event has gives no points and raises no error.
  if (event) movePoints(call, learner, event.integral, event.name);
}

/** Refuses with the code 203, at which the app shows the reason in its own way. */
export function exchange(call: Call): void {
  const learner = signedIn(call);
  const item = find(call.data.mallItems, call.body.integral_id, "积分商品");
  const refusal = REFUSALS[standingOf(call, item)];
  if (refusal) refuse(refusal, 203);

  const { course, goods, coupon, name } = subjectOf(call, item);
  const [line] = readLines(call);
  // A coupon has neither a course type nor goods, so its line must carry shop_type 0.
  const kind = course?.course_type ?? (goods ? GOODS_ORDER : 0);
  if (line?.shop_id !== item.item_id || line.shop_type !== kind) refuse("兑换的不是这件商品");
  if (coupon) grant(call, coupon, learner);
  // Comes before the count and the points are touched, so an order that is refused costs the
  // learner nothing.
  const order = coupon ? undefined : placeOrder(call, FREE);
  item.sales_num += 1;
  movePoints(call, learner, -item.exchange_price, `兑换：${name}`);
  insert(call.data.pointExchanges, {
    learner_id: learner.id,
    mall_item_id: item.id,
    points: item.exchange_price,
    created_at: call.now,
    order_id: order?.id ?? 0,
  });
}
