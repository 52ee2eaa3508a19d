/*
 * Draws a two-way switch whose state lives with the caller: value says which half is chosen, and a
 * press on the other half is reported through onChange. The knob glides only once the caller
 * passes the new value back.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Glide } from "../../../ui/kit/Glide";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

export type Order = "hot" | "new";

interface Props {
  value: Order;
  onChange: (value: Order) => void;
}

/**
 * Gives the halves their order from left to right; the knob's position below relies on "new" being
 * the second.
 */
const ORDERS = ["hot", "new"] as const;

/** The most popular first, or the newest. */
export function SwitchButton({ value, onChange }: Props) {
  // For "new" the knob moves by 48 - 2 = 46. With its left edge at 1 it then spans 47 to 95 of the
  // 96 wide track, which leaves the same gap of 1 on both sides.
  return (
    <View style={styles.track} role="radiogroup" aria-label={itn("postSort")}>
      <Glide x={value === "new" ? styles.knob.width - 2 : 0} duration={300} style={styles.knob} />
      {ORDERS.map((order) => (
        <Touchable
          key={order}
          style={styles.half}
          role="radio"
          aria-checked={order === value}
          onPress={() => order !== value && onChange(order)}
        >
          <Text style={[styles.title, order === value && styles.chosen]}>{itn(order)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  track: {
    flexDirection: "row",
    width: 96,
    height: 28,
    borderRadius: 14,
    backgroundColor: globalColors.splitLine,
  },
  knob: {
    position: "absolute",
    top: 1,
    left: 1,
    width: 48,
    height: 26,
    borderRadius: 13,
    backgroundColor: "#fff",
    boxShadow: "0 1px 3px rgba(0,0,0,0.12)",
  },
  half: { ...globalStyles.center, flex: 1 },
  title: { fontSize: 13, color: globalColors.quietColor },
  chosen: { color: globalColors.titleColor },
});
