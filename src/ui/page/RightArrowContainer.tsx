/*
 * Lays out a touchable row whose children take the free width, which pushes the arrow to the far
 * end; a press anywhere on the row calls `onPress`.
 */
import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";

interface Props {
  onPress?: () => void;
  /**
   * This style, like `childStyle` and `arrowStyle`, comes last in its list, so it overrides single
   * built-in values and keeps the rest.
   */
  style?: StyleProp<ViewStyle>;
  childStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/** A row that leads on. */
export const RightArrowContainer = ({
  onPress,
  style,
  childStyle,
  arrowStyle,
  children,
}: Props) => (
  <Touchable style={[globalStyles.rowItemCenter, style]} onPress={onPress}>
    <View style={[globalStyles.flex, childStyle]}>{children}</View>
    <Image picture="module_common_ic_arrow_right" style={[styles.arrow, arrowStyle]} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({ arrow: { width: 5, height: 9.29, marginLeft: 8 } });
