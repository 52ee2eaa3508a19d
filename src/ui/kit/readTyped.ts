import type { TextInputProps } from "react-native";
import { isWeb } from "../../core/platform/platform";
import type { ReadTyped } from "../../core/text/typedNumber";

export interface InputProps extends TextInputProps {
  /** Reads each input. `onChangeText` gets what it gives, and the field shows that. */
  read?: ReadTyped;
}

/** The native `maxLength` would cut off the end of a pasted number before it is read. */
export function readTyped({ read, ...props }: InputProps): TextInputProps {
  if (!read) return props;
  const { value = "", maxLength = Number.POSITIVE_INFINITY, onChangeText } = props;
  return {
    ...props,
    maxLength: undefined,
    ...(isWeb() && {
      onChange: ({ target }) =>
        replaceText(target as unknown as HTMLInputElement, (text) => read(text, value, maxLength)),
    }),
    onChangeText: (text) => onChangeText?.(read(text, value, maxLength)),
  };
}

/** Phones leave the caret where it is; a browser would put it at the end. */
function replaceText(field: HTMLInputElement, change: (text: string) => string): void {
  const text = change(field.value);
  if (text === field.value) return;
  const caret = text.length - field.value.length + (field.selectionEnd ?? 0);
  field.value = text;
  field.setSelectionRange(caret, caret);
}
