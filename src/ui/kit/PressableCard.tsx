import type { ReactNode } from "react";
import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { usePress } from "./usePress";

interface Props {
  style: StyleProp<ViewStyle>;
  onPress?: () => unknown;
  children: ReactNode;
}

/** A card that can be pressed anywhere. Keyboards and screen readers go through its buttons: its title is one of them. */
export function PressableCard({ style, onPress, children }: Props) {
  const press = usePress(onPress);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      aria-busy={press.isBusy || undefined}
      style={({ pressed }) => [style, onPress && (pressed || press.isBusy) && { opacity: 0.7 }]}
      onPress={press.onPress}
    >
      {children}
    </Pressable>
  );
}
