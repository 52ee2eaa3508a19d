import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SplitLinePosition } from "../kit/SplitLine";
import { Touchable } from "../kit/Touchable";

/** What lists and the home page lay over a card. */
export interface CardStyles {
  style?: StyleProp<ViewStyle>;
  /** Given on the home page alone, for the round corners below the last card of a floor. */
  homeStyle?: StyleProp<ViewStyle>;
}

interface FrameProps extends CardStyles {
  onPress: () => void;
  children?: ReactNode;
}

/** A white row across the list, which can be pressed as a whole. */
export const CardFrame = ({ onPress, style, homeStyle, children }: FrameProps) => (
  <Touchable
    onPress={onPress}
    style={[styles.frame, homeStyle ? styles.home : undefined, style, homeStyle]}
  >
    {children}
  </Touchable>
);

interface RowProps extends FrameProps {
  cover?: ReactNode;
  /** In the upper right corner of the card. */
  mark?: ReactNode;
  title: ReactNode;
  /** Lets what follows the title stand close to it. */
  isClose?: boolean;
  /** A hairline sets the row off from the next. */
  hasLine?: boolean;
  columnStyle?: StyleProp<ViewStyle>;
}

/** A card with its picture, if any, at the left, the title beside it and the children at the foot: so rows line up. */
export const CardRow = ({
  cover,
  mark,
  title,
  isClose = false,
  hasLine = true,
  columnStyle,
  children,
  ...frame
}: RowProps) => (
  <CardFrame {...frame}>
    <View style={styles.row}>
      {cover ? <View style={styles.cover}>{cover}</View> : null}
      <View style={[styles.column, columnStyle]}>
        {title}
        <View style={!isClose && (cover ? styles.foot : styles.gap)}>{children}</View>
        {hasLine ? <SplitLinePosition /> : null}
      </View>
    </View>
    {mark}
  </CardFrame>
);

const styles = ScaledStyleSheet.create({
  frame: { paddingHorizontal: 15, backgroundColor: "#fff" },
  // In line with the title of the floor.
  home: { paddingHorizontal: 18 },
  row: { flexDirection: "row" },
  cover: { marginVertical: 18, marginRight: 12 },
  column: { flex: 1, paddingVertical: 18 },
  foot: { marginTop: "auto" },
  gap: { marginTop: 10 },
});
