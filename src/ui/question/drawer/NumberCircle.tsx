import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../kit/Text";

interface Props {
  children: number;
  /** Without one the question is open. */
  colour?: string;
  size?: number;
}

/** A question's number on an answer card. */
export const NumberCircle = ({ children, colour, size = 36 }: Props) => (
  <Text
    style={[
      styles.circle,
      circle(adapterSize(size)),
      colour ? { color: "#fff", backgroundColor: colour, borderColor: colour } : null,
    ]}
  >
    {children}
  </Text>
);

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
    <Text style={styles.meaning}>{children}</Text>
  </View>
);

const circle = (size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  lineHeight: size - 2,
});

const styles = ScaledStyleSheet.create({
  circle: {
    borderWidth: 1,
    borderColor: "#CCC",
    fontSize: 14,
    textAlign: "center",
    color: globalColors.contentColor,
    overflow: "hidden",
  },
  dot: {
    width: 12,
    height: 12,
    marginRight: 6,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: "#CCC",
  },
  meaning: { fontSize: 12, color: globalColors.contentColor },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "20%", alignItems: "center", paddingVertical: 8 },
});
