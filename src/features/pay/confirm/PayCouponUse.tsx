/*
 * A card with one row shows the worth of the checked coupon, or the text for none, and the row
 * gets a press handler only while a coupon is checked.
 */
import { observer } from "mobx-react-lite";
import type { Id } from "../../../core/beans";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { itn } from "../../../core/text/dictionary";
import { worthText } from "../../../ui/coupon/couponWorth";
import { Row, RowCard, Value } from "../parts";
import type { PayConfirmStore } from "./PayConfirmStore";
import { PayCoupon } from "./PayCoupon";

/** The coupon of an order that can have only one. */
export const PayCouponUse = observer(function PayCouponUse({ store }: { store: PayConfirmStore }) {
  const { checkedCoupon, coupons } = store;
  const choose = () => {
    // Without coupons the sheet would have nothing to offer, so the press ends here. Otherwise the
    // choice goes back by its id to the store.
    if (!coupons.length) return;
    const use = (couponId: Id) => store.spendCoupon(couponId);
    showBottomModal(<PayCoupon coupons={coupons} comType="purchase" userCoupon={use} />);
  };
  return (
    <RowCard>
      <Row label={itn("coupon")} onPress={checkedCoupon && choose}>
        <Value>{checkedCoupon ? worthText("order", checkedCoupon) : itn("noneUse")}</Value>
      </Row>
    </RowCard>
  );
});
