import { closeModal, showToast } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import type { RouteName } from "../../core/router/routes";
import {
  type CouponBean,
  CouponScopTypeEnum,
  CouponStatusEnum,
  CouponTypeEnum,
} from "../../school/coupon/CouponBean";

/** The lists of everything that a coupon may be for. */
const LISTS: Record<CouponTypeEnum, RouteName> = {
  [CouponTypeEnum.COURSE]: "courseList",
  [CouponTypeEnum.GOODS]: "goods",
  [CouponTypeEnum.LIBRARY]: "library",
  [CouponTypeEnum.OTO]: "appointment",
  [CouponTypeEnum.CLASSES]: "classes",
  [CouponTypeEnum.EBOOk]: "ebook",
};

export interface CouponCardProps {
  /** The card offers the coupon for claiming, not for using. */
  isGet?: boolean;
}

/**
 * What the button of a coupon does: claim it, or open what it can be spent on. With `claimFirst` a coupon that the
 * learner doesn't have yet is claimed as well, by the request for several coupons: `isBatch` is true then. Return the
 * result to the button, which stays busy until it ends.
 */
export function onUse(
  { isGet }: CouponCardProps,
  coupon: CouponBean,
  claimFirst = false,
  claim: (isBatch: boolean) => unknown = () => {},
): unknown {
  if (isGet) return coupon.is_can_get === 1 ? claim(false) : undefined;
  if (claimFirst && coupon.is_draw !== 1) return claim(true);
  if (isSpent(coupon)) return showToast("优惠券不可用");
  closeModal();
  return open(coupon);
}

export const isSpent = ({ status }: CouponBean): boolean =>
  status === CouponStatusEnum.USED || status === CouponStatusEnum.EXPIRE;

function open({ id, dis_type, scope_type }: CouponBean): void {
  if (scope_type !== CouponScopTypeEnum.ALL) {
    routeTo("couponGoods", { type: dis_type, id });
    return;
  }
  const list: RouteName | undefined = LISTS[dis_type as CouponTypeEnum];
  if (list) routeTo(list);
}
