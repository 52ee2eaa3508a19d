import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";

interface Props {
  style?: StyleProp<ViewStyle>;
}

/** A hairline between two things. */
export const SplitLine = ({ style }: Props) => <View style={[styles.line, style]} />;

/** A line along the bottom edge of the view that it stands in. */
export const SplitLinePosition = ({ style }: Props) => <SplitLine style={[styles.bottom, style]} />;

/** Browsers may draw nothing at all for half a pixel. */
const HALF_POINT: ViewStyle = isWeb()
  ? { height: 1, transform: [{ scaleY: 0.5 }], transformOrigin: "bottom" }
  : { height: 0.5 };

const styles = StyleSheet.create({
  line: { ...HALF_POINT, backgroundColor: globalColors.splitLine },
  bottom: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
