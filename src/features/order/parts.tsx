import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { Amount } from "../../ui/price/Amount";

/** What the sections of an order's page are drawn with. */

interface ItemProps {
  label: string;
  children: ReactNode;
}

/** A label at the left, its value at the right. */
export const FormItem = ({ label, children }: ItemProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {typeof children === "string" ? <Text style={styles.value}>{children}</Text> : children}
  </View>
);

/** An amount at the right of its name. */
export const AmountItem = ({
  label,
  ...amount
}: { label: string } & ComponentProps<typeof Amount>) => (
  <FormItem label={label}>
    <Amount {...amount} />
  </FormItem>
);

/** A label with a value that may take several lines, and be copied: the number of a parcel, say. */
export const Fact = ({ label, children }: ItemProps) => (
  <View style={styles.fact}>
    <Text style={[styles.label, styles.factLabel]}>{label}</Text>
    <View style={styles.factValue}>
      {typeof children === "string" ? (
        <Text style={styles.text} selectable>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemBetweenCenter, minHeight: 30, gap: 12 },
  label: { flexShrink: 0, fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  value: {
    flexShrink: 1,
    textAlign: "right",
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.titleColor,
  },
  fact: { flexDirection: "row", marginVertical: 4 },
  // Four characters and a colon: the values below each other begin on one line.
  factLabel: { minWidth: 65 },
  factValue: { ...globalStyles.rowItemCenter, flex: 1, flexWrap: "wrap", columnGap: 10 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
});
