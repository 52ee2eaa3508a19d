/*
 * Puts a short text on a gradient, and renders nothing for a missing or empty one, so callers can
 * pass an optional text unchecked.
 */
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { GradientView } from "../kit/GradientView";
import { Text } from "../kit/Text";

/** A small gold pill for discounts and what members get. */
export const GoldBadge = ({ text }: { text?: string }) =>
  text ? (
    <GradientView colors={["#e8d7aa", "#f0e1ba"]} angle={270} style={styles.pill}>
      <Text style={styles.text}>{text}</Text>
    </GradientView>
  ) : null;

/**
 * The radius is half the height.
 */
const styles = ScaledStyleSheet.create({
  pill: { height: 16, justifyContent: "center", paddingHorizontal: 6, borderRadius: 8 },
  text: { fontSize: 10, color: "#7a5a1e" },
});
