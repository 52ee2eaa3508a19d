import { when } from "mobx";
import { followRest } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/http/httpHooks";
import { globalRouter } from "../../core/router/RouterManager";
import { ports } from "../ports";
import type { CouponBean } from "./CouponBean";

/**
 * Shows coupons above the page that has just been opened, and nothing where there are none. If the learner has gone on
 * to another page before they come, they wait until the learner is back at the tabs.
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
