/*
 * Frames a section of a page as a rounded box, with an optional heading above whatever children it
 * is given.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

interface Props {
  /**
   * Missing or empty, it leaves out the heading along with its margin.
   */
  title?: string;
  /**
   * Comes after the card's own style, so it can override it, for example the top margin of 10.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A section of a page, white on its grey ground. */
export const Card = ({ title, style, children }: Props) => (
  <View style={[styles.card, style]}>
    {title ? (
      <Text style={styles.title} role="heading">
        {title}
      </Text>
    ) : null}
    {children}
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
  title: { ...globalStyles.cardTitle, marginBottom: 8 },
});
