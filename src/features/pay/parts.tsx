import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { Card } from "../../ui/page/Card";

/** What the sections of the checkout are drawn with. */

/** A card of rows alone, which keep their own distance from its edges. */
export const RowCard = ({ children }: { children: ReactNode }) => (
  <Card style={styles.rows}>{children}</Card>
);

interface RowProps {
  label: string;
  /** Opens something; the row then ends in an arrow. */
  onPress?: () => void;
  children: ReactNode;
}

/** A label with what belongs to it at the right end. */
export const Row = ({ label, onPress, children }: RowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.content}>
      {children}
      {onPress ? <Arrow /> : null}
    </View>
  </Touchable>
);

export const Arrow = () => <Image picture="module_pay_purchase" style={styles.arrow} />;

export const Value = ({ children }: { children: ReactNode }) => (
  <Text style={styles.value} numberOfLines={1}>
    {children}
  </Text>
);

const styles = ScaledStyleSheet.create({
  rows: { paddingVertical: 5 },
  row: { ...globalStyles.rowItemBetweenCenter, minHeight: 36, gap: 12 },
  label: { fontSize: 14, color: globalColors.contentColor },
  content: { ...globalStyles.rowItemCenter, flexShrink: 1 },
  value: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
  arrow: { width: 6.5, height: 11, marginLeft: 8 },
});
