import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { Touchable } from "./Touchable";
import { useStateFrom } from "./useStateFrom";

export interface CheckboxProps {
  checked?: boolean;
  defaultChecked?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean) => void;
  /** What is to be ticked; a press on it ticks as well. */
  children?: ReactNode;
  /** Read out where there are no children. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  checkBoxStyle?: StyleProp<ViewStyle>;
  checkedImgStyle?: StyleProp<ImageStyle>;
}

/** A round box before its content. It ticks itself, and follows `checked` and `defaultChecked` when they change. */
export function Checkbox({
  checked = false,
  defaultChecked,
  disabled = false,
  onChange,
  children,
  label,
  style,
  checkBoxStyle,
  checkedImgStyle,
}: CheckboxProps) {
  const [isChecked, setChecked] = useStateFrom(defaultChecked ?? checked);
  const toggle = () => {
    setChecked(!isChecked);
    onChange?.(!isChecked);
  };
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      label={label}
      clickEnable={!disabled}
      onPress={toggle}
      style={[globalStyles.rowItemCenter, style]}
    >
      <View
        style={[
          globalStyles.center,
          styles.box,
          isChecked && styles.checked,
          disabled && (isChecked ? styles.faded : styles.grey),
          checkBoxStyle,
        ]}
      >
        {isChecked ? (
          <Image
            picture="module_common_ic_checkbox_checked"
            style={[styles.tick, checkedImgStyle]}
            resizeMode="contain"
          />
        ) : null}
      </View>
      {children === undefined ? null : <View style={styles.content}>{children}</View>}
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  box: { width: 22, height: 22, borderRadius: 11, borderWidth: 1, borderColor: "#ccc" },
  checked: {
    borderColor: globalColors.mainColor,
    backgroundColor: globalColors.mainColor,
    // The white tick needs it, also where the browser chooses the colours.
    web: { forcedColorAdjust: "none" },
  },
  faded: { opacity: 0.5 },
  grey: { backgroundColor: globalColors.supportLightColor },
  tick: { width: 12, height: 12 },
  content: { flex: 1, marginLeft: 10 },
});
