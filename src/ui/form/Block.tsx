/*
 * Frames the parts of a form: a group sets a band with a title above its rows, and a block sets a
 * line and an optional head above a single larger field.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SplitLine } from "../kit/SplitLine";
import { Text } from "../kit/Text";

/** Rows under a band that names them. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text style={styles.band}>{title}</Text>
    {children}
  </View>
);

interface BlockProps {
  /**
   * Without a title, or with an empty one, the whole head is left out.
   */
  title?: string;
  /**
   * Ready-made text beside the title, so it doesn't show without one.
   */
  count?: string;
  children: ReactNode;
}

/** A field that needs more room than a row. */
export const Block = ({ title, count, children }: BlockProps) => (
  <View style={styles.block}>
    <SplitLine style={styles.line} />
    {title ? (
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.count}>{count}</Text>
      </View>
    ) : null}
    {children}
  </View>
);

/**
 * The group has no side padding of its own; only its band is inset, so rows can span the full
 * width and bring their own.
 */
const styles = ScaledStyleSheet.create({
  group: { marginBottom: 10 },
  band: {
    paddingHorizontal: 15,
    paddingTop: 14,
    paddingBottom: 8,
    fontSize: 13,
    color: globalColors.quietColor,
  },
  block: { paddingHorizontal: 15, paddingBottom: 16, backgroundColor: "#fff" },
  line: { marginBottom: 16 },
  head: { ...globalStyles.rowItemBetweenCenter, marginBottom: 14 },
  title: { fontSize: 15, color: globalColors.contentColor },
  count: { fontSize: 14, color: globalColors.quietColor },
});
