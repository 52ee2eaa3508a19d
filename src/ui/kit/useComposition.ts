import { useState } from "react";
import type { TextInputProps } from "react-native";
import { isIOS } from "../../core/platform/platform";

/**
 * While Chinese is composed, an iPhone counts the Latin letters against `maxLength`: the last characters couldn't be
 * written. Here the letters may exceed it until they have become Chinese. `onChangeText` never gets more.
 */
export function useComposition(props: TextInputProps): TextInputProps {
  const { value, maxLength, onChangeText, onBlur } = props;
  const [beyond, setBeyond] = useState<{ text: string; value: string }>();
  if (!isIOS() || !isWriting(props) || value === undefined || maxLength === undefined) return props;

  return {
    ...props,
    maxLength: undefined,
    value: beyond?.value === value ? beyond.text : value,
    onChangeText(text) {
      const { start, end } = changeOf(value, text);
      const room = Math.max(maxLength - start - end, 0);
      const added = text.slice(start, text.length - end);
      // Without half an emoji at its end.
      const kept = added.slice(0, room).replace(/[\ud800-\udbff]$/, "");
      const fitting = text.slice(0, start) + kept + text.slice(text.length - end);
      const isComposed = kept !== added && /[a-z']$/i.test(added);
      setBeyond(isComposed ? { text, value: fitting } : undefined);
      onChangeText?.(fitting);
    },
    onBlur(event) {
      setBeyond(undefined);
      onBlur?.(event);
    },
  };
}

/** Nobody composes numbers and passwords. */
const isWriting = ({
  keyboardType = "default",
  inputMode = "text",
  autoComplete,
}: TextInputProps) =>
  keyboardType === "default" && inputMode === "text" && !autoComplete?.includes("password");

/** How much stays in front of what was typed, and behind it. */
function changeOf(before: string, after: string): { start: number; end: number } {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++;
  return { start, end };
}
