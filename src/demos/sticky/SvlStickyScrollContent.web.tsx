import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { globalStyles } from "../../core/style/colors";

/** Scrolls its children; the header among them sticks by itself. */
export const SvlStickyScrollContent = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={globalStyles.flex}
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { minHeight: "100%" } });
