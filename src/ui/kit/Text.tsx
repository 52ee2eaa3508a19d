import { type Ref, useContext } from "react";
import {
  type KeyDownEvent,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextInstance,
  type TextProps,
} from "react-native";
import { isIOS, isWeb } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { apart } from "./apart";
import { FormSubmit } from "./Form";
import { ReadAloud } from "./LiveView";
import { type InputProps, readTyped } from "./readTyped";
import { useComposition } from "./useComposition";
import { usePress } from "./usePress";

/**
 * The texts of the app. They keep their size whatever font scale the phone is set to, since the layouts are drawn
 * for it; on some Android phones an unnamed font cuts off the last character.
 */

const font = { android: { fontFamily: "" } };
/** In a browser as on a phone: only a text that may shrink does, and then it breaks long words, too. */
const textStyle = createStyle({ ...font, web: { flexShrink: 0, minWidth: 0, maxWidth: "100%" } });
/**
 * Phones keep room above and below the text, and would cut it in a low field. A browser's own frame round the field that
 * has the focus doesn't go with ours, and its fields never shrink.
 */
const fieldStyle = createStyle({
  ios: { padding: 0 },
  android: { ...font.android, padding: 0 },
  web: { outlineStyle: "none", minWidth: 0 },
});
const busyStyle = { opacity: 0.6 };

/** A text that can be pressed. A browser leaves it to us to press it by keyboard. */
const link = {
  role: "link",
  onKeyDown({ nativeEvent, currentTarget }: KeyDownEvent) {
    if (nativeEvent.key === "Enter") (currentTarget as unknown as HTMLElement).click();
  },
} as const;

export const Text = ({ style, ...props }: TextProps & { ref?: Ref<TextInstance> }) => {
  const isLive = props["aria-live"] === "polite";
  const text = (
    <NativeText
      allowFontScaling={false}
      style={[textStyle, style]}
      {...(props.onPress && link)}
      // React Native translates `aria-live` for views alone.
      {...(isLive && { accessibilityLiveRegion: "polite" })}
      {...props}
    >
      {apart(props.children)}
    </NativeText>
  );
  if (!isLive || !isIOS()) return text;
  return (
    <>
      {text}
      <ReadAloud>{props.children}</ReadAloud>
    </>
  );
};

/** For accounts, codes and answers: no keyboard may correct them, and no spelling service read them. */
export const VERBATIM = {
  autoCapitalize: "none",
  autoCorrect: false,
  spellCheck: false,
} as const satisfies TextInputProps;

/** The field looks busy while what its Enter key has begun goes on. On a phone that key doesn't send a form. */
export function TextInput({
  style,
  onSubmitEditing,
  ...props
}: InputProps & { ref?: Ref<TextInputInstance> }) {
  const submitForm = useContext(FormSubmit);
  const submit = usePress(onSubmitEditing ?? (isWeb() ? submitForm : undefined));
  const field = useComposition(readTyped(props));
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={globalColors.quietColor}
      selectionColor={globalColors.mainColor}
      aria-busy={submit.isBusy}
      style={[fieldStyle, style, submit.isBusy && busyStyle]}
      {...field}
      onSubmitEditing={submit.onPress}
    />
  );
}
