import type { ReactNode } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { useAnimated } from "./useAnimated";

export interface GlideProps {
  /** How far it stands from its own place. */
  x?: number;
  y?: number;
  /** Milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Glides to wherever it stands next. */
export function Glide({ x = 0, y = 0, duration, style, children }: GlideProps) {
  const translateX = useAnimated(x, { duration });
  const translateY = useAnimated(y, { duration });
  return (
    <Animated.View style={[style, { transform: [{ translateX }, { translateY }] }]}>
      {children}
    </Animated.View>
  );
}
