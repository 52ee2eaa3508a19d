import { type Id, isRecord, listOf, plainToClass } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { Http } from "../../core/http/Http";
import { orRenew } from "../../core/http/orRenew";
import { path } from "../../core/http/path";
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

/** Tells everybody of a claim; without an answer it may have gone through, too. */
async function claim<Reply>(request: Promise<Reply>): Promise<Reply> {
  const tell = () => sendEvent(COUPON_CLAIMED);
  const reply = await orRenew(request, tell);
  tell();
  return reply;
}

export const CouponApi = {
  /** The learner's coupons; `status` is a `CouponStatusEnum` value. */
  async getList(query: { status: number }): Promise<CouponBean[]> {
    const reply = await Http.get("api/app/coupon", query);
    return listOf(CouponBean, isRecord(reply) ? reply.list : reply);
  },

  /** A page of what a coupon applies to; the rows are those of the kind that `type`, its `dis_type`, names. */
  getGoodsList: (query: { page: number; type: number; coupon_id: number }) =>
    Http.get("/api/app/couponGoods", query),

  async receiveCoupon(id: number): Promise<ClaimReply> {
    const reply = await claim(Http.getToChange(path`api/app/userGetCoupon/${id}`));
    return plainToClass(ClaimReply, reply);
  },

  async batchUserGetCoupon(ids: Id[]): Promise<void> {
    await claim(Http.post("api/app/batchUserGetCoupon", { coupon: ids.join(",") }));
  },

  couponRules: async () =>
    plainToClass(RulesReply, await CommonApi.getConfigs("coupon_use_contract")),

  /** A coupon that somebody has shared; its id comes from a link. */
  shareCourse: async (coupon_id: Id) =>
    plainToClass(CouponBean, await Http.get("api/app/shareCourse", { coupon_id })),
};
