import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect, useRef } from "react";
import { Keyboard, StyleSheet, type TextInputInstance, View } from "react-native";
import { isAndroid, isIOS, isWeb } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { TextDraft } from "../../school/drafts";
import { Button } from "../kit/Button";
import { Text, TextInput } from "../kit/Text";

interface Props {
  placeholder: string;
  draft: TextDraft & { send: (text: string) => Promise<unknown> };
  maxLength?: number;
  /** On Android: the learner has closed the keyboard, and the editor may close with it. */
  onKeyboardGone?: () => void;
}

/** An Android phone shows no keyboard for a field that is still sliding in. */
const SLIDE = 250;

/** The line at the bottom edge in which a comment is written. */
export const CommentEditor = observer(function CommentEditor({ draft, ...props }: Props) {
  const { text } = draft;
  const input = useRef<TextInputInstance>(null);

  useLayoutEffect(() => {
    // Otherwise the browser would scroll the page to the field, which is still sliding in.
    if (isWeb()) (input.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, []);
  useEffect(() => {
    if (!isAndroid()) return;
    const focus = setTimeout(() => input.current?.focus(), SLIDE);
    const keyboard = Keyboard.addListener("keyboardDidHide", () => props.onKeyboardGone?.());
    return () => {
      clearTimeout(focus);
      keyboard.remove();
    };
  }, []);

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
          onChangeText={draft.setText}
        />
      </View>
      <Button
        type="primary"
        style={[styles.send, !text && styles.idle]}
        onPress={() => (text ? draft.send(text) : undefined)}
      >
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
