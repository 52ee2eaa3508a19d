import { type ReactNode, useRef } from "react";
import { Dimensions, StyleSheet, View, type ViewInstance } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Alerts } from "./Alerts";
import { usePage } from "./layers";
import { ImageModalHost, ModalHost } from "./ModalHost";
import { PortalHost } from "./Portal";
import { Toasts } from "./Toasts";

/** A browser knows its insets only after a first drawing. Without these values nothing would be drawn until then. */
const metrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
};

/** Stands around the whole app and draws above it whatever may be shown over any screen. */
export function Provider({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <Page>{children}</Page>
      <ModalHost />
      <ImageModalHost />
      <PortalHost />
      <Alerts />
      <Toasts />
    </SafeAreaProvider>
  );
}

/** The lowest layer: out of reach while a dialog is open. */
function Page({ children }: { children: ReactNode }) {
  const layer = useRef<ViewInstance>(null);
  usePage(layer);
  return (
    <View ref={layer} style={styles.page} collapsable={false}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
