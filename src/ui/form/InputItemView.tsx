/*
 * Draws one text field with room for a view at either side, and an eye button if it takes a
 * password. The input type picks the keyboard and other settings from INPUT_TYPE_PROP_CONFIG.
 * Settings are spread in rising priority: the verbatim ones, those of the type, then the caller's
 * inputProps. Only focus and the hiding of the password are kept here; the typed text belongs to
 * the caller.
 */
import { type ReactNode, useState } from "react";
import {
  type BlurEvent,
  type FocusEvent,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { INPUT_TYPE_PROP_CONFIG, type InputType } from "../../school/login/loginVocabulary";
import { Image } from "../kit/Image";
import type { InputProps } from "../kit/readTyped";
import { TextInput, VERBATIM } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  inputType: InputType;
  /** Overrides every setting of the field. */
  inputProps?: InputProps;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  leftView?: ReactNode;
  rightView?: ReactNode;
  editEnable?: boolean;
  /**
   * Used only for a password type, since no other draws the eye.
   */
  eyeStyle?: ImageStyle;
  /**
   * Give focus handlers here and not in inputProps: those are spread last and would replace the
   * wrapper that colours the underline.
   */
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
}

/** An underlined field of the sign-in forms; a password can be shown and hidden. */
export function InputItemView({
  inputType,
  inputProps,
  containerStyle,
  inputStyle,
  leftView,
  rightView,
  editEnable = true,
  eyeStyle = styles.eyePicture,
  onFocus,
  onBlur,
}: Props) {
  const [isFocused, setFocused] = useState(false);
  // A password starts hidden. The value has no effect on other types, as secureTextEntry also
  // needs isPassword.
  const [isHidden, setHidden] = useState(true);
  // Case is ignored, so a type such as "newPassword" would count just as "password" does.
  const isPassword = inputType.toLowerCase().includes("password");

  return (
    <View style={[styles.row, isFocused && styles.focused, containerStyle]}>
      {leftView}
      <TextInput
        editable={editEnable}
        {...VERBATIM}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        {...INPUT_TYPE_PROP_CONFIG[inputType]}
        secureTextEntry={isPassword && isHidden}
        style={[styles.input, inputStyle]}
        {...inputProps}
      />
      {isPassword ? (
        <Touchable
          label={isHidden ? "显示密码" : "隐藏密码"}
          style={styles.eye}
          onPress={() => setHidden(!isHidden)}
        >
          <Image picture={`module_common_ic_eye_${isHidden ? "close" : "open"}`} style={eyeStyle} />
        </Touchable>
      ) : null}
      {rightView}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: {
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#ccc",
  },
  focused: { borderBottomColor: globalColors.mainColor },
  input: {
    flex: 1,
    height: "100%",
    padding: 0,
    fontSize: 16,
    color: globalColors.titleColor,
    // Keeps the text level with what stands beside it.
    web: { lineHeight: 20 },
  },
  eye: { height: "100%", marginRight: -8, paddingHorizontal: 8, justifyContent: "center" },
  eyePicture: { width: 19, height: 16 },
});
