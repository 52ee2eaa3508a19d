import { showBottomModal, whenFree } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/http/httpHooks";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { CouponSheet } from "./CouponSheet";

/**
 * The sheet with coupons that the learner has been given or may claim; `action` is a `CouponActionEnum` value. One
 * follows the other.
 */
export function showCouponAlertView(
  action: number,
  coupons: CouponBean[],
  clickUseEnable: boolean,
  onAction?: () => void,
): void {
  const sheet = <CouponSheet given={coupons} {...{ action, clickUseEnable, onAction }} />;
  // Behind another dialog it may wait until somebody else has signed in.
  const isSameLearner = followLearner();
  whenFree(() => isSameLearner() && showBottomModal(sheet));
}
