import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { Touchable, type TouchableProps } from "./Touchable";

export interface ButtonProps extends Omit<TouchableProps, "clickEnable" | "style"> {
  /** Filled or outlined in the main colour; grey without it. */
  type?: "primary" | "ghost";
  size?: "large" | "middle" | "small";
  /** Ignores presses but looks the same. A page that wants it faded gives it a `style`. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
}

/** A text button with round ends; its children are the text. */
export function Button({
  type,
  size = "large",
  disabled = false,
  style,
  fontStyle,
  children,
  ...props
}: ButtonProps) {
  return (
    <Touchable
      {...props}
      clickEnable={!disabled}
      style={[frames.large, frames[size], type && frames[type], style]}
    >
      <Text numberOfLines={1} style={[labels.large, labels[size], type && labels[type], fontStyle]}>
        {children}
      </Text>
    </Touchable>
  );
}

const frames = ScaledStyleSheet.create({
  large: {
    height: 39,
    borderRadius: 20,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: "#e5e5e5",
    justifyContent: "center",
  },
  middle: { height: 31, minWidth: 100, borderRadius: 16, paddingHorizontal: 20 },
  small: { height: 27, minWidth: 65, borderRadius: 14, paddingHorizontal: 15 },
  primary: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  ghost: { borderColor: globalColors.mainColor, backgroundColor: "transparent" },
});

const labels = ScaledStyleSheet.create({
  large: { fontSize: 16, color: "#333", textAlign: "center" },
  middle: { fontSize: 14 },
  small: { fontSize: 12 },
  primary: { color: "#fff" },
  ghost: { color: globalColors.mainColor },
});
