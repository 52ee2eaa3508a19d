/*
 * Draws a picture with a text laid over it, centred in the space it gets, and below them whatever
 * the caller adds. The caller's styles come last in each list and so win over the usual ones.
 */
import type { ReactNode } from "react";
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { globalColors, globalStyles, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { useReadOut } from "./useReadOut";

export interface EmptyStateProps {
  emptyImage?: ImageSourcePropType;
  /**
   * The default stands in only for undefined, so a caller with an empty message has to pass
   * undefined to get it.
   */
  emptyText?: string;
  emptyStyle?: StyleProp<ViewStyle>;
  /**
   * Another height doesn't move the text, which stays 160 below the top unless `textStyle` changes
   * that.
   */
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** What the learner can do about it, right below. */
  children?: ReactNode;
}

/** A picture with the text drawn over it. */
export function EmptyStateView({
  emptyImage,
  emptyText = "暂无数据",
  emptyStyle,
  imageStyle,
  textStyle,
  children,
}: EmptyStateProps) {
  useReadOut(emptyText);
  return (
    <View style={[globalStyles.flex, globalStyles.center, emptyStyle]}>
      <View style={!emptyImage && styles.usual}>
        <Image
          source={emptyImage}
          picture="module_common_new_empty"
          style={[styles.picture, imageStyle]}
        />
        <Text style={[styles.text, textStyle]}>{emptyText}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Before scaling, the picture and its margin take 289 + 15 = 304, and the text spans 20 to 304.
 */
const styles = ScaledStyleSheet.create({
  // Its subject and the text lie right of its middle.
  usual: { marginRight: 20 },
  picture: { width: 289, height: 214, marginRight: 15 },
  text: {
    position: "absolute",
    top: 160,
    left: 20,
    right: 0,
    textAlign: "center",
    fontSize: 15,
    color: readable("#8c8c8c", globalColors.quietColor),
  },
});
