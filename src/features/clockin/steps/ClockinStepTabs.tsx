/*
 * Draws one tab per entry of `rabbit_activity`, in the order of that list, with a picture that
 * tells whether the store counts the step as done. A press only hands the step to
 * `store.changeItem`; no selection is kept here. As an observer the strip draws itself again when
 * observable state it has read from the store changes.
 */
import { observer } from "mobx-react-lite";
import { ScrollView } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { ClockinStepStore } from "./ClockinStepStore";

/** The steps of a challenge, one for each punch. */
export const ClockinStepTabs = observer(function ClockinStepTabs({
  store,
}: {
  store: ClockinStepStore;
}) {
  // The selected tab is found by comparing objects, not ids, so `store.step` has to be the very
  // entry of the list. Labels count from 1: index 0 reads 第1次.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      role="tablist"
    >
      {store.clockin.rabbit_activity.map((step, index) => (
        <Touchable
          key={step.id}
          style={styles.tab}
          role="tab"
          aria-selected={step === store.step}
          onPress={() => store.changeItem(step)}
        >
          <Image
            picture={store.isDone(step) ? "module_clockin_step_complete" : "module_clockin_step"}
            style={styles.picture}
            alt={store.isDone(step) ? "已完成" : ""}
          />
          <Text style={[styles.label, step === store.step && styles.current]}>第{index + 1}次</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
});

/**
 * A ScrollView grows by default; `flexGrow: 0` keeps the strip as high as its tabs.
 */
const styles = ScaledStyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: "#fff" },
  content: { paddingHorizontal: 9, paddingBottom: 12 },
  tab: { minWidth: 60, alignItems: "center", paddingVertical: 4, paddingHorizontal: 6 },
  picture: { width: 40, height: 48 },
  label: { marginTop: 4, fontSize: 13, color: globalColors.quietColor },
  current: { fontWeight: "bold", color: globalColors.titleColor },
});
