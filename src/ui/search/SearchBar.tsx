/*
 * Draws a search row: a rounded box with the text field, and a button beside it. It holds no state
 * of its own. The text comes in as `value` among the field's props and goes out through
 * `onChangeText`, so the caller has to feed each change back. Passing or leaving out `onClear`
 * adds or removes the cross inside the box.
 */
import { type TextInputProps, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text, TextInput } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props extends TextInputProps {
  /** The text of the button beside the field. */
  button: string;
  /**
   * Runs for the button alone; the keyboard's search key reports through `onSubmitEditing` among
   * the field's props.
   */
  onPress: () => void;
  /** Offers to empty the field. */
  onClear?: () => void;
}

/**
 * `field` is spread first, so the props after it win: a `style` or `enterKeyHint` from the caller
 * has no effect. `placeholder` is taken out because it also names the field for screen readers,
 * which have nothing else to go by.
 */
export const SearchBar = ({ button, onPress, onClear, placeholder, ...field }: Props) => (
  <View style={styles.bar}>
    <View style={styles.box}>
      <Image picture="module_common_search_icon" style={styles.icon} />
      <TextInput
        {...field}
        placeholder={placeholder}
        aria-label={placeholder}
        enterKeyHint="search"
        style={styles.input}
      />
      {onClear ? (
        <Touchable style={styles.clear} onPress={onClear} label="清空">
          <Image picture="module_common_ic_img_close" style={styles.clearIcon} />
        </Touchable>
      ) : null}
    </View>
    <Touchable style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{button}</Text>
    </Touchable>
  </View>
);

const styles = ScaledStyleSheet.create({
  bar: { ...globalStyles.rowItemCenter, height: 44, paddingLeft: 15, backgroundColor: "#fff" },
  box: {
    ...globalStyles.rowItemCenter,
    flex: 1,
    height: 34,
    paddingLeft: 12,
    borderRadius: 17,
    backgroundColor: globalColors.backgroundColor,
  },
  icon: { width: 16, height: 16, marginRight: 8 },
  input: {
    flex: 1,
    height: "100%",
    padding: 0,
    fontSize: 14,
    color: globalColors.titleColor,
  },
  clear: { ...globalStyles.center, width: 36, height: "100%" },
  clearIcon: { width: 15, height: 15 },
  button: { ...globalStyles.center, height: "100%", paddingHorizontal: 15 },
  buttonText: { fontSize: 15, color: globalColors.titleColor },
});
