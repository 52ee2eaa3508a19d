import type { Ref } from "react";
import { type KeyDownEvent, TouchableOpacity, View, type ViewInstance } from "react-native";
import type { TouchableProps } from "./Touchable";
import { usePress } from "./usePress";

/** As on phones, with the keys that press it in a browser. */
export function Touchable({
  ref,
  onPress,
  onLongPress,
  activeOpacity = 0.6,
  clickEnable = true,
  label,
  role,
  style,
  ...props
}: TouchableProps) {
  const press = usePress(onPress);
  const longPress = usePress(onLongPress);
  if (!onPress && !onLongPress)
    return <View {...{ ref, role, style }} aria-label={label} {...props} />;
  const isBusy = press.isBusy || longPress.isBusy;
  const isButton = role === undefined || role === "button";
  return (
    <TouchableOpacity
      aria-label={label}
      aria-disabled={!clickEnable}
      aria-busy={isBusy || undefined}
      {...props}
      {...(isButton ? { ref: asButton(ref) } : { ref, role, onKeyDownCapture: pressBySpace })}
      activeOpacity={clickEnable ? activeOpacity : 1}
      style={isBusy ? [style, { opacity: activeOpacity }] : style}
      onPress={clickEnable ? press.onPress : undefined}
      onLongPress={clickEnable ? longPress.onPress : undefined}
    />
  );
}

/**
 * With the role among its properties it would become a `<button>`, which takes a space typed into a field within it
 * for a press, and may hold no other button.
 */
const asButton = (ref?: Ref<ViewInstance>) => (view: ViewInstance | null) => {
  (view as unknown as HTMLElement | null)?.setAttribute("role", "button");
  if (typeof ref === "function") ref(view);
  else if (ref) ref.current = view;
};

/** Enter presses whatever has the focus, the space bar only buttons. */
function pressBySpace(event: KeyDownEvent): void {
  if (event.nativeEvent.key !== " " || event.target !== event.currentTarget) return;
  event.preventDefault();
  (event.currentTarget as unknown as HTMLElement).click();
}
