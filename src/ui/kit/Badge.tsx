import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { checkEmpty } from "../../core/text/checkEmpty";
import { Text } from "./Text";

export interface BadgeProps {
  /** Nothing is drawn for the number 0, an empty text or none; the text "0" is drawn. */
  text?: number | string | null;
  /** A dot without the text. */
  dot?: boolean;
  /** The diameter. */
  size?: number;
  dotColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** A larger number reads as this one and "+". */
  overflowCount?: number;
  /** Sits in the top right corner of the view that it stands in. */
  corner?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Badge({
  text,
  dot = false,
  size = dot ? 5 : 20,
  dotColor = "#FF2B4E",
  textStyle,
  overflowCount = 99,
  corner = false,
  style,
}: BadgeProps) {
  if (checkEmpty(text) || text === 0) return null;
  const isAbove = typeof text === "number" && text > overflowCount;
  const shown = isAbove ? `${overflowCount}+` : String(text);
  const label = { ...styles.label, ...StyleSheet.flatten(textStyle) };
  const diameter = adapterSize(size);
  const isRound = dot || shown.length < 2;
  const width = isRound ? diameter : shown.length * label.fontSize;
  const frame: ViewStyle = {
    height: diameter,
    width,
    borderRadius: diameter / 2,
    backgroundColor: dotColor,
    ...(corner && { position: "absolute", top: 0, right: 0 }),
  };
  return (
    <View style={[globalStyles.center, frame, style]}>
      {dot ? null : <Text style={label}>{shown}</Text>}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  label: { fontSize: 10, color: "#fff" },
});
