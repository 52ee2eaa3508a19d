/*
 * A setting row with a text input in place of the value and the arrow. It keeps no text itself, so
 * the caller has to feed each change back through value.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { ReadTyped } from "../../../core/text/typedNumber";
import { SettingItem } from "../../../ui/form/SettingItem";
import { TextInput } from "../../../ui/kit/Text";

interface Props {
  title: string;
  value: string;
  onChange: (value: string) => void;
  /**
   * Handed to the input as it is; a row for free text, such as the nickname, leaves it out.
   */
  read?: ReadTyped;
}

/** A row in which the learner writes. */
export const TextRow = ({ title, value, onChange, read }: Props) => (
  <SettingItem
    title={title}
    isShowRightArrow={false}
    isShowSplitLine
    rightView={
      <TextInput
        style={styles.input}
        value={value}
        onChangeText={onChange}
        read={read}
        placeholder="请输入"
        aria-label={title}
      />
    }
  />
);

const styles = ScaledStyleSheet.create({
  input: {
    flex: 2,
    height: "100%",
    padding: 0,
    textAlign: "right",
    fontSize: 14,
    color: globalColors.titleColor,
  },
});
