import { type GestureResponderEvent, TouchableOpacity, View, type ViewProps } from "react-native";

export interface TouchableProps extends ViewProps {
  onPress?: (event: GestureResponderEvent) => void;
  onLongPress?: (event: GestureResponderEvent) => void;
  activeOpacity?: number;
  /** False ignores taps. */
  clickEnable?: boolean;
  /** Read out in place of the content; needed where that is a picture alone. */
  label?: string;
}

/** What can be pressed. Without `onPress` it is a plain view and leaves the tap to whatever it stands in. */
export function Touchable({
  onPress,
  onLongPress,
  activeOpacity = 0.6,
  clickEnable = true,
  label,
  ...props
}: TouchableProps) {
  if (!onPress && !onLongPress) return <View aria-label={label} {...props} />;
  return (
    <TouchableOpacity
      role="button"
      aria-label={label}
      aria-disabled={!clickEnable}
      {...props}
      activeOpacity={clickEnable ? activeOpacity : 1}
      onPress={clickEnable ? onPress : undefined}
      onLongPress={clickEnable ? onLongPress : undefined}
    />
  );
}
