import { View, type ViewProps } from "react-native";

export interface GradientViewProps extends ViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without them. */
  locations?: readonly number[];
  /** 0 runs from top to bottom, 270 from left to right. */
  angle?: number;
}

/** Fills its area with a linear gradient. */
export function GradientView({
  colors,
  locations = [],
  angle = 0,
  style,
  ...props
}: GradientViewProps) {
  const stops = colors.map((color, index) => {
    const location = locations[index];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  const backgroundImage = `linear-gradient(${(angle + 180) % 360}deg, ${stops.join(", ")})`;
  return <View {...props} style={[stops.length > 1 && { backgroundImage }, style]} />;
}
