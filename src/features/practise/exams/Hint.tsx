/*
 * Draws a small icon with a remark next to it, for the exam pages that need to explain something
 * in passing.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";

/** A quiet remark behind a small sign. */
export const Hint = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Image picture="module_practise_ic_exam_tip" style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The icon's margin of 3 and height of 14 leave 3 of the 20 line height, which centres it on the
 * first line when the text wraps.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", marginTop: 8 },
  icon: { width: 14, height: 14, marginTop: 3, marginRight: 6 },
  text: { flex: 1, fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
});
