/*
 * Draws the button that opens the filter panel and looks lit while it is open. On a confirmed
 * choice the panel first writes the selection into `filterData`; the button then works out the
 * request parameters and passes both to the caller. A dismissed panel reports nothing.
 */
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { GradientView } from "../kit/GradientView";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { QueryParams } from "./filterTabs";
import { chosenIds, groupParams } from "./groupParams";
import { type FilterData, usePractiseFilter } from "./PractiseFilterView";

export interface PractiseFilterButtonProps {
  /**
   * A confirmed choice replaces its `selectIndex`, so the caller must hand over a record that may
   * be changed.
   */
  filterData: FilterData;
  /**
   * Also the colour in which the fade ends, so that it runs into the button without an edge.
   */
  tabBarBackgroundColor?: string;
  /**
   * The selection has an entry for each group, with -1 where nothing is chosen.
   */
  onSelect: (selection: number[], params: QueryParams) => void;
}

/** Kept free for it at the right end of a tab strip. */
export const PRACTISE_FILTER_WIDTH = 65;

/** Stands at the right end of a tab strip. */
export function PractiseFilterButton({
  filterData,
  tabBarBackgroundColor = "#fff",
  onSelect,
}: PractiseFilterButtonProps) {
  // With the reset button hidden, a choice is cleared by tapping the chosen chip again and
  // confirming.
  const { isOpen, open } = usePractiseFilter({
    data: filterData,
    showReset: false,
    // With options 5 and 7 under `attr_val_id`, [0, 0] sends "5,7" and [-1, -1] sends "". Without
    // a shared key the groups' own keys are used.
    onSelect: (selection) => onSelect(selection, paramsOf(filterData, selection)),
  });
  return (
    <Touchable
      onPress={open}
      aria-expanded={isOpen}
      style={[styles.button, { backgroundColor: tabBarBackgroundColor }]}
    >
      {/* A tab that is cut off here fades out. */}
      <GradientView
        pointerEvents="none"
        style={styles.fade}
        colors={["rgba(255, 255, 255, 0)", tabBarBackgroundColor]}
        angle={270}
      />
      <Text style={[styles.label, isOpen && styles.open]}>{itn("filter")}</Text>
      <Image
        picture={isOpen ? "module_order_ic_filter_hover" : "module_order_ic_filter"}
        style={styles.picture}
      />
    </Touchable>
  );
}

/** A key for all groups is always sent: empty, it clears the filter. */
const paramsOf = ({ data, queryKey }: FilterData, selection: number[]): QueryParams =>
  queryKey ? { [queryKey]: chosenIds(data, selection) } : groupParams(data, selection);

/**
 * The fade is 24 wide and starts 24 left of the button, so it lies over the tabs; it takes no
 * touches, which leaves the tabs beneath tappable.
 */
const styles = ScaledStyleSheet.create({
  button: {
    ...globalStyles.rowCenter,
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 1,
    width: PRACTISE_FILTER_WIDTH,
    height: 44,
  },
  fade: { position: "absolute", top: 0, left: -24, width: 24, height: 44 },
  label: { fontSize: 14, color: globalColors.supportColor },
  open: { color: globalColors.mainColor },
  picture: { width: 14, height: 14, marginLeft: 3 },
});
