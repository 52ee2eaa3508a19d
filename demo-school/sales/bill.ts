/*
 * Works out what an order costs from the body of a request, and refuses orders that may not be
 * placed. reckon leads: it reads the lines, finds each ware and its unit price, applies package
 * prices or joint savings, then spends coupons and adds everything up. The order of these steps
 * matters, because coupon thresholds are tested against prices that the joint discount has already
 * lowered. The reckoning records no sale: stock counts, coupon claims and groups are read but not
 * updated in the data.
 */
import { isCouponFor, owns, packageParts } from "../cards.ts";
import type { Coupon, CouponClaim } from "../data/coupons.ts";
import type { JointDiscount } from "../data/discounts.ts";
import type { Group, GroupOffer } from "../data/groupBuys.ts";
import { isRunning } from "../offers.ts";
import { type Call, find, int, isRecord, jsonList, ownedBy, refuse, signedIn } from "../router.ts";
import { share } from "./share.ts";
import { GOODS, has, type Line, readLine, type Ware, wareOf } from "./wares.ts";

/** What an order costs. Amounts are whole fen; what an order as a whole saves is shared out among its lines. */

export const GROUP = 5;
/**
 * JOINT, PACKAGE and FLASH_SALE are compared with the order_type of the request. A group buy is
 * recognised by its spell_id instead.
 */
const JOINT = 7;
const PACKAGE = 8;
export const CLOCKIN = 9;
const FLASH_SALE = 10;

export interface BillLine {
  line: Line;
  ware: Ware;
  /** One piece, and all of them. */
  unit: number;
  price: number;
  /** What the joint enrolment takes off. */
  discount: number;
  /**
   * Stays undefined, with coupon at 0, unless spendCoupons finds a claim for this line.
   */
  claim: CouponClaim | undefined;
  coupon: number;
}

export interface Bill {
  lines: BillLine[];
  price: number;
  discount: number;
  coupon: number;
  /**
   * What membership saves. It is kept apart from price and subtracted only in the total.
   */
  vip: number;
  /** What the items cost in the end, without shipping. */
  total: number;
  ship_price: number;
  joint: JointDiscount | undefined;
  offer: GroupOffer | undefined;
  group: Group | undefined;
  /**
   * False as soon as the joint discount or any single line rules coupons out.
   */
  mayUseCoupons: boolean;
}

const sum = <T>(list: T[], value: (item: T) => number) =>
  list.reduce((total, item) => total + value(item), 0);

type Tiers = JointDiscount["rules"]["count"];

/**
 * Finds the highest tier that the value reaches, or undefined if it reaches none: with conditions
 * 2, 3 and 5, a value of 4 gets the tier of 3. toSorted copies, so the stored rules keep their
 * order.
 */
const tierFor = (tiers: Tiers, value: number) =>
  tiers
    .toSorted((left, right) => left.condition - right.condition)
    .findLast(({ condition }) => condition <= value);

/**
 * Gives the saving for each price, in the same order as the prices. The rule by number of courses
 * comes first, and the rule by sum then works on what is left. Prices 10000 and 20000 with a
 * rebate of 90 save 1000 and 2000; the sum rule then looks for the tier of 27000, not of 30000.
 */
function jointSavings({ rules }: JointDiscount, prices: number[]): number[] {
  const all = sum(prices, (price) => price);
  // A rebate is the percentage still to be paid, so a missing tier counts as 100 and saves
  // nothing. If there are any rebate tiers, the fixed amounts in rules.count are ignored, even
  // when no rebate tier is reached.
  const rebate = tierFor(rules.count_rebate, prices.length)?.rebate;
  const byCount = rules.count_rebate.length
    ? prices.map((price) => Math.round((price * (100 - (rebate ?? 100))) / 100))
    : share(Math.min(all, tierFor(rules.count, prices.length)?.price ?? 0), prices);
  const left = all - sum(byCount, (part) => part);
  // Capped at what is left, so both rules together cannot save more than the whole price.
  const bySum = share(Math.min(left, tierFor(rules.price, left)?.price ?? 0), prices);
  return byCount.map((part, index) => part + (bySum[index] ?? 0));
}

/** The coupons that the learner may spend on something, the best first. */
export function usableCoupons(call: Call, line: Line, ware: Ware, amount: number) {
  const { data, now } = call;
  return ownedBy(signedIn(call), data.couponClaims)
    .filter(({ used_at, expires_at }) => !used_at && expires_at > now)
    .flatMap((claim): { claim: CouponClaim; coupon: Coupon }[] => {
      const coupon = data.coupons[claim.coupon_id];
      // The threshold is compared with the amount passed in, which for an order is the line's
      // price after the joint discount. A claim whose coupon no longer exists is dropped.
      const fits =
        coupon &&
        coupon.full_reduction <= amount &&
        isCouponFor(coupon, ware.coupon_type, line.shop_id);
      return fits ? [{ claim, coupon }] : [];
    })
    .sort((left, right) => right.coupon.discounted_price - left.coupon.discounted_price);
}

