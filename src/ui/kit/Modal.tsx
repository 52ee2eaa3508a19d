import { type ReactNode, useRef } from "react";
import {
  Animated,
  Dimensions,
  Pressable,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { type DialogButton, type ModalOptions, overlays } from "../../core/dialogs/overlays";
import { isWeb } from "../../core/platform/platform";
import { AboveKeyboard } from "./AboveKeyboard";
import { FirstMoment } from "./FirstMoment";
import { useDialog, useTitleAsName } from "./layers";
import { Portal } from "./Portal";
import { prompt } from "./prompt";
import { useAppearance } from "./useAppearance";

export interface ModalProps extends ModalOptions {
  /** The learner wants to close it: a tap on the mask, Back or Escape. */
  onClose?: () => void;
  /** Another number for each dialog that it shows: the next one keeps nothing of the last, such as what was typed. */
  opening?: number;
}

/** A dialog in the middle of the screen, or with `popup` a sheet at its bottom edge. */
export function Modal(props: ModalProps) {
  const { isMounted, progress } = useAppearance(props.visible === true);
  if (!isMounted) return null;
  return (
    <Portal>
      <Dialog {...props} key={props.opening} progress={progress} />
    </Portal>
  );
}

/** Shows an alert without tying it to the route; returns the key that removes it. */
Modal.alert = overlays.alert;
Modal.prompt = prompt;
/** An alert of nothing but choices. */
Modal.operation = (choices: DialogButton[]): number => overlays.alert("", null, choices);

function Dialog({
  visible,
  children,
  maskClosable,
  needsAnswer,
  transparent,
  popup,
  animationType = popup ? "slide-up" : "fade",
  maskStyle,
  style,
  styles: inner,
  label,
  onClose,
  progress,
}: ModalProps & { progress: Animated.Value }) {
  const close = visible && !needsAnswer ? onClose : undefined;
  const layer = useRef<ViewInstance>(null);
  useDialog(layer, close, visible === true);
  useTitleAsName(layer, label);

  const { top } = useSafeAreaInsets();
  const { height } = Dimensions.get("window");
  const start = animationType === "slide-down" ? -height : height;
  const slide = {
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [start, 0] }) },
    ],
  };
  return (
    <View
      ref={layer}
      style={[StyleSheet.absoluteFill, styles.layer]}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={label}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Pressable
          style={[StyleSheet.absoluteFill, maskStyle]}
          onPress={maskClosable ? close : undefined}
          // The mask is no stop for the keyboard: Escape does the same.
          tabIndex={-1}
          aria-hidden
        />
      </Animated.View>
      <AboveKeyboard pointerEvents="box-none" isOpen={visible === true}>
        <View
          style={[
            StyleSheet.absoluteFill,
            popup ? [styles.bottom, { paddingTop: top }] : styles.middle,
            inner?.wrap,
          ]}
          pointerEvents="box-none"
        >
          <Animated.View
            pointerEvents="box-none"
            style={[
              transparent || popup ? undefined : styles.panel,
              popup && styles.sheet,
              styles.layered,
              style as ViewStyle,
              animationType === "fade" ? { opacity: progress } : slide,
            ]}
          >
            {popup ? <AboveHomeLine>{children}</AboveHomeLine> : children}
          </Animated.View>
        </View>
      </AboveKeyboard>
      <FirstMoment />
    </View>
  );
}

/** White goes on below a sheet, down to the window's end. What the sheet shows needs no space of its own there. */
function AboveHomeLine({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
      <View style={{ height: insets.bottom, backgroundColor: "#fff" }} />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 1000 },
  middle: {
    justifyContent: "center",
    alignItems: "center",
    // A browser's window may be too low for a dialog, as on a phone held sideways.
    ...(isWeb() && ({ overflowX: "hidden", overflowY: "auto", scrollbarWidth: "none" } as object)),
  },
  bottom: { justifyContent: "flex-end" },
  panel: { backgroundColor: "#fff" },
  // Its own layer in a browser, which otherwise dims the rounded corners twice when it stands at half a pixel.
  layered: { maxHeight: "100%", backfaceVisibility: "hidden" },
  // On a wide window it stays a column.
  sheet: {
    width: "100%",
    maxWidth: 640,
    alignSelf: "center",
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: "hidden",
  },
});
