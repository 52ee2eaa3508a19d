import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { overlays, type ToastOverlay } from "../../core/dialogs/overlays";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { useAppearance } from "./useAppearance";

/** The notice of `showToast`; a new one takes the place of the one before. */
export const Toasts = observer(function Toasts() {
  const { toast } = overlays;
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.layer]}
      pointerEvents="none"
      role="status"
      aria-live="polite"
    >
      {toast ? <Toast key={toast.key} toast={toast} /> : null}
    </View>
  );
});

function Toast({ toast: { key, text, seconds } }: { toast: ToastOverlay }) {
  const { progress } = useAppearance(true, 150);
  useEffect(() => {
    const timer = setTimeout(() => overlays.removeToast(key), seconds * 1000);
    return () => clearTimeout(timer);
  }, [key, seconds]);
  return (
    <Animated.View style={[styles.toast, { opacity: progress }]}>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  layer: { zIndex: 1002, justifyContent: "center", alignItems: "center" },
  toast: {
    maxWidth: "80%",
    paddingVertical: 11,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: "rgba(40,40,40,0.88)",
  },
  text: { fontSize: 15, lineHeight: 21, textAlign: "center", color: "#fff" },
});
