import type { ReactNode } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

/** A white card around the trees of a page. It hides the line below the last one. */
export const TreeCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.trees}>{children}</View>
  </View>
);

const styles = ScaledStyleSheet.create({
  card: { borderRadius: 10, overflow: "hidden", backgroundColor: "#fff" },
  trees: { marginBottom: -1 },
});
