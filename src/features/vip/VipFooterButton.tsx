/*
 * Shows the price and the purchase button as one pressable bar. It decides nothing itself: the
 * caller passes the price, whether to wait, and what a press does. A price of 12900 reads 129元 and
 * 0 reads 0元, while undefined leaves the label alone.
 */
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { GradientView } from "../../ui/kit/GradientView";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  /** In fen; undefined where there is nothing to buy. */
  price?: number;
  /**
   * Dims the button and blocks the press together, so a button that looks idle is idle.
   */
  isWaiting: boolean;
  /**
   * The open return type admits handlers that return a promise.
   */
  onPress: () => unknown;
}

/** The bar at the foot: what the chosen membership costs, and the way to buy it. */
export const VipFooterButton = ({ price, isWaiting, onPress }: Props) => (
  <View style={styles.bar}>
    <Touchable
      style={[formColumn, isWaiting && styles.waiting]}
      clickEnable={!isWaiting}
      onPress={onPress}
    >
      <GradientView colors={["#FFA63D", "#F27A0C"]} angle={270} style={styles.button}>
        {price === undefined ? null : (
          <Text style={styles.unit}>
            <Text style={styles.amount}>{price / 100}</Text>元
          </Text>
        )}
        <Text style={styles.label}>立即开通</Text>
      </GradientView>
    </Touchable>
  </View>
);

/**
 * The radius of 23 is half the button's height, which rounds its ends fully.
 */
const styles = ScaledStyleSheet.create({
  bar: {
    height: 60,
    justifyContent: "center",
    paddingHorizontal: 15,
    backgroundColor: "#fff",
    boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)",
  },
  waiting: { opacity: 0.5 },
  button: { ...globalStyles.rowCenter, gap: 10, height: 46, borderRadius: 23 },
  unit: { fontSize: 13, fontWeight: "bold", color: "#fff" },
  amount: { fontSize: 22 },
  label: { fontSize: 16, fontWeight: "bold", color: "#fff" },
});
