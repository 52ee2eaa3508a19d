import { useState } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { CouponBean } from "../../school/coupon/CouponBean";
import { useOneAtATime } from "../kit/useOneAtATime";

/**
 * A card's own copy of its coupon, and how to claim it. The copy takes over what `request` resolves to; other `data`
 * replaces it.
 */
export function useClaim(data: CouponBean) {
  const [claimed, setClaimed] = useState<{ data: CouponBean; coupon: CouponBean }>();
  const inTurn = useOneAtATime();
  const coupon = claimed?.data === data ? claimed.coupon : data;

  /** Once at a time: a second tap would claim a second coupon. */
  const claim = (
    request: () => Promise<Partial<CouponBean>>,
    onClaimed?: (coupon: CouponBean) => void,
    onRefused?: () => void,
  ) =>
    inTurn(async () => {
      const changes = await request().catch(showFailure);
      if (!changes) {
        onRefused?.();
        return;
      }
      const next = Object.assign(new CouponBean(), coupon, changes);
      setClaimed({ data, coupon: next });
      onClaimed?.(next);
      showToast("领取成功");
    });

  return { coupon, claim };
}
