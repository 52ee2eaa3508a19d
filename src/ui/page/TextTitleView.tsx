/*
 * Sets the title in a row between two gradient lines, which share one colour list and differ in
 * their angle.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { GradientView } from "../kit/GradientView";
import { Text } from "../kit/Text";

/** A small title between two lines that fade away from it. */
export const TextTitleView = ({ title }: { title: string }) => (
  <View style={globalStyles.rowCenter}>
    <GradientView colors={FADING} angle={270} style={styles.line} />
    <Text style={styles.title}>{title}</Text>
    <GradientView colors={FADING} angle={90} style={styles.line} />
  </View>
);

/**
 * Starts at alpha 0 and ends in the full colour. Angles 270 and 90 run it in opposite directions,
 * which mirrors the two lines.
 */
const FADING = ["rgba(153, 153, 153, 0)", globalColors.supportColor];

const styles = ScaledStyleSheet.create({
  line: { width: 40, height: 1 },
  title: { marginHorizontal: 10, fontSize: 12, color: globalColors.quietColor },
});
