/*
 * Draws a text or a number in a red row of fixed height for the list demos.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";

interface Props {
  text: number | string;
  /**
   * Comes after the row's own style, so it wins where both set the same thing.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row of the demo lists. */
export const Row = ({ text, style }: Props) => (
  <View style={[styles.row, style]}>
    <Text>{text}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({ row: { height: 100, backgroundColor: "red" } });
