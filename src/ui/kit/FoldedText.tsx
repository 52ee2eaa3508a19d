import { useState } from "react";
import { type LayoutChangeEvent, type StyleProp, type TextStyle, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

interface Props {
  children: string;
  /** Lines that are shown until the learner wants more. */
  lines?: number;
  /** Once open it stays so. */
  isOneWay?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text that may be long: cut to a few lines, with "更多" and "收起" where that leaves something out. */
export function FoldedText({ children, lines = 2, isOneWay = false, style }: Props) {
  const { text, isLong, isOpen, toggle } = useFolded(children, lines, style);
  return (
    <View>
      {text}
      {isLong && !(isOpen && isOneWay) ? (
        <Touchable style={styles.more} onPress={toggle}>
          <Text style={styles.moreText}>{isOpen ? "收起" : "更多"}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/** A text cut to so many lines, for a view of its own, and whether that leaves something out. */
export function useFolded(children: string, lines: number, style: StyleProp<TextStyle>) {
  const [isOpen, setOpen] = useState(false);
  const [heights, setHeights] = useState({ cut: 0, whole: 0 });
  const measure = (name: keyof typeof heights) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout;
      setHeights((known) => (known[name] === height ? known : { ...known, [name]: height }));
    },
  });
  const text = (
    <>
      <Text
        style={style}
        numberOfLines={isOpen ? undefined : lines}
        {...(isOpen ? {} : measure("cut"))}
      >
        {children}
      </Text>
      <View style={styles.measure} aria-hidden pointerEvents="none">
        <Text style={style} {...measure("whole")}>
          {children}
        </Text>
      </View>
    </>
  );
  const isLong = heights.whole > heights.cut + 1;
  return { text, isLong, isOpen, toggle: () => setOpen(!isOpen) };
}

const styles = ScaledStyleSheet.create({
  // Laid out at the same width, to learn how high the whole text is.
  measure: { position: "absolute", left: 0, right: 0, opacity: 0 },
  more: { alignSelf: "flex-start", paddingVertical: 2 },
  moreText: { fontSize: 13, color: globalColors.mainTextColor },
});
