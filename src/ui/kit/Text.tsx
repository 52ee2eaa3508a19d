import type { Ref } from "react";
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextProps,
} from "react-native";
import { createStyle } from "../../core/style/ScaledStyleSheet";

/**
 * The texts of the app. They keep their size whatever font scale the phone is set to, since the layouts are drawn
 * for it; on some Android phones an unnamed font cuts off the last character.
 */

const font = { android: { fontFamily: "" } };
const textStyle = createStyle(font);
/** A browser's own frame round the field that has the focus doesn't go with ours, and its fields never shrink. */
const fieldStyle = createStyle({ ...font, web: { outlineStyle: "none", minWidth: 0 } });

export const Text = ({ style, ...props }: TextProps) => (
  <NativeText allowFontScaling={false} style={[textStyle, style]} {...props} />
);

export const TextInput = ({
  style,
  ...props
}: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <NativeTextInput allowFontScaling={false} style={[fieldStyle, style]} {...props} />
);
