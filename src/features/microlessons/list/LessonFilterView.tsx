/*
 * Shows the tree of knowledge points in a panel that opens and closes with the store's
 * `isFilterOpen`. A chosen point goes to the store's `choose`, which closes the panel and makes
 * the list fetch again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions } from "react-native";
import { FilterPanel } from "../../../ui/filter/FilterPanel";
import { PageScroll } from "../../../ui/kit/PageScroll";
import { useAppearance } from "../../../ui/kit/useAppearance";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";
import type { MicroLessonsStore } from "./MicroLessonsStore";

/** The knowledge points, which slide down over the list. */
export const LessonFilterView = observer(function LessonFilterView({
  store: { isFilterOpen, toggleFilter, tree, choose },
}: {
  /**
   * `toggleFilter` and `choose` are taken off the store and called without it, so they have to be
   * bound to it: both use `this`.
   */
  store: MicroLessonsStore;
}) {
  const { height } = useWindowDimensions();
  // The panel is removed by `isMounted` and not by `isFilterOpen`, which leaves it on screen for
  // its closing movement.
  const { isMounted, progress } = useAppearance(isFilterOpen, 250);
  if (!isMounted) return null;
  return (
    <FilterPanel
      name="知识点"
      position="top"
      progress={progress}
      isOpen={isFilterOpen}
      onClose={toggleFilter}
    >
      <PageScroll style={[styles.panel, { maxHeight: height * 0.7 }]}>
        <TreeCollapse nodes={tree} onEnter={choose} />
      </PageScroll>
    </FilterPanel>
  );
});

/**
 * The height is capped at 70% of the window, but `minHeight` wins over a smaller cap: in a window
 * 400 high the cap is 280 and the panel is 300.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 300,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: "#fff",
  },
});
