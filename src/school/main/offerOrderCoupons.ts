import { addEventListener } from "../../core/events/EventListenerHelper";
import { CouponActionEnum } from "../coupon/CouponBean";
import { offerCoupons } from "../coupon/offerCoupons";
import { PAY_END_EVENT } from "../pay/payEvents";
import { MainApi } from "./MainApi";

/** Whoever has paid is offered the coupons that come with the order. */
export const offerOrderCoupons = () =>
  addEventListener(PAY_END_EVENT, (payment) => {
    if (payment?.id)
      void offerCoupons(MainApi.getOrderCoupon(payment.id), CouponActionEnum.CLAIM, false);
  });
