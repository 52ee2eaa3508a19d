import { addEventListener } from "../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../core/events/eventNames";
import { CouponActionEnum } from "../coupon/CouponBean";
import { ports } from "../ports";
import { MainApi } from "./MainApi";

/** Whoever has paid is offered the coupons that come with the order, also on a page that was loaded anew. */
export const offerOrderCoupons = () =>
  addEventListener(PAY_END_EVENT, async (payment) => {
    // Nobody has asked for coupons, so nobody needs to hear that there are none.
    const coupons = payment?.id ? await MainApi.getOrderCoupon(payment.id).catch(() => []) : [];
    if (coupons.length > 0) ports.showCouponSheet(CouponActionEnum.CLAIM, coupons, false);
  });
