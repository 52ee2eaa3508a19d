import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { FilterPanel } from "../../../ui/filter/FilterPanel";
import { useAppearance } from "../../../ui/kit/useAppearance";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";
import type { MicroLessonsStore } from "./MicroLessonsStore";

/** The knowledge points, which slide down over the list. */
export const LessonFilterView = observer(function LessonFilterView({
  store: { isFilterOpen, toggleFilter, tree, choose },
}: {
  store: MicroLessonsStore;
}) {
  const { height } = useWindowDimensions();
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
      <ScrollView style={[styles.panel, { maxHeight: height * 0.7 }]}>
        {tree.map((point, index) => (
          <TreeCollapse
            key={point.id}
            datas={point}
            index={index}
            totalNum={tree.length}
            onEnter={choose}
          />
        ))}
      </ScrollView>
    </FilterPanel>
  );
});

const styles = StyleSheet.create({
  panel: {
    minHeight: 300,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: "#fff",
  },
});
