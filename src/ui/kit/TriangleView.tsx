/*
 * Draws a triangle without an image. Borders of a view with no area meet in slanted lines, so one
 * coloured border beside transparent ones shows as a triangle. The scaled size is split into
 * border widths, and `dir` picks which sides get them.
 */
import { View, type ViewStyle } from "react-native";
import { adapterSize } from "../../core/style/ScaledStyleSheet";

type Corner = "top_right" | "top_left" | "bottom_left" | "bottom_right";
/**
 * The same four corners with their words swapped; both spellings draw alike.
 */
type SameCorner = "right_top" | "left_top" | "left_bottom" | "right_bottom";

interface Props {
  /** Where it points, or the corner that it fills. */
  dir?: "up" | "down" | "left" | "right" | Corner | SameCorner;
  width?: number;
  height?: number;
  color?: string;
}

/** A triangle, drawn as the borders of a view without a size. */
export function TriangleView({ dir = "down", width = 10, height = 10, color = "red" }: Props) {
  const [w, h] = [adapterSize(width), adapterSize(height)];
  // Two transparent sides of half the width put the tip in the middle: 10 gives 5 and 5.
  const upright = { borderLeftWidth: w / 2, borderRightWidth: w / 2 };
  const lying = { borderTopWidth: h / 2, borderBottomWidth: h / 2 };
  // The coloured side is the base, opposite the tip, so `down` uses the top border.
  const top = { borderTopWidth: h, borderTopColor: color };
  const bottom = { borderBottomWidth: h, borderBottomColor: color };
  // A corner has one transparent side at full width: top coloured and right transparent leave the
  // right angle at the top left.
  const shapes: Record<NonNullable<Props["dir"]>, ViewStyle> = {
    up: { ...upright, ...bottom },
    down: { ...upright, ...top },
    left: { ...lying, borderRightWidth: w, borderRightColor: color },
    right: { ...lying, borderLeftWidth: w, borderLeftColor: color },
    top_right: { ...top, borderLeftWidth: w },
    right_top: { ...top, borderLeftWidth: w },
    top_left: { ...top, borderRightWidth: w },
    left_top: { ...top, borderRightWidth: w },
    bottom_left: { ...bottom, borderRightWidth: w },
    left_bottom: { ...bottom, borderRightWidth: w },
    bottom_right: { ...bottom, borderLeftWidth: w },
    right_bottom: { ...bottom, borderLeftWidth: w },
  };
  return <View style={{ width: 0, height: 0, borderColor: "transparent", ...shapes[dir] }} />;
}
