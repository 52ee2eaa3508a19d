import { View } from "react-native";
import type { GlideProps } from "./Glide";

/** The browser moves it. By script each step would cost as much as drawing a page. */
export function Glide({ x = 0, y = 0, duration, style, children }: GlideProps) {
  const move = { transitionProperty: "transform", transitionDuration: `${duration}ms` } as object;
  return (
    <View style={[style, move, { transform: [{ translateX: x }, { translateY: y }] }]}>
      {children}
    </View>
  );
}
