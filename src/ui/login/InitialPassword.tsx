/*
 * Shows the starting password on a card whose button closes the modal. The button doesn't call
 * `onGone` itself: closing takes the card off the screen, and the cleanup of the effect then
 * reports it, so every way of leaving runs through one place.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";

interface Props {
  password: string;
  /** Called however the notice ends: by its button, or with the screen that it stands on. */
  onGone: () => void;
}

/** Tells a new learner the password that they have been given. */
export function InitialPassword({ password, onGone }: Props) {
  // The effect does nothing but return `onGone` as its cleanup. React also runs a cleanup when a
  // dependency changes, so callers must pass the same function at each drawing, or it is called
  // while the card still stands.
  useEffect(() => onGone, [onGone]);
  return (
    <View style={styles.card}>
      <View style={styles.lines}>
        <Text style={styles.text}>您已注册成功，初始密码为：</Text>
        <Text style={styles.password}>{password}</Text>
        <Text style={styles.text}>请及时前往个人中心更换密码</Text>
      </View>
      <Button type="primary" style={styles.button} onPress={() => closeModal()}>
        {itn("confirm")}
      </Button>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    width: 320,
    alignSelf: "center",
    alignItems: "center",
    padding: 20,
    paddingTop: 28,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  lines: { alignItems: "center", marginBottom: 24 },
  text: { fontSize: 15, color: globalColors.contentColor },
  button: { width: "100%" },
  password: { marginVertical: 14, fontSize: 22, fontWeight: "600", color: globalColors.titleColor },
});
