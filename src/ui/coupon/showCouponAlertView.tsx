import { showBottomModal, whenFree } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/http/httpHooks";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { CouponSheet } from "./CouponSheet";

/**
 * The sheet with coupons that the learner has been given or may claim; `action` is a `CouponActionEnum` value. A second
 * sheet opens once the first has closed.
 */
export function showCouponAlertView(
  action: number,
  coupons: CouponBean[],
  clickUseEnable: boolean,
  onAction?: () => void,
): void {
  const sheet = <CouponSheet given={coupons} {...{ action, clickUseEnable, onAction }} />;
  // It may wait behind another dialog until somebody else has signed in, whose coupons these aren't.
  const isSameLearner = followLearner();
  whenFree(() => isSameLearner() && showBottomModal(sheet));
}
