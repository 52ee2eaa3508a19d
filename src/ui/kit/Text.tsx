import type { Ref } from "react";
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextProps,
} from "react-native";
import { isAndroid } from "../../core/platform/platform";

/**
 * The texts of the app. They keep their size whatever font scale the phone is set to, since the layouts are drawn
 * for it; on some Android phones an unnamed font cuts off the last character.
 */

const font = isAndroid() ? { fontFamily: "" } : undefined;

export function Text({ style, ...props }: TextProps) {
  return <NativeText allowFontScaling={false} style={font ? [font, style] : style} {...props} />;
}

export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  return (
    <NativeTextInput allowFontScaling={false} style={font ? [font, style] : style} {...props} />
  );
}
