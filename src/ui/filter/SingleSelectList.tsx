/*
 * Draws a scrolling column of labels with a tick at one of them and reports the index of a pressed
 * row. The tick follows a state of its own, so it moves at once and doesn't wait for the parent to
 * pass a new index. The lasting choice is still the parent's, which learns of it through
 * onItemClick.
 */
import { useState } from "react";
import { Dimensions, ScrollView } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  data: readonly string[];
  /**
   * Where the tick stands at first; -1 ticks no row.
   */
  selectIndex: number;
  onItemClick: (index: number) => void;
}

export function SingleSelectList({ data, selectIndex, onItemClick }: Props) {
  // The prop counts on the first render only: while the list stays mounted, a new selectIndex
  // doesn't move the tick.
  const [chosen, setChosen] = useState(selectIndex);
  // In a window of 800 with a status bar of 40 the list grows to 560 at most, and longer ones
  // scroll.
  const maxHeight = Dimensions.get("window").height - getStatusBarHeight() - 200;
  return (
    <ScrollView
      style={[styles.list, { maxHeight }]}
      contentContainerStyle={styles.content}
      role="radiogroup"
    >
      {data.map((label, index) => {
        const isChosen = index === chosen;
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
            key={index}
            role="radio"
            aria-checked={isChosen}
            onPress={() => {
              setChosen(index);
              onItemClick(index);
            }}
            style={styles.row}
          >
            <Text style={[styles.label, isChosen && styles.chosen]}>{label}</Text>
            {isChosen ? (
              <Image picture="module_common_ic_filter_select" style={styles.check} />
            ) : null}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  list: { backgroundColor: "#fff", borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  content: { paddingVertical: 5 },
  row: { ...globalStyles.rowItemBetweenCenter, paddingVertical: 10, paddingHorizontal: 15 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
  check: { width: 19, height: 13, marginLeft: 10 },
});
