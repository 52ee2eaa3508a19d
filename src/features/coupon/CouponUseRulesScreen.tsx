import { itn } from "../../core/text/dictionary";
import { CouponApi } from "../../school/coupon/CouponApi";
import { TextPage } from "../../ui/html/TextPage";
import { SloganView } from "../../ui/page/SloganView";

const loadRules = async () => (await CouponApi.couponRules()).coupon_use_contract;

export default function CouponUseRulesScreen() {
  return (
    <TextPage title={itn("couponUseRules")} onFetch={loadRules}>
      <SloganView needShowSchool />
    </TextPage>
  );
}
