import { useState } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { CouponBean } from "../../school/coupon/CouponBean";
import { useErrand } from "../kit/useErrand";

/**
 * A card's own copy of its coupon, and how to claim it. The copy takes over what `request` resolves to; new `data`
 * replaces it.
 */
export function useClaim(
  data: CouponBean,
  request: (coupon: CouponBean, isBatch: boolean) => Promise<Partial<CouponBean>>,
  onClaimed?: (coupon: CouponBean) => void,
) {
  const [claimed, setClaimed] = useState<{ data: CouponBean; coupon: CouponBean }>();
  const coupon = claimed?.data === data ? claimed.coupon : data;

  const claim = useErrand(async (_, isBatch: boolean) => {
    const next = Object.assign(new CouponBean(), coupon, await request(coupon, isBatch));
    setClaimed({ data, coupon: next });
    onClaimed?.(next);
    showToast("领取成功");
  });
  return { coupon, claim };
}
