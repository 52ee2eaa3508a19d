/*
 * Shows an alert whose body is a text field, and hands the typed text to the caller once it is
 * confirmed. Each input goes into a variable of the call rather than into React state, so typing
 * doesn't draw the alert anew. The confirm button and the keyboard's submit key share one handler,
 * which reads that variable.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Text, TextInput } from "./Text";

/** An alert with a field, whose text the confirm button hands on. Returns the key that removes it. */
export function prompt(
  title: string,
  message: ReactNode,
  onConfirm: (text: string) => void,
  defaultValue = "",
): number {
  // Begins with the default, so confirming an untouched field hands that on.
  let text = defaultValue;
  const confirm = () => onConfirm(text);
  const field = (
    <View style={styles.content}>
      {message ? <Text style={styles.message}>{message}</Text> : null}
      <TextInput
        autoFocus
        aria-label={title}
        defaultValue={defaultValue}
        onChangeText={(typed) => {
          text = typed;
        }}
        onSubmitEditing={() => {
          // Submitting presses no button of the alert, so it is removed here. `key` is set further
          // down, but `alert` has returned by then.
          overlays.removeAlert(key);
          confirm();
        }}
        style={styles.field}
      />
    </View>
  );
  const key = overlays.alert(title, field, [
    { text: itn("cancel"), style: styles.cancel },
    { text: itn("confirm"), onPress: confirm },
  ]);
  return key;
}

const styles = ScaledStyleSheet.create({
  content: { padding: 20 },
  message: {
    marginBottom: 12,
    fontSize: 15,
    lineHeight: 22,
    textAlign: "center",
    color: globalColors.contentColor,
  },
  field: {
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: globalColors.splitLineDark,
    fontSize: 15,
    color: globalColors.titleColor,
  },
  cancel: { color: globalColors.contentColor },
});
