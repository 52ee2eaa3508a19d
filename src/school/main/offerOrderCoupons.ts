import { when } from "mobx";
import { followRest } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/errand";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../core/events/eventNames";
import { globalRouter } from "../../core/router/RouterManager";
import { CouponActionEnum } from "../coupon/CouponBean";
import { ports } from "../ports";
import { MainApi } from "./MainApi";

/**
 * Whoever has paid is offered the coupons that come with the order, on the page to which the payment has led. They don't
 * cover what the learner has begun since: then they wait for the way back to the tabs.
 */
export const offerOrderCoupons = () =>
  addEventListener(PAY_END_EVENT, async (payment) => {
    if (!payment?.id) return;
    const isSameLearner = followLearner();
    // Nobody has asked for coupons, so nobody needs to hear that there are none.
    const answer = MainApi.getOrderCoupon(payment.id).catch(() => []);
    await globalRouter.pageStands();
    const isAtRest = followRest();
    const coupons = await answer;
    if (coupons.length === 0) return;
    await when(isAtRest);
    if (isSameLearner()) ports.showCouponSheet(CouponActionEnum.CLAIM, coupons, false);
  });
