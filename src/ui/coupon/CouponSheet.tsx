/*
 * Shows a list of coupons above one button, whose meaning changes as they are claimed. Cards claim
 * singly and report back through `markClaimed`; the button claims the rest in one request. Both
 * update the same list, from which the button's next action is worked out at each render.
 */
import { closeModal, showToast } from "../../core/dialogs/dialogs";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponApi } from "../../school/coupon/CouponApi";
import { CouponActionEnum, CouponBean } from "../../school/coupon/CouponBean";
import { useErrand } from "../kit/useErrand";
import { useStateFrom } from "../kit/useStateFrom";
import { BottomListModalView } from "../page/BottomListModalView";
import CouponAlertBottom from "./CouponAlertBottom";
import HomeCouponItem from "./HomeCouponItem";
import { onUse } from "./onUse";

/**
 * Looked up by the action the sheet was opened with, so the title stays the same after the claim.
 */
const TITLES: Record<number, string> = {
  [CouponActionEnum.KNOWN]: "您的优惠已到账",
  [CouponActionEnum.CLICK_GET]: "您的专属优惠券",
};

/** What is left to do once every coupon has been claimed. */
const AFTER_CLAIM: Record<number, number> = {
  [CouponActionEnum.CLICK_GET]: CouponActionEnum.RECEIVED,
  [CouponActionEnum.CLAIM]: CouponActionEnum.USED,
};

interface Props {
  /** A `CouponActionEnum` value. */
  action: number;
  given: CouponBean[];
  clickUseEnable: boolean;
  /** Called after every press of the button. */
  onAction?: () => void;
}

export function CouponSheet({ action, given, clickUseEnable, onAction }: Props) {
  const [coupons, setCoupons] = useStateFrom(given);
  const unclaimed = coupons.filter(({ is_draw }) => is_draw === 0);
  // With `CLICK_GET`, one coupon left at `is_draw` 0 keeps "一键领取"; at none left it becomes
  // `RECEIVED`. `KNOWN` has no follow-up and stays.
  const shown = unclaimed.length === 0 ? (AFTER_CLAIM[action] ?? action) : action;

  // Finds coupons by identity and puts changed copies in their place, leaving the given objects
  // untouched.
  const markClaimed = (claimed: CouponBean[]) =>
    setCoupons((current) =>
      current.map((coupon) =>
        claimed.includes(coupon) ? Object.assign(new CouponBean(), coupon, { is_draw: 1 }) : coupon,
      ),
    );

  const claimAll = useErrand(async () => {
    // A refusal throws here, so nothing is marked and the button still offers the claim.
    await CouponApi.batchUserGetCoupon(unclaimed);
    markClaimed(unclaimed);
    showToast("领取成功");
  });

  const act = () => {
    const [first, second] = coupons;
    if (shown === CouponActionEnum.RECEIVED) return showToast("请选择优惠券使用");
    if (shown !== CouponActionEnum.KNOWN && shown !== CouponActionEnum.USED) return claimAll();
    // A single coupon is opened directly, and `onUse` closes the sheet itself. With several there
    // is no telling which is meant, so the sheet just closes.
    if (shown === CouponActionEnum.USED && first && !second) return onUse({}, first);
    return closeModal();
  };
  const press = () => {
    const work = act();
    // Runs without waiting for the work, so it says nothing about whether a claim succeeded.
    onAction?.();
    return work;
  };

  return (
    <BottomListModalView
      title={TITLES[action] ?? "支付优惠"}
      data={coupons}
      renderItem={({ item }) => (
        <HomeCouponItem
          data={item}
          clickUseEnable={clickUseEnable}
          onClick={() => markClaimed([item])}
        />
      )}
      BottomComponent={<CouponAlertBottom couponType={shown} onClickAction={press} />}
      sepSize={12}
      needSplit
      topStyle={styles.top}
      listStyle={styles.list}
      rootStyle={styles.sheet}
    />
  );
}

const styles = ScaledStyleSheet.create({
  sheet: { paddingBottom: 0 },
  top: { justifyContent: "flex-start", marginTop: 20, marginBottom: 20, marginLeft: 18 },
  list: { marginHorizontal: 18 },
});
