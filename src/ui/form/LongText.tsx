/*
 * Wraps TextInput for text of several lines, with the value held by the caller. The caller's
 * remaining props are spread first, so they can't turn off multiline.
 */
import type { StyleProp, TextStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { TextInput } from "../kit/Text";

interface Props {
  /** Read out, since the title stands apart. */
  label: string;
  placeholder?: string;
  maxLength?: number;
  value: string;
  onChange: (value: string) => void;
  /**
   * Comes after the field's own style, so it can replace the height of 60, which holds three lines
   * of 20.
   */
  style?: StyleProp<TextStyle>;
}

/** A field for several lines. */
export const LongText = ({ label, placeholder = "请输入", onChange, style, ...input }: Props) => (
  <TextInput
    {...input}
    style={[styles.input, style]}
    multiline
    onChangeText={onChange}
    placeholder={placeholder}
    aria-label={label}
  />
);

const styles = ScaledStyleSheet.create({
  input: {
    height: 60,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: "top",
    color: globalColors.titleColor,
  },
});
