/*
 * Tells the learner that the period is booked and links to the schedule. The link replaces this
 * page, which itself has replaced the booking form, so going back from the schedule leads to
 * neither.
 */
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { SuccessPage } from "../../../ui/page/SuccessPage";

export default function AppointSuccessScreen() {
  // The sentence is cut into three texts in a row because only the middle one can be pressed.
  return (
    <SuccessPage picture="module_period_appointment_submit_success">
      <View style={styles.line}>
        <Text style={styles.text}>预约成功，前往</Text>
        <Touchable role="link" onPress={() => globalRouter.replace("schedule")}>
          <Text style={[styles.text, styles.link]}>我的排课</Text>
        </Touchable>
        <Text style={styles.text}>查看</Text>
      </View>
    </SuccessPage>
  );
}

const styles = ScaledStyleSheet.create({
  line: { flexDirection: "row" },
  text: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  link: { color: globalColors.mainColor },
});
