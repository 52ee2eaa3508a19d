import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { TagProps } from "./Tag";

/** A browser centres it by itself, on the middle of small letters, a little below that of Chinese ones. */
export const Tag = ({ children, topOffset }: TagProps) => (
  <View style={[styles.tag, { top: topOffset || -1 }]}>{children}</View>
);

const styles = ScaledStyleSheet.create({ tag: { web: { verticalAlign: "middle" } } });
