import { CouponApi } from "../../school/coupon/CouponApi";
import { type CouponBean, CouponStatusEnum } from "../../school/coupon/CouponBean";
import { globalStore } from "../../school/globalStore";
import { validityText } from "./couponTexts";
import { isSpent, onUse } from "./onUse";
import { useClaim } from "./useClaim";

export interface CouponRowProps {
  data: CouponBean;
  /** The row offers the coupon for claiming, not for using. */
  isGet?: boolean;
  /** Receives the coupon as it is after a claim. */
  onChangeData?: (coupon: CouponBean) => void;
  /** The school doesn't give the coupon. */
  onRefused?: () => void;
}

/** What the two coupon rows have in common. Call it under `observer`. */
export function useCouponRow({ data, isGet = false, onChangeData, onRefused }: CouponRowProps) {
  const ask = async (coupon: CouponBean) => {
    try {
      return { is_can_get: (await CouponApi.receiveCoupon(coupon)).is_continue_get };
    } catch (refusal) {
      onRefused?.();
      throw refusal;
    }
  };
  const { coupon, claim } = useClaim(data, ask, onChangeData);
  const { isLogin } = globalStore.accountStore;
  const isOpen = coupon.is_can_get === 1;

  return {
    coupon,
    isGreyed: isLogin && (isGet ? !isOpen : isSpent(coupon)),
    isUsed: isLogin && !isGet && coupon.status === CouponStatusEnum.USED,
    isExpired: isLogin && coupon.status === CouponStatusEnum.EXPIRE,
    validity: validityText(coupon, "有效至："),
    button: {
      text: isGet ? (isOpen ? "立即领取" : "无法领取") : "立即使用",
      onPress: () => onUse({ isGet }, coupon, false, claim),
    },
  };
}
