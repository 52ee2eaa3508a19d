/*
 * Shows a number of points in bold, followed by its unit in smaller type.
 */
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";

/** What something costs. */
export const Points = ({ count, isLarge = false }: { count: number; isLarge?: boolean }) => (
  <Text style={styles.unit}>
    <Text style={[styles.points, isLarge && styles.large]}>{count}</Text>积分
  </Text>
);

/**
 * The number inherits its colour from `unit`; `large` comes after `points` in the style array and
 * so replaces its size.
 */
const styles = ScaledStyleSheet.create({
  unit: { fontSize: 12, color: globalColors.mainTextColor },
  points: { fontSize: 17, fontWeight: "bold" },
  large: { fontSize: 24 },
});
