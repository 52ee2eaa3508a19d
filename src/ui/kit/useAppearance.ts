import { useState } from "react";
import type { Animated } from "react-native";
import { useAnimated } from "./useAnimated";

/** Fades something in and out: `progress` runs from 0 to 1 and back, `isMounted` ends once it is gone. */
export function useAppearance(
  isVisible: boolean,
  duration = 200,
): { isMounted: boolean; progress: Animated.Value } {
  const [isMounted, setMounted] = useState(isVisible);
  if (isVisible && !isMounted) setMounted(true);
  const progress = useAnimated(isVisible ? 1 : 0, {
    from: 0,
    duration,
    onEnd() {
      if (!isVisible) setMounted(false);
    },
  });
  return { isMounted, progress };
}
