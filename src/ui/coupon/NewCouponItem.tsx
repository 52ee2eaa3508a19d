/*
 * Draws a coupon row as a ticket. `useCouponRow` works out the texts, the button and the state;
 * this only picks the stamp.
 */
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponTicket } from "./CouponTicket";
import { type CouponRowProps, useCouponRow } from "./useCouponRow";

interface Props extends CouponRowProps {
  style?: StyleProp<ViewStyle>;
}

/** The ticket of the learner's coupon list and of the detail pages' coupon sheets. */
export default observer(function NewCouponItem({ style, ...props }: Props) {
  // The two flags are taken out here because the ticket knows only `stamp`. A coupon both used and
  // expired shows the used one.
  const { isUsed, isExpired, ...row } = useCouponRow(props);
  return (
    <CouponTicket
      {...row}
      stamp={
        (isUsed && "module_coupon_used_icon") || (isExpired && "module_coupon_coupon_expired_icon")
      }
      style={[styles.row, style]}
    />
  );
});

const styles = ScaledStyleSheet.create({ row: { paddingHorizontal: 15 } });
