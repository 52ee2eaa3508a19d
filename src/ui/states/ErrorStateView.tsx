/*
 * Draws full-page notices from one layout: a picture, a title, perhaps a hint, and a button. The
 * two exported views only choose the words and hand `onPress` through, so loading again or signing
 * in is the caller's work. Their flags have opposite defaults: without props one shows the network
 * error, the other shows `loginText`.
 */
import { View } from "react-native";
import { globalColors, globalStyles, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useReadOut } from "./useReadOut";

interface NoticeProps {
  title: string;
  /**
   * Without it, or when it is empty, no line is drawn.
   */
  hint?: string;
  button: string;
  onPress?: () => void;
}

/** The layout that the error view and the sign-in view share. */
function Notice({ title, hint, button, onPress }: NoticeProps) {
  // Only the title is handed over, not the hint or the button's label.
  useReadOut(title);
  return (
    <View style={[globalStyles.flex, globalStyles.center]}>
      <Image picture="module_common_ic_error" style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
      <Touchable style={styles.button} onPress={onPress}>
        <Text style={styles.label}>{button}</Text>
      </Touchable>
    </View>
  );
}

interface ErrorProps {
  isNetError?: boolean;
  /**
   * Used only when `isNetError` is false: passed alone, it is ignored and the network words are
   * shown.
   */
  errorText?: string;
  onPress?: () => void;
}

export function ErrorStateView({ isNetError = true, errorText = "", onPress }: ErrorProps) {
  return (
    <Notice
      title={isNetError ? itn("mobileNetError") : errorText}
      hint={isNetError ? itn("checkNet") : undefined}
      button={itn("reload")}
      onPress={onPress}
    />
  );
}

interface LoginProps {
  /**
   * True puts the network title and hint in place of `loginText`, while the button still asks for
   * the sign-in.
   */
  isLogin?: boolean;
  loginText?: string;
  onPress?: () => void;
}

export function LoginStateView({ isLogin = false, loginText = "", onPress }: LoginProps) {
  return (
    <Notice
      title={isLogin ? itn("mobileNetError") : loginText}
      hint={isLogin ? itn("checkNet") : undefined}
      button="请先登录"
      onPress={onPress}
    />
  );
}

const styles = ScaledStyleSheet.create({
  picture: { width: 118, height: 138 },
  title: {
    marginTop: 26,
    marginHorizontal: 30,
    textAlign: "center",
    fontSize: 16,
    color: globalColors.supportColor,
  },
  hint: { marginTop: 12, fontSize: 12, color: readable("#C4C4C4", globalColors.quietColor) },
  button: {
    marginTop: 25,
    width: 130,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: globalColors.mainColor,
  },
  label: { fontSize: 15, color: "#fff" },
});
