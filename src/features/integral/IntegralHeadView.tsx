/*
 * Lays out the learner's avatar, name and points in one row, with room for an element at the right
 * end, for which `HeadPill` provides a matching button. While `integral` is undefined nothing
 * follows the label, whereas 0 is shown as a number. The points are a polite live region, so
 * screen readers can announce them once they arrive.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Avatar } from "../../ui/kit/Avatar";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  img: string;
  name: string;
  /** None until it is known. */
  integral?: number;
  /**
   * Takes only the width it needs; the texts between it and the avatar get the rest.
   */
  rightView?: ReactNode;
}

/** Who collects points, and how many there are; stands on the picture at the top of a page. */
export const IntegralHeadView = ({ img, name, integral, rightView }: Props) => (
  <View style={styles.row}>
    <Avatar url={img} size={44} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.points} aria-live="polite">
        积分:{"  "}
        {integral}
      </Text>
    </View>
    {rightView}
  </View>
);

/** The button at its right end. */
export const HeadPill = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.pill} onPress={onPress}>
    <Text style={styles.pillText}>{text}</Text>
  </Touchable>
);

/**
 * `flex: 1` on `texts` makes a long name end in its one line instead of pushing the button out.
 * All texts are white and need a darker picture behind them.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, marginHorizontal: 20 },
  texts: { flex: 1, gap: 4, marginHorizontal: 12 },
  name: { fontSize: 18, lineHeight: 24, fontWeight: "bold", color: "#fff" },
  points: { fontSize: 12, lineHeight: 17, color: "#fff" },
  pill: {
    ...globalStyles.center,
    height: 24,
    paddingHorizontal: 11,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "#fff",
  },
  pillText: { fontSize: 12, color: "#fff" },
});
