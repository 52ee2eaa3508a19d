/*
 * Gives the parts of the analysis a common look: a bold heading with content below it, a quiet
 * line for absent text, and shared text colours. The heading is exposed to screen readers as level
 * 2.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../kit/Text";
import { cardColours } from "../drawer/cardColours";

/**
 * The label takes nodes, so a heading can hold a coloured value, and the children may be left out
 * when that value is all there is to say.
 */
interface Props {
  label: ReactNode;
  children?: ReactNode;
}

/** A heading of the analysis with what it is about. */
export const Section = ({ label, children }: Props) => (
  <View style={styles.section}>
    <Text style={styles.label} role="heading" aria-level={2}>
      {label}
    </Text>
    {children}
  </View>
);

/** Says that the school has written no such text. */
export const Missing = ({ children }: { children: string }) => (
  <Text style={styles.missing}>{children}</Text>
);

/**
 * right and wrong set nothing but the colour, as they are used on text nested in a heading.
 */
export const analysisStyles = ScaledStyleSheet.create({
  text: { fontSize: 15, lineHeight: 24, color: globalColors.titleColor },
  right: { color: cardColours.right },
  wrong: { color: cardColours.wrong },
});

const styles = ScaledStyleSheet.create({
  section: { gap: 8 },
  label: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  missing: { fontSize: 14, color: globalColors.quietColor },
});
