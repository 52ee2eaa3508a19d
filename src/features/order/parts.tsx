import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { formColumn } from "../../ui/page/FooterButton";

/** What the sections of an order's page are drawn with. */

interface CardProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const Card = ({ title, style, children }: CardProps) => (
  <View style={[styles.card, style]}>
    {title ? (
      <Text style={styles.title} role="heading">
        {title}
      </Text>
    ) : null}
    {children}
  </View>
);

interface FormItemProps {
  label: string;
  /** Cuts a long text off. */
  isOneLine?: boolean;
  children: ReactNode;
}

/** A label at the left, its value at the right. */
export const FormItem = ({ label, isOneLine, children }: FormItemProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {typeof children === "string" ? (
      <Text style={styles.value} numberOfLines={isOneLine ? 1 : 0}>
        {children}
      </Text>
    ) : (
      children
    )}
  </View>
);

/** A label with a value that may take several lines. */
export const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.factValue}>
      {typeof children === "string" ? <Text style={styles.text}>{children}</Text> : children}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  card: {
    ...formColumn,
    marginTop: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  title: {
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  row: { ...globalStyles.rowItemBetweenCenter, minHeight: 30, gap: 12 },
  label: { flexShrink: 0, fontSize: 13, lineHeight: 20, color: globalColors.supportColor },
  value: {
    flexShrink: 1,
    textAlign: "right",
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.titleColor,
  },
  fact: { flexDirection: "row", marginVertical: 4 },
  factValue: { ...globalStyles.rowItemCenter, flex: 1, flexWrap: "wrap", columnGap: 10 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
});
