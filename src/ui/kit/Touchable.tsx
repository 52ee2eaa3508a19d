import type { Ref } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  View,
  type ViewInstance,
  type ViewProps,
} from "react-native";
import { useFingerRoom } from "./useFingerRoom";
import { usePress } from "./usePress";

export interface TouchableProps extends ViewProps {
  ref?: Ref<ViewInstance>;
  /** Return the promise of what takes its time: until it ends the control is busy. */
  onPress?: (event: GestureResponderEvent) => unknown;
  onLongPress?: (event: GestureResponderEvent) => unknown;
  activeOpacity?: number;
  /** False ignores taps. */
  clickEnable?: boolean;
  /** Read out in place of the content; needed where that is a picture alone. */
  label?: string;
  /** For a control that stays down until it is pressed again. */
  "aria-pressed"?: boolean;
}

/**
 * What can be pressed. A small one takes presses beside it, too. Where others stand close, give it a `hitSlop` of its
 * own.
 * Without `onPress` it is a plain view and leaves the tap to whatever it stands in.
 */
export function Touchable({
  onPress,
  onLongPress,
  activeOpacity = 0.6,
  clickEnable = true,
  label,
  style,
  ...props
}: TouchableProps) {
  const press = usePress(onPress);
  const longPress = usePress(onLongPress);
  const room = useFingerRoom();
  if (!onPress && !onLongPress) return <View aria-label={label} style={style} {...props} />;
  const isBusy = press.isBusy || longPress.isBusy;
  return (
    <Pressable
      role="button"
      aria-label={label}
      // `disabled` would hand the tap on to whatever it stands in.
      aria-disabled={!clickEnable}
      aria-busy={isBusy}
      // What a browser calls pressed is selected on a phone.
      aria-selected={props["aria-pressed"]}
      {...room}
      {...props}
      onPress={clickEnable ? press.onPress : undefined}
      onLongPress={clickEnable ? longPress.onPress : undefined}
      style={({ pressed }) => [
        style,
        (isBusy || (pressed && clickEnable)) && { opacity: activeOpacity },
      ]}
    />
  );
}
