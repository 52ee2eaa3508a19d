import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";

/** Points to the menu with which WeChat hands a page over to another browser. */
export const WxPoint = () => (
  // A tap anywhere reaches the mask, which closes the hint.
  <View style={styles.hint} pointerEvents="none">
    <Image picture="module_appdownload_point" style={styles.point} />
    <View>
      <View style={styles.line}>
        <Text style={styles.text}>1. 请点击右上角</Text>
        <Image picture="module_appdownload_right" style={styles.right} />
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>2. 选择“在浏览器打开“</Text>
        <Image picture="module_appdownload_browser" style={styles.browser} />
      </View>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  hint: { alignItems: "center", paddingTop: 12 },
  point: { width: 58, height: 72, alignSelf: "flex-end", marginRight: 24, marginBottom: 12 },
  line: { ...globalStyles.rowItemCenter, height: 44 },
  text: { fontSize: 18, color: "#fff" },
  right: { width: 34, height: 20, marginLeft: 10 },
  browser: { width: 34, height: 34, marginLeft: 10 },
});
