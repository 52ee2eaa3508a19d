/*
 * Shows coupons in two forms: as small tickets for a row, and as a full list in a bottom sheet
 * where they can be claimed. The sheet works on the caller's own coupon objects and writes changes
 * into them, so the tickets and a sheet opened later read the same records.
 */
import { closeModal, showBottomModal } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { worthText } from "../coupon/couponWorth";
import NewCouponItem from "../coupon/NewCouponItem";
import { Backdrop } from "../kit/Backdrop";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { BottomListModalView } from "../page/BottomListModalView";

/** The coupons that can be claimed for a thing. A claim is noted in the coupon: the sheet may be opened again. */
export function showCoupons(coupons: readonly CouponBean[]): void {
  // `close` has its value only after `showBottomModal` returns. The items therefore call it
  // through an arrow function; handing over `close` itself would read the constant too early and
  // throw.
  const close = showBottomModal(
    <BottomListModalView
      title="优惠券"
      data={coupons}
      renderItem={({ item }) => (
        <NewCouponItem
          isGet
          data={item}
          onChangeData={(next) => Object.assign(item, next)}
          onRefused={() => close()}
        />
      )}
      BottomComponent={<CouponBottom />}
    />,
  );
}

/** The foot of a sheet of coupons. */
function CouponBottom() {
  // The sheet is closed before the route changes, so that it doesn't stay over the rules.
  const open = () => {
    closeModal();
    routeTo("couponUseRules");
  };
  return (
    <Touchable style={styles.foot} onPress={open}>
      <Image picture="module_course_question" style={styles.icon} />
      <Text style={styles.rules}>使用协议</Text>
    </Touchable>
  );
}

export const SimpleCouponItem = ({ data }: { data: CouponBean }) => (
  <Backdrop picture="module_course_bg_coupon_small" style={styles.ticket}>
    <Text style={styles.terms}>{worthText("offer", data)}</Text>
  </Backdrop>
);

/**
 * A `ticket` is 20 high, like the content of an `OfferRow`, so tickets that wrap to a second line
 * are hidden there.
 */
const styles = ScaledStyleSheet.create({
  foot: { ...globalStyles.rowCenter, alignSelf: "center", paddingTop: 15, paddingHorizontal: 15 },
  icon: { width: 16, height: 16, marginRight: 5 },
  rules: { fontSize: 13, color: globalColors.quietColor },
  ticket: { height: 20, paddingHorizontal: 10 },
  terms: { fontSize: 12, lineHeight: 20, color: globalColors.newPriceColor },
});
