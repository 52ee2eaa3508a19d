/*
 * Shows two columns, parents at the left and the children of the shown parent at the right. Which
 * parent is shown and which child is checked are two separate states, so the learner can look
 * through other parents without losing the mark on the choice. Presses update this state first and
 * are then reported to the owner, who decides what counts as a selection.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CheckedInfo } from "./CheckedInfo";
import { type FilterParent, textOf } from "./filterTabs";

interface Props {
  listData: readonly FilterParent[];
  /**
   * Both indexes only set the starting state; a later change of them doesn't move a list that is
   * already mounted.
   */
  checkLeftIndex?: number;
  checkRightIndex?: number;
  onClickLeftItem?: (index: number) => void;
  onClickRightItem: (info: CheckedInfo) => void;
}

/** Parents at the left, as tabs of the column with the children of the chosen one. */
export function DoubleSelectList({
  listData,
  checkLeftIndex = -1,
  checkRightIndex = -1,
  onClickLeftItem,
  onClickRightItem,
}: Props) {
  // With no choice, -1 becomes 0, so the first parent's children are on view from the start,
  // though nothing is checked.
  const [shown, setShown] = useState(Math.max(checkLeftIndex, 0));
  // Keeps the pair of indexes, since a child's index alone would mark the same place under every
  // parent.
  const [checked, setChecked] = useState(new CheckedInfo(checkLeftIndex, checkRightIndex));
  // The neighbours of the shown parent are rounded towards it, which makes it look like a tab of
  // the white column. With 2 shown, row 1 is rounded at its bottom right and row 3 at its top
  // right. The filler below the list is styled as index `listData.length`, so the last parent has
  // a rounded neighbour too.
  const parentStyle = (index: number) => [
    styles.parent,
    index === shown - 1 && styles.above,
    index === shown && styles.shown,
    index === shown + 1 && styles.below,
  ];

  return (
    <View style={styles.panel}>
      <ScrollView
        style={styles.parents}
        contentContainerStyle={styles.column}
        showsVerticalScrollIndicator={false}
        role="tablist"
      >
        {listData.map((parent, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
            key={index}
            role="tab"
            aria-selected={index === shown}
            onPress={() => {
              // Leaves `checked` as it is; for a parent without children the right column is
              // simply empty.
              setShown(index);
              onClickLeftItem?.(index);
            }}
            style={parentStyle(index)}
          >
            <Text numberOfLines={1} style={[styles.label, index === shown && styles.chosen]}>
              {textOf(parent)}
            </Text>
          </Touchable>
        ))}
        <View style={[parentStyle(listData.length), styles.filler]} />
      </ScrollView>
      <ScrollView style={styles.children} role="radiogroup">
        {listData[shown]?.children?.map((child, index) => {
          // True only while the parent of the choice is the one shown: a choice of (1, 2) marks
          // nothing under parent 0.
          const isChecked = checked.isCheck(shown, index);
          return (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
              key={index}
              role="radio"
              aria-checked={isChecked}
              onPress={() => {
                // The same object goes into the state and to the owner, which works because the
                // fields of `CheckedInfo` are readonly.
                const info = new CheckedInfo(shown, index);
                setChecked(info);
                onClickRightItem(info);
              }}
              style={styles.child}
            >
              <Text numberOfLines={2} style={[styles.label, isChecked && styles.chosen]}>
                {textOf(child)}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Shared by the panel's lower corners and the rows around the shown parent, so that all curves
 * match.
 */
const CORNER = 10;

const styles = ScaledStyleSheet.create({
  panel: {
    flexDirection: "row",
    height: 425,
    flexShrink: 1,
    overflow: "hidden",
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: "#fff",
  },
  parents: { flexGrow: 0, width: 128 },
  column: { flexGrow: 1 },
  parent: {
    height: 44,
    justifyContent: "center",
    paddingHorizontal: 15,
    backgroundColor: globalColors.backgroundColor,
  },
  above: { borderBottomRightRadius: CORNER },
  shown: { backgroundColor: "#fff" },
  below: { borderTopRightRadius: CORNER },
  filler: { flexGrow: 1, height: 0 },
  children: { flex: 1 },
  child: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
  label: { fontSize: 14, lineHeight: 18, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
