/*
 * Draws the button that opens the filter, with a badge for the number of groups in use. It keeps
 * no choice of its own: `usePractiseFilter` gets the data and hands a selection to `onSelect`, and
 * the badge is worked out from `filterData.selectIndex` at each render. As an observer it renders
 * again when the store replaces that selection.
 */
import { observer } from "mobx-react-lite";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { type FilterData, usePractiseFilter } from "../filter/PractiseFilterView";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  filterData: FilterData;
  /** A reset gives an empty selection. */
  onSelect: (selection: number[]) => void;
}

/** Opens the filter, and counts what is chosen in it. The first group is always in use. */
export const CourseListFilterButton = observer(function CourseListFilterButton({
  filterData,
  onSelect,
}: Props) {
  const { isOpen, open } = usePractiseFilter({ data: filterData, showReset: true, onSelect });
  // Index -1 means nothing chosen in a group. A selection of [3, 2, -1] leaves [2, -1] here, and
  // the badge shows 1 + 1 = 2; with nothing chosen it shows 1.
  const [, ...others] = filterData.selectIndex;
  return (
    <Touchable style={styles.button} onPress={open} aria-expanded={isOpen}>
      <Text style={[styles.label, isOpen && styles.open]}>{itn("filter")}</Text>
      <Text style={styles.badge}>{1 + others.filter((choice) => choice > -1).length}</Text>
    </Touchable>
  );
});

const styles = ScaledStyleSheet.create({
  button: { ...globalStyles.rowCenter, height: "100%", marginLeft: "auto", paddingHorizontal: 15 },
  label: { fontSize: 13, color: globalColors.supportColor },
  open: { color: globalColors.mainColor1 },
  badge: {
    minWidth: 16,
    height: 16,
    marginLeft: 4,
    borderRadius: 8,
    textAlign: "center",
    fontSize: 11,
    lineHeight: 16,
    color: "#fff",
    backgroundColor: globalColors.mainColor1,
  },
});
