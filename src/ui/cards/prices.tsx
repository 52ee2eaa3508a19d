import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { FormerPrice } from "../price/FormerPrice";
import { PriceView, type PriceViewProps } from "../price/PriceView";

/** Prices, counts and what stands beside them, the same on every card. */

export const Price = (props: PriceViewProps) => <PriceView fontSize={17} {...props} />;

interface PricesProps {
  price: number;
  former: number;
  isEntityPrice?: boolean;
}

/** The former price stands beside the price, or below it in a narrow card. */
export const Prices = ({ price, former, isEntityPrice }: PricesProps) => (
  <View style={styles.prices}>
    <Price price={price} isEntityPrice={isEntityPrice} />
    <FormerPrice price={former} isEntityPrice={isEntityPrice} />
  </View>
);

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

/** As high in every row, unless a browser draws its texts larger. */
export const PriceLine = ({ note, children }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.left}>{typeof note === "string" ? <Note>{note}</Note> : note}</View>
    {children}
  </View>
);

const styles = ScaledStyleSheet.create({
  signedUp: { fontSize: 14, color: globalColors.mainColor1 },
  note: { flexShrink: 1, fontSize: 12, color: globalColors.quietColor },
  prices: { ...globalStyles.rowItemCenter, flexShrink: 1, flexWrap: "wrap", columnGap: 4 },
  line: { minHeight: 20, flexDirection: "row", alignItems: "center", gap: 6 },
  left: { ...globalStyles.rowItemCenter, flex: 1, gap: 4 },
});
