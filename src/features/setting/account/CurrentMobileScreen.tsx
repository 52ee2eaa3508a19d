/*
 * Shows the mobile number bound to the account and a button that opens the check needed to change
 * it. The number comes from the profile, which is observed, so a new number can appear here
 * without the page being opened again. The page itself changes nothing.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useProfile } from "./useProfile";

/** The mobile number to which the account belongs. */
export default observer(function CurrentMobileScreen() {
  const { mobile } = useProfile();
  // The number follows "+86" after three non-breaking spaces, which keep the gap at its full width
  // in browsers and prevent a line break within it.
  return (
    <TitledPage isBottomSafe>
      <View style={styles.page}>
        <View style={styles.number}>
          <Image picture="module_setting_mobile" style={styles.phone} />
          <Text style={styles.label}>当前绑定的手机号</Text>
          <Text style={styles.mobile}>{`+86\u00A0\u00A0\u00A0${mobile}`}</Text>
        </View>
        <Button type="primary" style={styles.change} onPress={() => routeTo("modifyMobileVerify")}>
          更换手机号
        </Button>
      </View>
    </TitledPage>
  );
});

/**
 * The number block and the button are pushed apart, held off the edges by 80 at the top and 140 at
 * the bottom.
 */
const styles = ScaledStyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 80,
    paddingBottom: 140,
    backgroundColor: "#fff",
  },
  number: { alignItems: "center" },
  phone: { width: 44, height: 44 },
  label: { marginTop: 24, fontSize: 17, color: globalColors.titleColor },
  mobile: { marginTop: 20, fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  change: { width: 160, height: 44, borderRadius: 22 },
});
