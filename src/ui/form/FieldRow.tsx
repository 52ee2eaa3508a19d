import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { InputProps } from "../kit/readTyped";
import { Text, TextInput } from "../kit/Text";

interface Props extends Omit<InputProps, "style"> {
  label: string;
  /** The same for fields below each other, so that they begin at one left edge. */
  labelWidth: number;
  height: number;
}

/** A label at the left, and the field that it names. */
export const FieldRow = ({ label, labelWidth, height, ...input }: Props) => (
  <View style={[styles.row, { minHeight: adapterSize(height) }]}>
    <Text style={[styles.label, { width: adapterSize(labelWidth) }]}>{label}</Text>
    <TextInput aria-label={label} {...input} style={styles.input} />
  </View>
);

const styles = ScaledStyleSheet.create({
  row: globalStyles.rowItemCenter,
  label: { fontSize: 15, color: globalColors.titleColor },
  input: {
    flex: 1,
    alignSelf: "stretch",
    padding: 0,
    fontSize: 15,
    color: globalColors.titleColor,
  },
});
