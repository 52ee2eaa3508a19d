/*
 * Provides the bar above a question and the icon buttons that stand in it. `ToolBar` lays out
 * whatever children it gets and draws a line beneath them, while `ToolButton` is one such child.
 * Neither keeps state: the caller decides which tools there are and when the bar is blank.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../kit/Image";
import { SplitLinePosition } from "../../kit/SplitLine";
import { Touchable } from "../../kit/Touchable";

interface Props {
  icon: PictureKey;
  /**
   * The button shows just a picture, so this is the one place where its purpose is put into words.
   */
  label: string;
  onPress: () => unknown;
}

export const ToolButton = ({ icon, label, onPress }: Props) => (
  <Touchable style={styles.button} label={label} onPress={onPress}>
    <Image picture={icon} style={styles.icon} resizeMode="contain" />
  </Touchable>
);

/**
 * Blank hides the row by opacity and doesn't remove it, so the bar keeps its height and the
 * question below stays where it is.
 */
interface BarProps {
  isBlank?: boolean;
  children: ReactNode;
}

/** The bar above a question; what it holds begins at the right. */
export const ToolBar = ({ isBlank = false, children }: BarProps) => (
  <View style={styles.bar}>
    <View style={[styles.row, isBlank && styles.blank]}>{children}</View>
    <SplitLinePosition />
  </View>
);

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  row: {
    ...column,
    ...globalStyles.rowItemCenter,
    // A zoomed window may have too little room for one line.
    flexWrap: "wrap",
    alignContent: "center",
    justifyContent: "flex-end",
    minHeight: 50,
    paddingHorizontal: 15,
  },
  blank: { opacity: 0 },
  button: { ...globalStyles.center, width: 42, height: 44 },
  icon: { width: 22, height: 22 },
});
