import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { TagProps } from "./Tag";

/** A browser centres it by itself, on the middle of small letters, a little below that of Chinese ones. */
export const Tag = ({ children, topOffset = -1 }: TagProps) => (
  <View style={[styles.tag, { top: topOffset }]}>{children}</View>
);

const styles = ScaledStyleSheet.create({ tag: { web: { verticalAlign: "middle" } } });
