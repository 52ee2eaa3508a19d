/*
 * Lets the learner sketch over a question, with undo, redo and clearing. `SketchCanvas` reports a
 * finished stroke, `draw` adds it to the list, and the new list goes both to `panels.drawings` and
 * to local state. The first outlives the pad, the second makes it draw again. Undone strokes live
 * in local state alone, so they are gone once the pad is unmounted.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { getStatusBarHeight, isAndroid } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { LightStatusBar } from "../../page/LightStatusBar";
import { useStaysPut } from "../../page/useStaysPut";
import { useQuestion } from "../QuestionContext";
import { SketchCanvas } from "./SketchCanvas";

/** The scratch pad: strokes over the question, kept for it as long as the page is open. */
export const QuestionDraftView = observer(function QuestionDraftView() {
  const { question, panels } = useQuestion();
  const { drawings, close } = panels;
  const id = question.ques_id || question.question_id;
  // Looked up once, on mounting; after that the local list leads and `setStrokes` keeps the stored
  // one equal to it.
  const [strokes, showStrokes] = useState(() => drawings.get(id) ?? []);
  const [undone, setUndone] = useState<readonly string[]>([]);
  useStaysPut();

  // The way for all changes to the strokes: setting the state alone would lose them on closing.
  // Lists are replaced and not altered in place, as the type is readonly.
  const setStrokes = (next: readonly string[]) => {
    drawings.set(id, next);
    showStrokes(next);
  };
  // Moves the last stroke over: a, b, c becomes a, b with c undone, and a second undo leaves a
  // with c, b undone. On an empty pad both slices are empty, so nothing changes.
  const undo = () => {
    setStrokes(strokes.slice(0, -1));
    setUndone([...undone, ...strokes.slice(-1)]);
  };
  // Takes from the end of `undone`, so strokes come back in the reverse order of their undoing:
  // from c, b first b and then c.
  const redo = () => {
    setStrokes([...strokes, ...undone.slice(-1)]);
    setUndone(undone.slice(0, -1));
  };
  // A new stroke drops the undone ones, or redo would put them on top of what was drawn later.
  // Clearing comes through here too, so undo can't bring the cleared strokes back.
  const draw = (next: readonly string[]) => {
    setStrokes(next);
    setUndone([]);
  };
  const buttons: [PictureKey, label: string, onPress: () => void][] = [
    ["module_practise_ic_draft_close", "收起草稿纸", close],
    ["module_practise_ic_draft_revoke", "撤销", undo],
    ["module_practise_ic_draft_recover", "恢复", redo],
    ["module_practise_ic_draft_clear", "清空", () => draw([])],
  ];
  return (
    <>
      <LightStatusBar />
      <View style={[styles.bar, { paddingTop: getStatusBarHeight() + (isAndroid() ? 10 : 2) }]}>
        <View style={styles.row}>
          {buttons.map(([icon, label, onPress]) => (
            <Touchable key={icon} style={styles.button} label={label} onPress={onPress}>
              <Image picture={icon} style={styles.icon} />
            </Touchable>
          ))}
        </View>
      </View>
      <SketchCanvas strokes={strokes} onStroke={(stroke) => draw([...strokes, stroke])} />
    </>
  );
});

const styles = ScaledStyleSheet.create({
  bar: {
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: globalColors.titleColor,
  },
  row: { flexDirection: "row", justifyContent: "space-around", height: 50 },
  button: { ...globalStyles.center, width: 60 },
  icon: { width: 20, height: 20 },
});
