import { useRef, useState } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { CouponBean } from "../../school/coupon/CouponBean";

/**
 * A card's own copy of its coupon, and how to claim it. The copy takes over what `request` resolves to; other `data`
 * replaces it.
 */
export function useClaim(data: CouponBean) {
  const [claimed, setClaimed] = useState<{ data: CouponBean; coupon: CouponBean }>();
  const isUnderWay = useRef(false);
  const coupon = claimed?.data === data ? claimed.coupon : data;

  async function claim(
    request: () => Promise<Partial<CouponBean>>,
    onClaimed?: (coupon: CouponBean) => void,
    onRefused?: () => void,
  ): Promise<void> {
    // A second tap would claim a second one.
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    const changes = await request().catch(() => undefined);
    isUnderWay.current = false;
    if (!changes) {
      onRefused?.();
      return;
    }
    const next = Object.assign(new CouponBean(), coupon, changes);
    setClaimed({ data, coupon: next });
    onClaimed?.(next);
    showToast("领取成功");
  }

  return { coupon, claim };
}
