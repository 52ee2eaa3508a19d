import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

interface Props {
  /** Per cent, as a number or as the text that the server sent. */
  rate: number | string;
  style?: StyleProp<ViewStyle>;
}

/** How much of something is done. The text beside it says the same to those who don't see it. */
export const ProgressBar = ({ rate, style }: Props) => (
  <View style={[styles.track, style]}>
    <View style={[styles.done, { width: `${Math.max(0, Math.min(Number(rate) || 0, 100))}%` }]} />
  </View>
);

const styles = ScaledStyleSheet.create({
  track: {
    height: 4,
    borderRadius: 2,
    overflow: "hidden",
    backgroundColor: globalColors.dividerColor,
  },
  done: { height: "100%", borderRadius: 2, backgroundColor: globalColors.mainColor },
});
