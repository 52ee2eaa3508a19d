/*
 * Draws a pressable row with a title and an arrow that points up when open and down when closed.
 * It keeps no state and doesn't render the part that folds: the caller holds `isOpen`, changes it
 * in `onPress` and shows or hides the content itself.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  title: string;
  /**
   * Also goes to `aria-expanded`, so screen readers learn the state that the arrow shows.
   */
  isOpen: boolean;
  onPress: () => void;
  /**
   * Left out, the title wraps freely and the head grows beyond its least height of 60.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** The title of a chapter or a group, which opens and closes what stands below. */
export const FoldHead = ({ title, isOpen, onPress, numberOfLines, style }: Props) => (
  <Touchable style={[styles.head, style]} aria-expanded={isOpen} onPress={onPress}>
    <Text style={styles.title} numberOfLines={numberOfLines}>
      {title}
    </Text>
    <Image
      picture={isOpen ? "module_common_ic_filter_up" : "module_common_ic_filter_down"}
      style={styles.arrow}
    />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemBetweenCenter, minHeight: 60, paddingHorizontal: 15 },
  title: {
    flex: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  arrow: { width: 12, height: 7, marginLeft: 12 },
});