/**
 * Entries that are not records are dropped, and an order left with none is refused, so callers get
 * at least one line.
 */
export function readLines(call: Call): Line[] {
  const entries = jsonList(call.body.shop_infos).filter(isRecord);
  // Joint and package orders may leave product_number out; for other orders a missing or zero
  // quantity is refused.
  const isAlone = ![JOINT, PACKAGE].includes(int(call.body.order_type));
  if (isAlone && entries.some(({ product_number }) => !int(product_number)))
    refuse("请选择购买数量");
  return entries.length ? entries.map(readLine) : refuse("请选择要购买的内容");
}

function groupOf(call: Call) {
  const { data, body, now } = call;
  // Both keys are present though undefined, so reckon can spread the result into the bill and
  // offerFor can destructure it.
  if (!int(body.spell_id)) return { offer: undefined, group: undefined };
  const offer = find(data.groupOffers, body.spell_id, "拼团活动");
  if (!isRunning(offer, now)) refuse("拼团活动已结束");
  if (offer.sales_num >= offer.stock) refuse("拼团名额已满");
  const group = int(body.group_id) ? find(data.groups, body.group_id, "该团") : undefined;
  // Status 2 is a group still waiting for members. A learner in such a group can neither join nor
  // open another for the same offer.
  const isMine = ({ members, status }: Group) =>
    status === 2 && members.some(({ learner_id }) => learner_id === signedIn(call).id);
  if (Object.values(data.groups).some((other) => other.offer_id === offer.id && isMine(other)))
    refuse("您参加的团还在拼团中");
  // A group has to belong to this offer, still be waiting and not have run out. Without a group_id
  // the order will open a new one.
  if (group && (group.offer_id !== offer.id || group.status !== 2 || group.end_time <= now))
    refuse("该团已满员或已结束，请重新开团");
  return { offer, group };
}

/** The price of one piece, and whether coupons come on top. */
function offerFor(
  call: Call,
  line: Line,
  ware: Ware,
  { offer, group }: ReturnType<typeof groupOf>,
) {
  if (offer) {
    if (offer.item_id !== line.shop_id) refuse("该商品没有拼团活动");
    // Whoever opens a group pays head_price if it is not zero; those who join pay spell_price.
    // With head_price 3000 and spell_price 5000 the opener pays 3000 and a joiner 5000, and
    // neither may use coupons, since any head_price rules them out for the whole offer.
    const price = (!group && offer.head_price) || offer.spell_price;
    return { price, withCoupons: !offer.head_price };
  }
  if (int(call.body.order_type) !== FLASH_SALE) return { price: ware.price, withCoupons: true };
  const sale = find(call.data.timeDiscounts, call.body.time_discount_id, "限时折扣");
  // The sale must be for this very item, or the discount id of one item could lower the price of
  // another.
  if (sale.shop_id !== line.shop_id || !isRunning(sale, call.now)) refuse("限时折扣已结束");
  if (sale.order_num >= sale.inventory) refuse("限时折扣名额已满");
  return { price: sale.discount_price, withCoupons: sale.coupon_set === 1 };
}

function checkStock(line: Line, ware: Ware, offer: GroupOffer | undefined) {
  // For a group buy, reckon has already replaced ware.left with the places left in the offer.
  if (ware.left <= 0) refuse("已售罄，你来晚了哦~");
  if (line.product_number === 1) return;
  if (line.shop_type !== GOODS) refuse("每次只能购买一份");
  // The smaller of the stock and the group limit applies: with 8 left and a limit of 3, at most 3
  // can be bought.
  const most = Math.min(ware.left, offer?.spell_limit ?? ware.left);
  if (line.product_number > most) refuse(`最多可购买${most}件`);
}

/**
 * Fills in claim and coupon on the lines it is given. A coupon named in the request must be
 * usable, or the order is refused rather than silently charged in full.
 */
