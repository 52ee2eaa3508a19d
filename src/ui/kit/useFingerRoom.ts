import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The size that a finger meets easily. A control is enlarged to it if it is smaller than `ENOUGH`. */
const FINGER = 44;
const ENOUGH = 38;

const missing = (size: number) => (size > 0 && size < ENOUGH ? Math.ceil((FINGER - size) / 2) : 0);

/** Has a small control take presses beside it, too. It looks as before. */
export function useFingerRoom() {
  const [x, setX] = useState(0);
  const [y, setY] = useState(0);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setX(missing(layout.width));
    setY(missing(layout.height));
  };
  return { hitSlop: { left: x, top: y, right: x, bottom: y }, onLayout };
}
