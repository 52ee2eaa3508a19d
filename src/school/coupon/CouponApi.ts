import { type Id, listOf, plainToClass, recordOf } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { Http } from "../../core/http/Http";
import { orFound, orRenew } from "../../core/http/lost/lostAnswers";
import { path } from "../../core/http/path";
import { Refusal } from "../../core/http/Refusal";
import { CommonApi } from "../common/CommonApi";
import { COUPON_CLAIMED, CouponBean } from "./CouponBean";

class ClaimReply {
  /** 1 when the learner may claim the coupon once more. */
  is_continue_get = 0;
}

class RulesReply {
  /** HTML. */
  coupon_use_contract = "";
}

/**
 * After a claim everything that shows coupons loads again; also after one without an answer, which may have gone
 * through.
 */
async function claim(request: Promise<unknown>, coupons: CouponBean[]): Promise<unknown> {
  const tell = () => sendEvent(COUPON_CLAIMED);
  const reply = await orRenew(
    orFound(request, () => findClaimed(coupons)),
    tell,
  );
  tell();
  return reply;
}

/** Gives a coupon once the learner has all of them. */
async function findClaimed(coupons: CouponBean[]): Promise<CouponBean | undefined> {
  if (coupons.some(({ is_draw }) => is_draw === 1)) throw new Error("They had one before");
  const now = await Promise.all(coupons.map(({ id }) => CouponApi.shareCourse(id)));
  return now.every(({ is_draw }) => is_draw === 1) ? now[0] : undefined;
}

export const CouponApi = {
  /** The learner's coupons; `status` is a `CouponStatusEnum` value. */
  getList: async (query: { status: number }) =>
    listOf(CouponBean, await Http.get("api/app/coupon", query)),

  /** A page of what a coupon applies to; the rows are those of the kind that `type`, its `dis_type`, names. */
  getGoodsList: (query: { page: number; type: number; coupon_id: Id }) =>
    Http.get("/api/app/couponGoods", query),

  async receiveCoupon(coupon: CouponBean): Promise<ClaimReply> {
    const request = Http.getToAdd(path`api/app/userGetCoupon/${coupon.id}`);
    return plainToClass(ClaimReply, await claim(request, [coupon]));
  },

  async batchUserGetCoupon(coupons: CouponBean[]): Promise<void> {
    const coupon = coupons.map(({ id }) => id).join(",");
    await claim(Http.post("api/app/batchUserGetCoupon", { coupon }), coupons);
  },

  couponRules: async () =>
    plainToClass(RulesReply, await CommonApi.getConfigs("coupon_use_contract")),

  /** A coupon that somebody has shared; its id comes from a link. */
  shareCourse: async (coupon_id: Id) =>
    recordOf(
      CouponBean,
      await Http.get("api/app/shareCourse", { coupon_id }),
      { id: coupon_id },
      new Refusal(),
    ),
};
