/*
 * Draws the levels as equal segments in a horizontal row that can be scrolled. The row first
 * measures its own width, from which the width of a segment follows, and an effect then scrolls to
 * the current level. The position of a level relative to the current one decides its picture.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeLevelBean } from "../../../school/distribute/distributeBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { useMouseScroll } from "../../../ui/kit/useMouseScroll";

interface Props {
  levels: DistributeLevelBean[];
  /** The place of the learner's own, -1 for none. */
  current: number;
}

/** How many levels show at a time. */
const SHOWN = 4;

/** All levels in a row, scrolled so that the learner's own is in view. */
export function LevelLine({ levels, current }: Props) {
  // 0 means not measured yet; until `onLayout` reports a width, no segments are drawn and nothing
  // is scrolled.
  const [width, setWidth] = useState(0);
  const line = useRef<ScrollViewInstance>(null);
  useMouseScroll(line);
  // Up to four levels share the full width, and more overflow it. At a width of 400, two levels
  // get 200 each and ten get 100 each. The `|| 1` prevents a division by zero for an empty list.
  const segment = width / Math.min(levels.length || 1, SHOWN);
  useEffect(() => {
    // Puts the current level last among the four in view. With segments of 100, position 5 scrolls
    // to 200, so that positions 2 to 5 show. Position 2 would give -100 and -1 would give -400,
    // and both are raised to 0.
    const x = Math.max(0, (current - SHOWN + 1) * segment);
    if (segment) line.current?.scrollTo({ x, animated: false });
  }, [current, segment]);
  // The scroll view is there from the start, although empty, because its layout event supplies the
  // width that the segments wait for.
  return (
    <ScrollView
      ref={line}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0
        ? levels.map(({ id, level_name }, index) => (
            <View key={id} style={[styles.segment, { width: segment }]}>
              <View style={styles.bar} />
              <Image picture={nodeOf(index, current)} style={styles.node} />
              <Text style={[styles.name, index === current && styles.own]} numberOfLines={1}>
                {level_name}
              </Text>
              {index === current ? <Text style={styles.tag}>当前</Text> : null}
            </View>
          ))
        : null}
    </ScrollView>
  );
}

/**
 * With `current` at -1 no index is equal or smaller, so all levels get the "after" picture.
 */
function nodeOf(index: number, current: number) {
  if (index === current) return "module_distribute_ic_level_current";
  return index < current ? "module_distribute_ic_level_before" : "module_distribute_ic_level_after";
}

const styles = ScaledStyleSheet.create({
  segment: { ...globalStyles.center, justifyContent: "flex-start" },
  bar: {
    position: "absolute",
    top: 6,
    width: "100%",
    height: 2,
    backgroundColor: globalColors.mainColorLight2,
  },
  node: { width: 14, height: 14 },
  name: {
    maxWidth: "92%",
    marginTop: 8,
    fontSize: 12,
    lineHeight: 18,
    color: globalColors.quietColor,
  },
  own: { fontWeight: "bold", color: globalColors.titleColor },
  tag: {
    marginTop: 4,
    paddingHorizontal: 5,
    borderRadius: 2,
    overflow: "hidden",
    fontSize: 9,
    lineHeight: 14,
    color: "#C4320A",
    backgroundColor: "#FFEDE6",
  },
});
