import { useEffect, useRef } from "react";
import { Animated } from "react-native";
import { isWeb } from "../../core/platform/platform";

interface Options extends Pick<Animated.TimingAnimationConfig, "duration" | "easing"> {
  /** Where it begins; at `target` without it. */
  from?: number;
  /** The number has arrived at `target`. */
  onEnd?: () => void;
}

/** A number that moves to `target` whenever that changes. */
export function useAnimated(
  target: number,
  { from = target, onEnd, ...timing }: Options,
): Animated.Value {
  const value = useRef(new Animated.Value(from)).current;
  useEffect(() => {
    const animation = Animated.timing(value, {
      ...timing,
      toValue: target,
      useNativeDriver: !isWeb(),
    });
    animation.start(({ finished }) => finished && onEnd?.());
    return () => animation.stop();
  }, [value, target]);
  return value;
}
