import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { AccessibilityInfo, Animated, View } from "react-native";
import { overlays, type ToastOverlay } from "../../core/dialogs/overlays";
import { isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { useAppearance } from "./useAppearance";

/**
 * The notice of `showToast`, in whose place a new one comes, and what `overlays.tell` lets read out. A browser reads
 * out whatever comes in here; a phone has to be told.
 */
export const Toasts = observer(function Toasts() {
  const { toast, news } = overlays;
  return (
    <View style={styles.layer} pointerEvents="none" role="status">
      {toast ? <Toast key={toast.key} toast={toast} /> : null}
      {news ? <News key={news.key} news={news} /> : null}
    </View>
  );
});

function Toast({ toast: { key, text, seconds, isOnPage } }: { toast: ToastOverlay }) {
  const { progress } = useAppearance(true, 150);
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    const timer = setTimeout(() => overlays.removeToast(key), seconds * 1000);
    return () => clearTimeout(timer);
  }, [key, text, seconds]);
  return (
    <Animated.View style={[styles.toast, { opacity: isOnPage ? 0 : progress }]}>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

function News({ news: { key, text } }: { news: { key: number; text: string } }) {
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    // Otherwise a screen reader would find it at the end of the page later.
    const timer = setTimeout(() => overlays.forgetNews(key), 1000);
    return () => clearTimeout(timer);
  }, [key, text]);
  return isWeb() ? <View role="img" aria-label={text} style={styles.unseen} /> : null;
}

const styles = ScaledStyleSheet.create({
  // As large as the toast, and above what a page says in its middle.
  layer: { position: "absolute", top: "14%", alignSelf: "center", maxWidth: "80%", zIndex: 1002 },
  toast: {
    paddingVertical: 11,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: "rgba(40,40,40,0.88)",
  },
  text: { fontSize: 15, lineHeight: 21, textAlign: "center", color: "#fff" },
  unseen: { position: "absolute", width: 1, height: 1 },
});
