import { useEffect, useRef, useState } from "react";
import { Animated, useWindowDimensions } from "react-native";

/** Enough for a long picture to fill the width of the screen. */
const MAX_SCALE = 10;
/** What two taps zoom to. */
const TAP_SCALE = 2.5;

const clamp = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

export interface Point {
  x: number;
  y: number;
}

/** Enlarges and moves what fills the screen. React doesn't draw it again at every step, which would jerk. */
export function useZoom(isShown: boolean, onZoom: (isZoomed: boolean) => void) {
  const { width, height } = useWindowDimensions();
  const [view] = useState(() => ({
    scale: new Animated.Value(1),
    translateX: new Animated.Value(0),
    translateY: new Animated.Value(0),
  }));
  const now = useRef({ scale: 1, translateX: 0, translateY: 0 }).current;

  const draw = (duration = 0) => {
    for (const name of ["scale", "translateX", "translateY"] as const) {
      const animation = { toValue: now[name], duration, useNativeDriver: false };
      if (duration) Animated.timing(view[name], animation).start();
      else view[name].setValue(now[name]);
    }
  };
  const moveTo = (x: number, y: number) => {
    now.translateX = clamp(x, (width * (now.scale - 1)) / 2);
    now.translateY = clamp(y, (height * (now.scale - 1)) / 2);
  };
  /** The point `around` which it grows stays where it is on the screen. */
  const zoomTo = (wanted: number, around: Point) => {
    const scale = Math.min(Math.max(wanted, 1), MAX_SCALE);
    const growth = scale / now.scale;
    const [x, y] = [around.x - width / 2, around.y - height / 2];
    now.scale = scale;
    moveTo(x - (x - now.translateX) * growth, y - (y - now.translateY) * growth);
    onZoom(scale > 1);
  };

  useEffect(() => {
    if (isShown || now.scale === 1) return;
    Object.assign(now, { scale: 1, translateX: 0, translateY: 0 });
    draw();
  }, [isShown]);

  const { scale, translateX, translateY } = view;
  return {
    style: { flex: 1, transform: [{ translateX }, { translateY }, { scale }] },
    moveBy({ x, y }: Point) {
      moveTo(now.translateX + x, now.translateY + y);
      draw();
    },
    zoomBy(factor: number, around: Point) {
      zoomTo(now.scale * factor, around);
      draw();
    },
    toggle(around: Point) {
      zoomTo(now.scale > 1 ? 1 : TAP_SCALE, around);
      draw(200);
    },
  };
}
