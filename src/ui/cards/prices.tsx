import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { PriceView, type PriceViewProps } from "../price/PriceView";

/** Prices, counts and what stands beside them, the same on every card. */

export const Price = (props: PriceViewProps) => <PriceView fontSize={17} {...props} />;

/** In place of the price of what the learner owns. */
export const SignedUp = () => <Text style={styles.signedUp}>已报名</Text>;

export const Note = ({ children }: { children: ReactNode }) => (
  <Text style={styles.note} numberOfLines={1}>
    {children}
  </Text>
);

interface LineProps {
  /** At the left; gives way to what stands at the right. */
  note?: ReactNode;
  children?: ReactNode;
}

/** A line of fixed height, so that prices stand at the same height in every row. */
export const PriceLine = ({ note, children }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.left}>{typeof note === "string" ? <Note>{note}</Note> : note}</View>
    {children}
  </View>
);

const styles = ScaledStyleSheet.create({
  signedUp: { fontSize: 14, color: globalColors.mainColor1 },
  note: { flexShrink: 1, fontSize: 12, color: globalColors.quietColor },
  line: { height: 20, flexDirection: "row", alignItems: "center", gap: 6 },
  left: { ...globalStyles.rowItemCenter, flex: 1, gap: 4 },
});
