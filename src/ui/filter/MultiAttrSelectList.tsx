/*
 * Shows the groups with their chips above a bar with reset and confirm. The selection is an array
 * with the group as position and the chosen chip's index as value. It is settled at mount: an
 * array whose length differs from `data`, such as the [] after a reset, is replaced by one filled
 * with -1. A caller that wants dismissed taps forgotten has to pass a copy, since its own array
 * would be changed.
 */
import { runInAction } from "mobx";
import { useReducer, useState } from "react";
import { ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { SplitLine } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { HomeLineSpace } from "../page/wrapWithSafe";
import { type FilterGroup, textOf } from "./filterTabs";

interface Props {
  data: readonly FilterGroup[];
  /** The choice of each group, -1 for none. */
  selectIndex?: number[];
  /**
   * Taken as already scaled, like the default.
   */
  contentWidth?: number;
  /** Chips in a row. */
  columns?: number;
  /**
   * Without the button an empty white area keeps its place, so the confirm button stays the same
   * size.
   */
  showReset?: boolean;
  /** Two round buttons in place of a divided bar. */
  showNewBottomView?: boolean;
  /**
   * The selection isn't cleared here; the caller has to store the reset.
   */
  onResetCallBack: () => void;
  /**
   * Gets the very array that the taps change, not a copy, with an entry for each group.
   */
  onConfirmCallBack: (selection: number[]) => void;
}

/**
 * Also the side padding of the groups in the styles; the chip width is worked out from it, so both
 * must use the same value.
 */
const MARGIN = 18;
const SPACE = 9;

/** Groups of chips; at most one of a group is chosen. */
export function MultiAttrSelectList({
  data,
  selectIndex,
  contentWidth = adapterSize(300),
  columns = 2,
  showReset = true,
  showNewBottomView = false,
  onResetCallBack,
  onConfirmCallBack,
}: Props) {
  // A choice made earlier is changed in place: closed without "确定", the panel keeps what was tapped.
  const [selection] = useState(() =>
    selectIndex?.length === data.length ? selectIndex : data.map(() => -1),
  );
  // The array stays the same object when a chip is tapped, so React has to be told to render
  // again.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Tapping the chosen chip clears its group, another chip replaces it. From [1, 2], chip 2 of
  // group 1 gives [1, -1], and a further tap gives [1, 2] again.
  const press = (group: number, chip: number) => {
    // The array may belong to an observable record, and MobX expects such changes inside an
    // action.
    runInAction(() => {
      selection[group] = selection[group] === chip ? -1 : chip;
    });
    redraw();
  };

  // What is left for chips after both side margins and the gaps between the columns.
  const free = contentWidth - 2 * adapterSize(MARGIN) - (columns - 1) * SPACE;
  // Rounded down so that a full row fits: 255 for two columns gives chips of 127, while 128 each
  // would take 256 and push the second one to the next row.
  const chipWidth = Math.floor(free / columns);
  // Both sheets have the keys `bar`, `reset` and `confirm`, so the same markup serves either look;
  // a new key belongs in both.
  const bar = showNewBottomView ? roundBar : dividedBar;
  return (
    <View style={[styles.panel, { width: contentWidth }]}>
      <ScrollView style={globalStyles.flex} contentContainerStyle={styles.groups}>
        {data.map((group, groupIndex) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two groups may read the same
          <View key={groupIndex} role="group" aria-label={textOf(group)}>
            <Text style={styles.name}>{textOf(group)}</Text>
            <View style={styles.chips}>
              {group.children.map((option, index) => {
                // Compared by position in the group, not by the option's id.
                const isChosen = selection[groupIndex] === index;
                return (
                  <Touchable
                    key={option.id}
                    role="checkbox"
                    aria-checked={isChosen}
                    onPress={() => press(groupIndex, index)}
                    style={[styles.chip, { width: chipWidth }, isChosen && styles.chosen]}
                  >
                    <Text style={[styles.label, isChosen && styles.chosenLabel]}>
                      {textOf(option)}
                    </Text>
                  </Touchable>
                );
              })}
            </View>
          </View>
        ))}
      </ScrollView>
      {showNewBottomView ? null : <SplitLine />}
      <View style={bar.bar}>
        {showReset ? (
          <Touchable style={bar.reset} onPress={onResetCallBack}>
            <Text style={styles.resetText}>重置</Text>
          </Touchable>
        ) : (
          <View style={[bar.reset, styles.noReset]} />
        )}
        <Touchable style={bar.confirm} onPress={() => onConfirmCallBack(selection)}>
          <Text style={styles.confirmText}>{itn("confirm")}</Text>
        </Touchable>
      </View>
      {showNewBottomView ? null : <HomeLineSpace />}
    </View>
  );
}

/**
 * `noReset` is listed after the bar's own `reset` style, so its white covers the grey that the
 * round bar would show there.
 */
const styles = ScaledStyleSheet.create({
  panel: { flex: 1, backgroundColor: "#fff" },
  groups: { paddingHorizontal: MARGIN, paddingVertical: 15, gap: 10 },
  name: { fontSize: 15, lineHeight: 26, fontWeight: "bold", color: globalColors.titleColor },
  chips: { flexDirection: "row", flexWrap: "wrap", columnGap: SPACE },
  chip: {
    ...globalStyles.center,
    minHeight: 35,
    marginTop: 12,
    padding: 4,
    borderRadius: 4,
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: "rgba(239,138,31,0.1)" },
  label: {
    fontSize: 13,
    lineHeight: 16,
    textAlign: "center",
    color: globalColors.titleColor,
  },
  chosenLabel: { color: globalColors.mainColor },
  noReset: { backgroundColor: "#fff" },
  resetText: { fontSize: 15, color: globalColors.titleColor },
  confirmText: { fontSize: 15, color: "#fff" },
});

/**
 * Equal flex gives reset and confirm half of the bar each.
 */
const button = { ...globalStyles.center, flex: 1 };

const dividedBar = ScaledStyleSheet.create({
  bar: { flexDirection: "row", height: 44 },
  reset: { ...button, backgroundColor: "#fff" },
  confirm: { ...button, backgroundColor: globalColors.mainColor },
});

const roundBar = ScaledStyleSheet.create({
  bar: { flexDirection: "row", height: 44, marginHorizontal: 16, gap: 16 },
  reset: { ...button, borderRadius: 6, backgroundColor: globalColors.backgroundColor },
  confirm: { ...button, borderRadius: 6, backgroundColor: globalColors.mainColor },
});
