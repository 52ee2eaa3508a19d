import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { globalColors } from "../../src/core/style/colors";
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
  const isRoomy = useWindowDimensions().width >= 768;
  return (
    <View style={[styles.sample, isRoomy && styles.column]}>
      <Text style={styles.title}>{title}</Text>
      <View
        style={[styles.content, row && styles.row, wide && styles.wide, isRoomy && styles.card]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: 4 },
  title: { margin: 15, marginBottom: 8, fontSize: 13, color: globalColors.supportColor },
  content: { padding: 15, backgroundColor: "#fff" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  wide: { padding: 0 },
  column: { width: "100%", maxWidth: 840, alignSelf: "center", paddingHorizontal: 20 },
  card: { borderRadius: 8 },
});
