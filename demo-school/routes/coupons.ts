/*
 * Lets a learner see, claim and use coupons. Single and batch claims pass through the same checks
 * before anything is granted, while the login and order occasions share one filter over all
 * coupons. Cards are drawn per call, so a card drawn after a claim can differ from one drawn
 * before it.
 */
import { classCard, couponCard, courseCard, ebookCard, goodsCard } from "../cards.ts";
import type { Coupon } from "../data/coupons.ts";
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
import { grant } from "../sales/delivery.ts";

const COURSE = 1;
const GOODS = 2;
const CLASSES = 5;
const EBOOK = 6;

function claim(call: Call, coupon: Coupon) {
  const learner = signedIn(call);
  // The card is drawn before the grant, so its status and is_can_get describe the learner's
  // position ahead of this claim.
  const card = couponCard(call, coupon);
  if (coupon.source === "points") refuse("请到积分商城兑换");
  if (card.status === 2) refuse("优惠券已过期");
  if (!card.is_can_get) refuse("您已领取过该优惠券");
  grant(call, coupon, learner);
}

/** The coupons of one occasion that the learner has not claimed yet. */
function offers(call: Call, source: Coupon["source"]) {
  signedIn(call);
  return Object.values(call.data.coupons)
    .filter((coupon) => coupon.source === source)
    .map((coupon) => couponCard(call, coupon))
    .filter((coupon) => coupon.is_can_get && !coupon.is_draw);
}

export const couponRoutes = [
  /** What the learner holds: 0 unused, 1 used, 2 expired. */
  get("api/app/coupon", (call) => {
    const { data, query, now } = call;
    // Use is tested before expiry: a coupon that was used and whose end has since passed counts as
    // 1, not as 2.
    const held = ownedBy(signedIn(call), data.couponClaims)
      .map((held) => ({ ...held, status: held.used_at ? 1 : held.expires_at < now ? 2 : 0 }))
      .filter((held) => held.status === int(query.status))
      .flatMap((held) => {
        const coupon = data.coupons[held.coupon_id];
        // Spread after the card below, so the dates of this claim replace the ones the coupon
        // shows in general. A claim whose coupon is gone is dropped.
        const range = { valid_type: 2, valid_start: held.claimed_at, valid_end: held.expires_at };
        return coupon
          ? [{ ...couponCard(call, coupon), ...range, status: held.status, is_draw: 1 }]
          : [];
      });
    return paged(held, query);
  }),

  get("api/app/userGetCoupon/:id", (call) => {
    const coupon = find(call.data.coupons, call.params.id, "优惠券");
    claim(call, coupon);
    // Drawn anew after the claim, to tell whether the learner may take another one.
    return { is_continue_get: couponCard(call, coupon).is_can_get };
  }),

  post("api/app/batchUserGetCoupon", (call) => {
    signedIn(call);
    const ids = text(call.body.coupon).split(",").filter(Boolean);
    if (!ids.length) refuse("请选择优惠券");
    // All ids are looked up before the first claim, so an unknown id stops the batch while nothing
    // has been granted.
    const coupons = ids.map((id) => find(call.data.coupons, id, "优惠券"));
    for (const coupon of coupons) claim(call, coupon);
  }),

  get("api/app/couponGoods", (call) => {
    const { data, query } = call;
    const coupon = find(data.coupons, query.coupon_id, "优惠券");
    // With scope_type 1 the whole table qualifies, otherwise just the ids the coupon names.
    // Filtering comes before paging, so pages are cut from matching items.
    const list = <T extends { id: number }>(
      table: Record<string, T>,
      card: (call: Call, item: T) => unknown,
    ) =>
      paged(
        Object.values(table)
          .filter((item) => coupon.scope_type === 1 || coupon.item_ids.includes(item.id))
          .map((item) => card(call, item)),
        query,
      );
    switch (coupon.dis_type) {
      case COURSE:
        return list(data.courses, courseCard);
      case GOODS:
        return list(data.goods, goodsCard);
      case CLASSES:
        return list(data.classes, classCard);
      case EBOOK:
        return list(data.ebooks, ebookCard);
      default:
        return paged([], query);
    }
  }),

  get("api/app/shareCourse", (call) =>
    couponCard(call, find(call.data.coupons, call.query.coupon_id, "优惠券")),
  ),

  get("api/app/loginCoupon", (call) => offers(call, "login")),

  get("api/app/orderCoupon/:order", (call) => offers(call, "order")),

  /** Granted at the registration, and announced once. */
  get("api/app/newUserCoupon", (call) => {
    const { coupons, couponClaims } = call.data;
    return ownedBy(signedIn(call), couponClaims).flatMap((claim) => {
      const coupon = coupons[claim.coupon_id];
      // Claims of other sources, and those whose coupon is gone, are passed over without being
      // marked.
      if (coupon?.source !== "newcomer" || claim.is_announced) return [];
      claim.is_announced = true;
      return [couponCard(call, coupon)];
    });
  }),
];
