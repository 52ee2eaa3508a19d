import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "../../src/ui/kit/Text";

interface Props {
  title: string;
  children: ReactNode;
  /** Stand side by side. */
  row?: boolean;
  /** Reach from edge to edge, as lists and bars do on a screen. */
  wide?: boolean;
}

/** One state of a component, under its name. */
export function Sample({ title, children, row, wide }: Props) {
  return (
    <View style={styles.sample}>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.content, row && styles.row, wide && styles.wide]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: 12 },
  title: { marginHorizontal: 15, marginVertical: 8, fontSize: 12, color: "#999" },
  content: { padding: 15, backgroundColor: "#fff" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  wide: { padding: 0 },
});
