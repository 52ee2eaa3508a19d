/*
 * Prints the fixed rules of membership and, where the settings allow it, a link to the treaty. A
 * press on the link opens the treaty's rich text in a dialog. The settings are read while drawing,
 * so the link follows them.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showNoTitleAlert } from "../../core/dialogs/dialogs";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import RichText from "../../ui/html/RichText";
import { Text } from "../../ui/kit/Text";

/** How many days a month or a year of membership has, and what happens to a membership that still runs. */
export const VipRules = observer(function VipRules() {
  // While the settings are missing, treaty_state is undefined and the link stays away.
  const { treaty_state, treaty_content = "" } = globalStore.configStore.configs.vip_setting ?? {};
  const showTreaty = () =>
    void showNoTitleAlert(
      <View style={styles.treaty}>
        <RichText nodes={treaty_content} webViewStyle={styles.treatyText} />
      </View>,
    );
  return (
    <Text style={styles.rules}>
      注：一个月=30天，一个季度=90天，半年=180天，一年=365天；会员还在有效期内时不支持开通更低等级会员，开通更高等级会员时有效期从当前日期开始计算，原会员剩余有效期将按实付金额折算抵扣。
      {treaty_state === 1 ? (
        <Text style={styles.link} onPress={showTreaty}>
          《会员协议》
        </Text>
      ) : null}
    </Text>
  );
});

/**
 * The text's maximum height equals that of its box, so a long treaty scrolls inside the dialog
 * instead of stretching it.
 */
const styles = ScaledStyleSheet.create({
  rules: {
    marginTop: 14,
    marginHorizontal: 15,
    fontSize: 12,
    lineHeight: 20,
    color: globalColors.quietColor,
  },
  link: { color: globalColors.linkColor, textDecorationLine: "underline" },
  treaty: { width: 225, height: 300, marginVertical: 20, alignSelf: "center" },
  treatyText: { maxHeight: 300, overflow: "scroll" },
});
