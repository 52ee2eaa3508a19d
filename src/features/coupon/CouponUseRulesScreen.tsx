/*
 * Shows the school's rules for using coupons, taken from the `coupon_use_contract` field, with the
 * slogan below.
 */
import { CouponApi } from "../../school/coupon/CouponApi";
import { TextPage } from "../../ui/html/TextPage";
import { SloganView } from "../../ui/page/SloganView";

const loadRules = async () => (await CouponApi.couponRules()).coupon_use_contract;

export default function CouponUseRulesScreen() {
  return (
    <TextPage onFetch={loadRules}>
      <SloganView needShowSchool />
    </TextPage>
  );
}
