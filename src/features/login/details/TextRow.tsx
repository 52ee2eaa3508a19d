import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SettingItem } from "../../../ui/form/SettingItem";
import { TextInput } from "../../../ui/kit/Text";

interface Props {
  title: string;
  value: string;
  onChange: (value: string) => void;
}

/** A row in which the learner writes. */
export const TextRow = ({ title, value, onChange }: Props) => (
  <SettingItem
    title={title}
    isShowRightArrow={false}
    isShowSplitLine
    rightView={
      <TextInput
        style={styles.input}
        value={value}
        onChangeText={onChange}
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
