import type { Ref } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  View,
  type ViewInstance,
  type ViewProps,
} from "react-native";

export interface TouchableProps extends ViewProps {
  ref?: Ref<ViewInstance>;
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
  style,
  ...props
}: TouchableProps) {
  if (!onPress && !onLongPress) return <View aria-label={label} style={style} {...props} />;
  return (
    <Pressable
      role="button"
      aria-label={label}
      // `disabled` would hand the tap on to whatever it stands in.
      aria-disabled={!clickEnable}
      {...props}
      onPress={clickEnable ? onPress : undefined}
      onLongPress={clickEnable ? onLongPress : undefined}
      style={({ pressed }) => [style, pressed && clickEnable && { opacity: activeOpacity }]}
    />
  );
}
