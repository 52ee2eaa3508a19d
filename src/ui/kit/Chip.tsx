/*
 * Draws a pill with a text that tells screen readers whether it is checked. It keeps no state: a
 * press only calls `onPress`, and the look changes once the parent passes another `isChosen`. What
 * isn't taken out of the props, such as `clickEnable`, goes on to `Touchable`.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

interface Props {
  text: string;
  isChosen: boolean;
  /** Of chips with the role "checkbox" several can be chosen. */
  role?: "radio" | "checkbox";
  clickEnable?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A choice among others that stand beside it. */
export const Chip = ({ text, isChosen, role = "radio", style, ...touchable }: Props) => (
  <Touchable
    {...touchable}
    role={role}
    aria-checked={isChosen}
    style={[styles.chip, isChosen && styles.chosen, style]}
  >
    <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
  </Touchable>
);

/**
 * One line of 20 with 6 above and below gives the 32 of `minHeight`, and the radius is half of
 * that, so the ends are round.
 */
const styles = ScaledStyleSheet.create({
  chip: {
    minHeight: 32,
    maxWidth: "100%",
    justifyContent: "center",
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: globalColors.mainColorLight1 },
  text: { textAlign: "center", fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  chosenText: { fontWeight: "bold", color: globalColors.mainColor },
});
