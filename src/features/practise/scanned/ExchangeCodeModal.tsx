/*
 * Shows a box over the page in which the learner types an exchange code and either sends it or
 * gives up. The outer component decides whether the box exists and passes on the progress of its
 * appearance; the inner one holds the typed code and runs the exchange. The parent controls isOpen
 * and supplies the exchange and what follows it.
 */
import { useRef, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { useDialog } from "../../../ui/kit/layers";
import { TextInput, VERBATIM } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useAppearance } from "../../../ui/kit/useAppearance";
import { useErrand } from "../../../ui/kit/useErrand";

interface Props {
  isOpen: boolean;
  /**
   * Has to reject when a code is refused, since a promise that resolves counts as success whatever
   * its value.
   */
  exchange: (code: string) => Promise<unknown>;
  onExchanged: () => void;
  /** The learner has no code. */
  onGiveUp: () => void;
}

/**
 * Asks for the code that unlocks the page. A part of the page and no usual dialog: only its own buttons close it, and
 * the sign-in page can open above it.
 */
export function ExchangeCodeModal({ isOpen, ...box }: Props) {
  // isMounted and not isOpen decides whether the box is drawn. The typed code lives in Box, so it
  // is lost on unmounting.
  const { isMounted, progress } = useAppearance(isOpen, 300);
  return isMounted ? <Box progress={progress} {...box} /> : null;
}

function Box({
  progress,
  exchange,
  onExchanged,
  onGiveUp,
}: Omit<Props, "isOpen"> & { progress: Animated.Value }) {
  const [code, setCode] = useState("");
  const layer = useRef<ViewInstance>(null);
  useDialog(layer);
  const { height } = useWindowDimensions();
  // The box slides up from one window height below its place: with a height of 800 it is 800 down
  // at progress 0, 400 at 0.5 and in place at 1.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // Serves both the button and submitting the field. A rejected exchange skips the lines after it,
  // so neither onExchanged nor the success message follows.
  const send = useErrand(async () => {
    await exchange(code);
    onExchanged();
    showToast("兑换成功！");
  });
  return (
    <View
      ref={layer}
      style={styles.layer}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label="输入兑换码"
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: progress }]} />
      <Animated.View style={[styles.box, { transform: [{ translateY }] }]}>
        <Image picture="module_practise_ic_subject_star" style={styles.star} />
        <Image picture="module_practise_ic_subject_title" style={styles.title} />
        <Touchable style={styles.close} label="关闭" onPress={onGiveUp}>
          <Image picture="module_practise_ic_subject_close" style={styles.cross} />
        </Touchable>
        <TextInput
          {...VERBATIM}
          style={styles.input}
          placeholder="请输入兑换码！"
          aria-label="兑换码"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={send}
        />
        <Button type="primary" style={styles.button} onPress={send}>
          兑换
        </Button>
      </Animated.View>
    </View>
  );
}

/**
 * The layer clips what lies outside it, which hides the box while it is still below. The star's
 * top of -32 equals its height, so it sits right on the upper edge of the box.
 */
const styles = ScaledStyleSheet.create({
  // Above the button that leads to the front page.
  layer: {
    ...globalStyles.center,
    position: "absolute",
    inset: 0,
    zIndex: 101,
    overflow: "hidden",
  },
  mask: { backgroundColor: "rgba(0, 0, 0, 0.45)" },
  box: { width: 310, height: 230, borderRadius: 12, alignItems: "center", backgroundColor: "#fff" },
  star: { position: "absolute", top: -32, width: 58, height: 32 },
  title: { width: 187, height: 52 },
  close: { ...globalStyles.center, position: "absolute", top: 0, right: 0, width: 44, height: 44 },
  cross: { width: 15, height: 15 },
  input: {
    width: 270,
    height: 48,
    marginVertical: 28,
    borderRadius: 8,
    textAlign: "center",
    fontSize: 17,
    fontWeight: "bold",
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  button: { width: 240, height: 44, borderRadius: 22 },
});
