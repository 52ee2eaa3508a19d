/*
 * A text input for several lines that keeps no text of its own: it shows value and passes each
 * change to onChange.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TextInput } from "../../../ui/kit/Text";

interface Props {
  /** Read out, since the title stands apart. */
  label: string;
  placeholder?: string;
  value: string;
  onChange: (value: string) => void;
}

/** A field for several lines. */
export const LongText = ({ label, placeholder = "请输入", value, onChange }: Props) => (
  <TextInput
    style={styles.input}
    multiline
    value={value}
    onChangeText={onChange}
    placeholder={placeholder}
    aria-label={label}
  />
);

/**
 * The height fits three lines of 20. Without the alignment Android would centre a short text
 * vertically.
 */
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
