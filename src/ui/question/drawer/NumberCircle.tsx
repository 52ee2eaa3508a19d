/*
 * Draws the numbers of an answer card, the grid they stand in and the legend that explains them. A
 * colour carries the state of a question, and `signs` may add a small character for the same
 * colour. `NumberCircle` and `Meaning` both draw it through `Sign`, so a number and its
 * explanation look alike. All of it works from props alone.
 */
import { Children, type ReactNode } from "react";
import { type TextStyle, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../kit/Text";
import { signs } from "./cardColours";

interface Props {
  children: number;
  /** Missing for a question without an answer. */
  colour?: string;
  /**
   * Given before scaling: the component puts it through `adapterSize` itself.
   */
  size?: number;
  /** What a screen reader says, unless a button around it has a name. */
  label?: string;
}

/** A question's number on an answer card. */
export const NumberCircle = ({ children, colour, size = 36, label }: Props) => (
  <View {...(label && { role: "img", "aria-label": label })}>
    <Text
      style={[
        styles.circle,
        circle(adapterSize(size)),
        colour ? [styles.filled, { backgroundColor: colour, borderColor: colour }] : null,
      ]}
    >
      {children}
    </Text>
    <Sign colour={colour} style={styles.corner} />
  </View>
);

/**
 * The colour string is the key into `signs`, so it must be written exactly as it is there. A
 * colour without an entry draws nothing. Screen readers skip the sign, and the state has to reach
 * them through a label or the button's name.
 */
const Sign = ({ colour = "", style }: { colour?: string; style?: TextStyle }) =>
  signs[colour] ? (
    <Text style={[styles.sign, { borderColor: colour }, style]} aria-hidden>
      {signs[colour]}
    </Text>
  ) : null;

/** The numbers of an answer card, five in a row. */
export const NumberGrid = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>
    {Children.map(children, (number) => (
      <View style={styles.cell}>{number}</View>
    ))}
  </View>
);

/** Says what a colour of the numbers means. */
export const Meaning = ({ colour, children }: { colour?: string; children: string }) => (
  <View style={globalStyles.rowItemCenter}>
    <View style={[styles.dot, colour ? { backgroundColor: colour, borderColor: colour } : null]} />
    <Sign colour={colour} style={styles.beside} />
    <Text style={styles.meaning}>{children}</Text>
  </View>
);

const circle = (size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  lineHeight: size - 2,
});

/**
 * A cell takes a fifth of the width, so seven numbers make a row of five and one of two that
 * begins at the left. `sign` follows the same sum as the circle: 15 high, less two borders of 1,
 * gives a line of 13.
 */
const styles = ScaledStyleSheet.create({
  circle: {
    borderWidth: 1,
    borderColor: "#CCC",
    fontSize: 14,
    textAlign: "center",
    color: globalColors.contentColor,
    overflow: "hidden",
  },
  // Also where the browser chooses the colours.
  filled: { color: "#fff", web: { forcedColorAdjust: "none" } },
  dot: {
    width: 12,
    height: 12,
    marginRight: 6,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: "#CCC",
  },
  sign: {
    width: 15,
    height: 15,
    borderWidth: 1,
    borderRadius: 8,
    fontSize: 9,
    lineHeight: 13,
    fontWeight: "bold",
    textAlign: "center",
    color: globalColors.titleColor,
    backgroundColor: "#fff",
  },
  corner: { position: "absolute", right: -4, bottom: -3 },
  beside: { marginLeft: -10, marginRight: 4 },
  meaning: { fontSize: 12, color: globalColors.contentColor },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "20%", alignItems: "center", paddingVertical: 8 },
});
