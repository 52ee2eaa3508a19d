import { useRef, useState } from "react";
import { Animated, useWindowDimensions } from "react-native";

const MAX_SCALE = 5;
/** What two taps zoom to. */
const TAP_SCALE = 2.5;

const clamp = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

export interface Point {
  x: number;
  y: number;
}

/** Enlarges and moves what fills the screen, past React for the sake of smoothness. */
export function useZoom(onZoom: (isZoomed: boolean) => void) {
  const { width, height } = useWindowDimensions();
  const [values] = useState(() => ({
    scale: new Animated.Value(1),
    translateX: new Animated.Value(0),
    translateY: new Animated.Value(0),
  }));
  const now = useRef({ scale: 1, x: 0, y: 0 }).current;

  const moveTo = (x: number, y: number) => {
    now.x = clamp(x, (width * (now.scale - 1)) / 2);
    now.y = clamp(y, (height * (now.scale - 1)) / 2);
    values.translateX.setValue(now.x);
    values.translateY.setValue(now.y);
  };
  const zoomTo = (wanted: number, around: Point) => {
    const scale = Math.min(Math.max(wanted, 1), MAX_SCALE);
    const growth = scale / now.scale;
    const [x, y] = [around.x - width / 2, around.y - height / 2];
    now.scale = scale;
    values.scale.setValue(scale);
    moveTo(x - (x - now.x) * growth, y - (y - now.y) * growth);
    onZoom(scale > 1);
  };

  const { scale, translateX, translateY } = values;
  return {
    style: { flex: 1, transform: [{ translateX }, { translateY }, { scale }] },
    moveBy: ({ x, y }: Point) => moveTo(now.x + x, now.y + y),
    /** The point stays where it is on the screen. */
    zoomBy: (factor: number, around: Point) => zoomTo(now.scale * factor, around),
    toggle: (around: Point) => zoomTo(now.scale > 1 ? 1 : TAP_SCALE, around),
  };
}
