/*
 * Lays out items as pressable cells that wrap into rows. Each cell's content comes from
 * `renderItem`, or from `drawCell` without one, while the grid itself keeps the width and the
 * press.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

export interface GridItem {
  /**
   * Also the React key of the cell, so no two items of a grid may have the same text.
   */
  text: string;
  icon?: PictureKey;
  /** Stands at the corner of the icon. */
  mark?: ReactNode;
}

interface Props<T extends GridItem> {
  data: readonly T[];
  /** Cells in a row. */
  columnNum?: number;
  onPress?: (item: T, index: number) => void;
  /** Draws a cell in place of the icon over the text. */
  renderItem?: (item: T, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Cells of equal width in rows. */
export function Grid<T extends GridItem>({
  data,
  columnNum = 4,
  onPress,
  renderItem = drawCell,
  style,
}: Props<T>) {
  // With 4 columns a cell is 25% wide, so the fifth wraps. The widths fill the row exactly: a gap
  // between the cells would push the last one down.
  return (
    <View style={[styles.grid, style]}>
      {data.map((item, index) => (
        <Touchable
          key={item.text}
          style={[styles.cell, { width: `${100 / columnNum}%` }]}
          onPress={onPress && (() => onPress(item, index))}
        >
          {renderItem(item, index)}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The mark shares a view with the icon alone, so an absolute position in it counts from the icon
 * and not from the wider cell.
 */
const drawCell = ({ icon, mark, text }: GridItem) => (
  <>
    <View>
      <Image picture={icon} style={styles.icon} resizeMode="contain" />
      {mark}
    </View>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </>
);

const styles = ScaledStyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { alignItems: "center", paddingVertical: 10 },
  icon: { width: 32, height: 32 },
  text: { marginTop: 8, fontSize: 13, color: globalColors.titleColor },
});
