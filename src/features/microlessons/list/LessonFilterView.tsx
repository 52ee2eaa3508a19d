import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { Touchable } from "../../../ui/kit/Touchable";
import { useAnimated } from "../../../ui/kit/useAnimated";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";
import type { MicroLessonsStore } from "./MicroLessonsStore";

interface Props {
  store: MicroLessonsStore;
}

/** The knowledge points, which slide down over the list. */
export const LessonFilterView = observer(function LessonFilterView({ store }: Props) {
  const { isFilterOpen } = store;
  const [isDrawn, setDrawn] = useState(false);
  if (isFilterOpen && !isDrawn) setDrawn(true);
  return isDrawn ? <Panel store={store} onClosed={() => setDrawn(store.isFilterOpen)} /> : null;
});

const Panel = observer(function Panel({
  store: { isFilterOpen, toggleFilter, tree, choose },
  onClosed,
}: Props & { onClosed: () => void }) {
  const { height } = useWindowDimensions();
  const shown = useAnimated(isFilterOpen ? 1 : 0, { from: 0, duration: 250, onEnd: onClosed });
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  const opacity = shown.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4] });
  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.mask, { opacity }]}>
        <Touchable style={StyleSheet.absoluteFill} label="关闭筛选" onPress={toggleFilter} />
      </Animated.View>
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
        <ScrollView style={{ maxHeight: height * 0.7 }}>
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
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: "#000" },
  panel: {
    minHeight: 300,
    overflow: "hidden",
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: "#fff",
  },
});