function spendCoupons(call: Call, lines: BillLine[], pick: boolean) {
  const spent = new Set<number>();
  for (const entry of lines) {
    const { line, ware, price, discount } = entry;
    const coupons = usableCoupons(call, line, ware, price - discount);
    const chosen = line.coupon_id
      ? (coupons.find(({ claim }) => claim.id === line.coupon_id) ?? refuse("该优惠券暂不可用"))
      : pick
        ? coupons[0]
        : undefined;
    if (!chosen) continue;
    // Each line looks up its coupons afresh, and nothing is marked as used yet, so this set is
    // what stops one claim from paying for two lines.
    if (spent.has(chosen.claim.id)) refuse("这张优惠券已用在另一门课程上");
    spent.add(chosen.claim.id);
    entry.claim = chosen.claim;
    // A coupon takes off no more than the line still costs: 5000 on a remaining 3000 counts as
    // 3000.
    entry.coupon = Math.min(chosen.coupon.discounted_price, price - discount);
  }
}

/** Reckons the order that a request describes. `pick` takes the best coupon where the request names none. */
export function reckon(call: Call, pick = false): Bill {
  const { data, body, now } = call;
  const orderType = int(body.order_type);
  const group = groupOf(call);
  const joint =
    orderType === JOINT ? find(data.jointDiscounts, body.discount_id, "联报活动") : undefined;
  const bundle =
    orderType === PACKAGE ? find(data.coursePackages, body.package_id, "课程包") : undefined;

  if (bundle && owns(call, "package", bundle.id)) refuse("您已购买过，无需重复购买");
  if (bundle && bundle.stock <= 0) refuse("已售罄，你来晚了哦~");

  // Without a joint discount this is undefined !== 2, hence true. Each line can then only switch
  // it off.
  let mayUseCoupons = joint?.use_coupon !== 2;
  const lines = readLines(call).map((line): BillLine => {
    const ware = wareOf(call, line);
    // A group buy has places of its own.
    if (group.offer) ware.left = group.offer.stock - group.offer.sales_num;
    // Single courses already owned do not block a package; ownership of the package itself was
    // tested above.
    if (!bundle && has(call, line)) refuse("您已购买过，无需重复购买");
    checkStock(line, ware, group.offer);
    const { price: unit, withCoupons } = offerFor(call, line, ware, group);
    mayUseCoupons &&= withCoupons;
    const price = unit * line.product_number;
    return { line, ware, unit, price, discount: 0, claim: undefined, coupon: 0 };
  });

  if (bundle) {
    const ids = lines.map(({ line }) => line.shop_id);
    if (bundle.status !== 1 || bundle.course_ids.some((id) => !ids.includes(id)))
      refuse("课程包已更新，请重新选择");
    const parts = packageParts(call, bundle);
    // Package parts replace the prices found above. This has to happen before the sums below.
    for (const line of lines) line.unit = line.price = parts.get(line.line.shop_id) ?? 0;
  }
  if (joint) {
    // The conditions are tested on prices before any savings, so it runs ahead of jointSavings.
    checkJoint(joint, lines, now);
    const parts = jointSavings(
      joint,
      lines.map(({ price }) => price),
    );
    for (const [index, line] of lines.entries()) line.discount = parts[index] ?? 0;
  }

  // Automatic picking is limited to a single line outside joint and package orders. Coupons named
  // by the request are still handled for the others.
  if (mayUseCoupons) spendCoupons(call, lines, pick && lines.length === 1 && !joint && !bundle);
  const price = sum(lines, (line) => line.price);
  const discount = sum(lines, (line) => line.discount);
  const coupon = sum(lines, (line) => line.coupon);
  const vip = sum(lines, ({ ware, line }) => ware.saved * line.product_number);
  // The total never goes below zero: price 10000 less discount 1000, coupon 2000 and vip 500 gives
  // 6500. Shipping is the dearest among the lines, not their sum.
  return {
    lines,
    price,
    discount,
    coupon,
    vip,
    total: Math.max(0, price - discount - coupon - vip),
    ship_price: Math.max(...lines.map(({ ware }) => ware.ship_price)),
    joint,
    ...group,
    mayUseCoupons,
  };
}

function checkJoint(joint: JointDiscount, lines: BillLine[], now: number) {
  if (!isRunning(joint, now)) refuse("联报活动已结束");
  const ids = lines.map(({ line }) => line.shop_id);
  if (ids.some((id) => !joint.courses.some(({ course_id }) => course_id === id)))
    refuse("所选课程不在联报活动中");
  // Repeats are refused before the count is checked, so the same course chosen twice cannot reach
  // the minimum number.
  if (new Set(ids).size < ids.length) refuse("请勿重复选择课程");
  if (lines.length < joint.min_course_count)
    refuse(`报名满${joint.min_course_count}门课程才能参与活动~`);
  if (sum(lines, ({ price }) => price) < joint.min_course_price)
    refuse(`报名课程满${joint.min_course_price / 100}才能参与活动~`);
}
