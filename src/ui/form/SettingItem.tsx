/*
 * Lays out one pressable row: icon, title, value, a view of the caller's, and an arrow, from left
 * to right. The parts other than the title are drawn only when given or switched on. ValueRow
 * builds on it and swaps title and value styles through the props.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { SplitLinePosition } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  leftIcon?: PictureKey;
  /** The value, at the right. */
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  /**
   * Even when true, an empty rightText draws nothing.
   */
  showRightText?: boolean;
  rightView?: ReactNode;
  /**
   * Replaces the arrow picture, and so is seen only while isShowRightArrow is true.
   */
  rightIcon?: PictureKey;
  isShowRightArrow?: boolean;
  /** A hairline between this row and the one above. */
  isShowSplitLine?: boolean;
  splitLineStyle?: StyleProp<ViewStyle>;
  /**
   * Called without arguments: the row wraps the handler, so the press event doesn't reach it. With
   * neither handler given, Touchable receives undefined instead of an empty function.
   */
  onPress?: () => void;
  /** Takes the place of `onPress`. */
  onClick?: () => void;
  clickEnable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of a form or of the settings. */
export const SettingItem = ({
  title,
  titleStyle,
  leftIcon,
  rightText,
  rightTextStyle,
  showRightText = true,
  rightView,
  rightIcon = "module_common_ic_arrow_right",
  isShowRightArrow = true,
  isShowSplitLine = false,
  splitLineStyle,
  onPress,
  onClick = onPress,
  clickEnable,
  style,
}: Props) => (
  <Touchable
    onPress={onClick && (() => onClick())}
    clickEnable={clickEnable}
    style={[styles.row, style]}
  >
    {isShowSplitLine ? <SplitLinePosition style={[styles.line, splitLineStyle]} /> : null}
    {leftIcon ? <Image picture={leftIcon} style={styles.icon} resizeMode="contain" /> : null}
    <Text style={[styles.title, titleStyle]}>{title}</Text>
    {showRightText && rightText ? (
      <Text style={[styles.value, rightTextStyle]} numberOfLines={1}>
        {rightText}
      </Text>
    ) : null}
    {rightView}
    {isShowRightArrow ? (
      <Image picture={rightIcon} style={styles.arrow} resizeMode="contain" />
    ) : null}
  </Touchable>
);

/**
 * The title takes the free width and so pushes the rest to the right edge. A value gets at most
 * 60% of the row and is cut to one line, which leaves room for the title. The line is pinned to
 * the top edge, with the same inset of 15 as the content.
 */
const styles = ScaledStyleSheet.create({
  row: {
    ...globalStyles.rowItemCenter,
    minHeight: 55,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: "#fff",
  },
  line: { top: 0, bottom: "auto", left: 15, right: 15 },
  icon: { width: 20, height: 20, marginRight: 10 },
  title: { flex: 1, marginRight: 12, fontSize: 15, color: globalColors.contentColor },
  value: { maxWidth: "60%", fontSize: 14, color: globalColors.quietColor },
  arrow: { width: 7, height: 12, marginLeft: 8 },
});
