/*
 * Draws an icon and a text side by side in a tinted strip, or nothing at all while `isShow` is
 * false, so that it takes up no room then.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";

/** A strip above the bottom bar that says why there is nothing to buy. */
export const BottomHint = ({ isShow, text }: { isShow: boolean; text: string }) =>
  isShow ? (
    <View style={styles.strip}>
      <Image picture="module_course_ic_reminder" style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;

/**
 * The height is fixed at 36 and doesn't grow with the text, so the text has to be short.
 */
const styles = ScaledStyleSheet.create({
  strip: { ...globalStyles.rowItemCenter, height: 36, paddingLeft: 15, backgroundColor: "#FFF9E8" },
  icon: { width: 13, height: 13, marginRight: 6 },
  text: { fontSize: 13, color: globalColors.mainColor },
});
