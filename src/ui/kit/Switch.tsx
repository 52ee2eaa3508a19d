/*
 * Draws an on/off switch that keeps no state: a press only reports the opposite of `checked`, and
 * the thumb glides once the parent passes the new value back.
 */
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Glide } from "./Glide";
import { Touchable } from "./Touchable";

interface Props {
  checked: boolean;
  onChange?: (checked: boolean) => void;
  /** The colour while it is on. */
  color?: string;
  label?: string;
}

export function Switch({ checked, onChange, color = globalColors.mainColor, label }: Props) {
  // What is left of the track's width after the padding on both sides and the thumb: 48 - 4 - 24 =
  // 20 before scaling. Changing any of these sizes in the styles moves the end point with it.
  const travel = styles.track.width - 2 * styles.track.padding - styles.thumb.width;
  return (
    <Touchable
      role="switch"
      aria-checked={checked}
      label={label}
      activeOpacity={1}
      onPress={() => onChange?.(!checked)}
      style={[styles.track, checked && { backgroundColor: color }]}
    >
      <Glide x={checked ? travel : 0} duration={150} style={styles.thumb} />
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  track: {
    width: 48,
    height: 28,
    padding: 2,
    borderRadius: 14,
    backgroundColor: globalColors.splitLineDark,
  },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: "#fff",
    boxShadow: "0 1px 3px rgba(0,0,0,0.2)",
  },
});
