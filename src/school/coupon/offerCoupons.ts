import { when } from "mobx";
import { followRest } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/http/httpHooks";
import { globalRouter } from "../../core/router/RouterManager";
import { ports } from "../ports";
import type { CouponBean } from "./CouponBean";

/**
 * Shows coupons that nobody has asked for, on the page that has just been opened; nobody needs to hear that there are
 * none. They don't cover what the learner has begun since: then they wait for the way back to the tabs.
 */
export async function offerCoupons(
  answer: Promise<CouponBean[]>,
  action: number,
  isUsable: boolean,
): Promise<void> {
  const isSameLearner = followLearner();
  const offered = answer.catch(() => []);
  await globalRouter.pageStands();
  const isAtRest = followRest();
  const coupons = await offered;
  if (coupons.length === 0) return;
  await when(isAtRest);
  if (isSameLearner()) ports.showCouponSheet(action, coupons, isUsable);
}
