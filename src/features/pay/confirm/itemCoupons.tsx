/*
 * Gives the coupon row of one item its text and opens a bottom modal for picking another coupon.
 * Both look the item up in the store's list of coupons by its id as a string; the modal passes a
 * picked coupon back to the store along with the item's id.
 */
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { PricedItemBean } from "../../../school/pay/payBeans";
import { worthText } from "../../../ui/coupon/couponWorth";
import type { PayConfirmStore } from "./PayConfirmStore";
import { PayCoupon } from "./PayCoupon";

/** The coupon of one item of a joint enrolment or a course package. */

const couponsOf = ({ mixedCoupons }: PayConfirmStore, { id }: PricedItemBean) =>
  mixedCoupons.get(String(id));

export function couponNameOf(store: PayConfirmStore, item: PricedItemBean): string {
  if (store.info.use_coupon !== YesOrNoEnum.YES) return "暂不可用";
  // Stands before the lookup, so a chosen coupon is named even while the list is loading.
  if (item.checked_coupon.coupon_id) return worthText("item", item.checked_coupon);
  const coupons = couponsOf(store, item);
  // Empty until the coupons have loaded.
  if (!coupons) return "";
  return coupons.length ? "请选择" : itn("noneUse");
}

export function showItemCoupons(store: PayConfirmStore, item: PricedItemBean): void {
  const coupons = couponsOf(store, item);
  // Neither an unloaded list nor an empty one opens a modal.
  if (!coupons?.length) return;
  showBottomModal(
    <PayCoupon
      coupons={coupons}
      comType="purchase"
      userCoupon={(couponId) => store.spendCoupon(couponId, item.id)}
    />,
  );
}
