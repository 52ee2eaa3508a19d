import { Image, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";

export default function AppointSuccessScreen() {
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("appoint_success")} />
      <View style={styles.page}>
        <Image
          source={image("module_period_appointment_submit_success")}
          style={styles.picture}
          alt=""
        />
        <View style={styles.line}>
          <Text style={styles.text}>预约成功，前往</Text>
          <Touchable role="link" onPress={() => globalRouter.replace("schedule")}>
            <Text style={[styles.text, styles.link]}>我的排课</Text>
          </Touchable>
          <Text style={styles.text}>查看</Text>
        </View>
      </View>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, alignItems: "center", paddingTop: 60, backgroundColor: "#fff" },
  picture: { width: 180, height: 180 },
  line: { flexDirection: "row", marginTop: 20 },
  text: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  link: { color: globalColors.mainColor },
});
