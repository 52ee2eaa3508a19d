import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect, useRef } from "react";
import { Keyboard, StyleSheet, type TextInputInstance, View } from "react-native";
import { isAndroid, isIOS, isWeb } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { draftOf } from "../../school/drafts";
import { Button } from "../kit/Button";
import { Text, TextInput } from "../kit/Text";
import { useErrand } from "../kit/useErrand";

interface Props {
  subject: string;
  placeholder: string;
  maxLength?: number;
  submit: (text: string) => Promise<void>;
  onClose: () => void;
}

/** An Android phone shows no keyboard for a field that is still sliding in. */
const SLIDE = 250;

/** The line at the bottom edge in which a comment is written. */
export const CommentEditor = observer(function CommentEditor({ subject, ...props }: Props) {
  const draft = draftOf(`comment on ${subject}`, { text: "" });
  const { text } = draft.form;
  const input = useRef<TextInputInstance>(null);

  useLayoutEffect(() => {
    // Otherwise the browser would scroll the page to the field, which is still sliding in.
    if (isWeb()) (input.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, []);
  useEffect(() => {
    if (!isAndroid()) return;
    const focus = setTimeout(() => input.current?.focus(), SLIDE);
    // The line for news closes with the keyboard.
    const isNews = props.maxLength !== undefined;
    const keyboard = Keyboard.addListener("keyboardDidHide", () => isNews && props.onClose());
    return () => {
      clearTimeout(focus);
      keyboard.remove();
    };
  }, []);

  const send = useErrand(async () => {
    if (!text) return;
    await draft.send(async () => {
      await props.submit(text);
      // What was typed meanwhile stays.
      if (draft.form.text === text) props.onClose();
    });
  });
  return (
    <View style={styles.bar}>
      <View style={styles.pill}>
        {/* A browser's field doesn't grow with its text, so it lies over an unseen copy that does. */}
        <Text style={[styles.text, styles.measure]} aria-hidden>{`${text}\u200b`}</Text>
        <TextInput
          ref={input}
          style={[StyleSheet.absoluteFill, styles.text]}
          multiline
          autoFocus={isIOS()}
          maxLength={props.maxLength}
          placeholder={props.placeholder}
          aria-label={props.placeholder}
          value={text}
          onChangeText={(typed) => draft.change({ text: typed })}
        />
      </View>
      <Button type="primary" style={[styles.send, !text && styles.idle]} onPress={send}>
        发送
      </Button>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 10,
    padding: 15,
    backgroundColor: "#fff",
  },
  pill: {
    flex: 1,
    minHeight: 36,
    maxHeight: 136,
    borderRadius: 18,
    overflow: "hidden",
    backgroundColor: globalColors.backgroundColor,
  },
  text: {
    paddingVertical: 8,
    paddingHorizontal: 15,
    fontSize: 14,
    lineHeight: 20,
    color: globalColors.titleColor,
    textAlignVertical: "center",
  },
  measure: { opacity: 0 },
  send: { width: 60, height: 36, paddingHorizontal: 0, borderRadius: 18 },
  idle: { opacity: 0.5 },
});
