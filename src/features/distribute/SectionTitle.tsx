/*
 * Lays out the heading row of a section: a short bar in the main colour, the title, then whatever
 * children the caller passes. The title takes all the free width, and that is what pushes the
 * children to the right end.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";

interface Props {
  title: string;
  /** Stands at the right end of the row. */
  children?: ReactNode;
}

export const SectionTitle = ({ title, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, height: 48 },
  bar: {
    width: 3,
    height: 14,
    marginRight: 8,
    borderRadius: 1.5,
    backgroundColor: globalColors.mainColor,
  },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
});
