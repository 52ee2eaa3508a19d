/*
 * Picks how a stack screen moves. On Android each screen fades in while it grows to full size;
 * elsewhere it slides, or only fades if its route entry sets `disableSlider`.
 */
import type { StackCardStyleInterpolator } from "@react-navigation/stack";
import { Animated } from "react-native";
import { isAndroid } from "../core/platform/platform";
import type { RouteEntry } from "../core/router/routeTable";

/** How a screen comes in: 0 is hidden, 1 shown, and up to 2 while the next screen covers it. */

const forSlide: StackCardStyleInterpolator = ({ current, next, inverted, layouts: { screen } }) => {
  const clamp = (progress: Animated.AnimatedInterpolation<number>) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: "clamp" });
  // Each part is clamped before the sum, so an overshoot of one can't pass for movement of the
  // other. With the next screen half in, 1 + 0.5 gives 1.5, and a screen 400 wide stands at -100.
  const progress = Animated.add(clamp(current.progress), next ? clamp(next.progress) : 0);
  const translateX = Animated.multiply(
    progress.interpolate({
      inputRange: [0, 1, 2],
      outputRange: [screen.width, 0, screen.width * -0.5],
      extrapolate: "clamp",
    }),
    inverted,
  );
  return { cardStyle: { transform: [{ translateX }] } };
};

const forFade: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: current.progress },
});

const SafeScaleInterpolator: StackCardStyleInterpolator = ({ current }) => {
  const { progress } = current;
  if (!progress) return {};
  // Opacity runs from 0 and scale from 0.92, so half way they are 0.5 and 0.96.
  const between = (from: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, 1], extrapolate: "clamp" });
  return { cardStyle: { opacity: between(0), transform: [{ scale: between(0.92) }] } };
};

export function transitionOf({ disableSlider }: RouteEntry): StackCardStyleInterpolator {
  if (isAndroid()) return SafeScaleInterpolator;
  return disableSlider ? forFade : forSlide;
}
