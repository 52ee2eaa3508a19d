import { useEffect, useRef, useState } from "react";
import { Animated } from "react-native";
import { isWeb } from "../../core/platform/platform";

/** Fades something in and out: `progress` runs from 0 to 1 and back, `isMounted` ends once it is gone. */
export function useAppearance(
  isVisible: boolean,
  duration = 200,
): { isMounted: boolean; progress: Animated.Value } {
  const [isMounted, setMounted] = useState(isVisible);
  const progress = useRef(new Animated.Value(0)).current;
  if (isVisible && !isMounted) setMounted(true);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration,
      useNativeDriver: !isWeb(),
    });
    animation.start(({ finished }) => {
      if (finished && !isVisible) setMounted(false);
    });
    return () => animation.stop();
  }, [isVisible, duration, progress]);

  return { isMounted, progress };
}
