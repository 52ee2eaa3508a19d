/*
 * Draws the menu that the title bar's icon opens, as a layer over the whole screen. The parent
 * mounts it to open it and unmounts it through onClose, so it keeps no open state. A press on a
 * row opens the study route with another type, and a press beside the bubble just closes the menu.
 */
import { useRef } from "react";
import { Pressable, StyleSheet, View, type ViewInstance } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { useDialog } from "../../../ui/kit/layers";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { HEAD_VIEW_HEIGHT } from "../../../ui/page/HeaderView";
import { studyLists } from "./studyMenu";

interface Props {
  /** The `type` with which the screen was opened. */
  selected: number;
  /**
   * Must unmount the menu, which can't hide itself.
   */
  onClose: () => void;
}

/** A menu below the icon of the title bar, which chooses the list of courses. */
export function StudySelectTypeView({ selected, onClose }: Props) {
  // Gives useDialog the view that it treats as the dialog, together with the way to close it.
  const layer = useRef<ViewInstance>(null);
  useDialog(layer, onClose);
  const choose = (type: number) => {
    // The open list needs no second screen. The menu stays open in this case.
    if (type === selected) return;
    // Closed before the new route opens, so that the menu isn't still there when the learner comes
    // back to this screen.
    onClose();
    routeTo("study", { type });
  };
  // The backdrop is drawn before the bubble and so lies beneath it: presses on rows reach the
  // rows, those elsewhere close the menu. It is hidden from screen readers and the tab key, as it
  // has nothing to say.
  return (
    <View ref={layer} style={styles.layer} role="dialog" aria-label="课程菜单">
      <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />
      <View style={styles.bubble}>
        <Image
          picture="module_study_course_alter_icon"
          style={StyleSheet.absoluteFill}
          resizeMode="stretch"
        />
        {studyLists.map(({ type, title, icon, chosenIcon }, index) => (
          <Touchable
            key={type}
            style={[styles.row, index > 0 && styles.divider]}
            onPress={() => choose(type)}
          >
            <Image picture={type === selected ? chosenIcon : icon} style={styles.icon} />
            <Text style={[styles.title, type === selected && styles.chosen]}>{itn(title)}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The layer and the bubble's position stay out of the scaled sheet, so HEAD_VIEW_HEIGHT is used as
 * it is and the bubble begins at that height.
 */
const styles = {
  ...ScaledStyleSheet.create({
    row: { ...globalStyles.rowItemCenter, height: 46, marginHorizontal: 14 },
    divider: { borderTopWidth: 1, borderTopColor: globalColors.splitLine },
    icon: { width: 20, height: 20, marginRight: 10 },
    title: { fontSize: 14, color: "#444" },
    chosen: { color: globalColors.mainColor },
  }),
  ...StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, zIndex: 20 },
    bubble: { position: "absolute", top: HEAD_VIEW_HEIGHT, right: 8, paddingTop: 12 },
  }),
};
