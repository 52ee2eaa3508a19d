import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { CouponApi } from "../../school/coupon/CouponApi";
import RichText from "../../ui/html/RichText";
import { formColumn } from "../../ui/page/FooterButton";
import { HeaderView } from "../../ui/page/HeaderView";
import { SloganView } from "../../ui/page/SloganView";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";

export default function CouponUseRulesScreen() {
  const [rules, setRules] = useState("");
  useEffect(() => {
    CouponApi.couponRules().then(
      ({ coupon_use_contract }) => setRules(coupon_use_contract),
      // The learner has been told why there are none.
      () => {},
    );
  }, []);
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={itn("couponUseRules")} />
      <ScrollView style={globalStyles.flex} contentContainerStyle={styles.text}>
        <RichText nodes={rules} />
      </ScrollView>
      <SloganView needShowSchool />
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  text: { ...formColumn, padding: 15 },
});
