/*
 * Offers the practice modes as two tiles side by side and switches the store to the one that is
 * tapped. The table of modes feeds the drawing, and `store.card.mode` decides which tile looks
 * chosen. A tap closes the sheet and then hands the mode to `changeMode`, so the sheet itself
 * holds no state. The store comes in as a prop, and not from the question context.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { closeModal } from "../../../core/dialogs/dialogs";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PracticeModeKeyENUM } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { QuestionStore } from "../store/QuestionStore";
import { changeMode } from "../store/questionActions";

/**
 * The order here is the order on the sheet. `mode` must be unique, as it serves as the React key,
 * and `current` is the picture that replaces `icon` while the mode is in force.
 */
const MODES: { mode: number; text: string; icon: PictureKey; current: PictureKey }[] = [
  {
    mode: PracticeModeKeyENUM.EXAM,
    text: "考试模式",
    icon: "module_practise_exam_mode",
    current: "module_practise_exam_mode_hover",
  },
  {
    mode: PracticeModeKeyENUM.TEST,
    text: "练习模式",
    icon: "module_practise_test_mode",
    current: "module_practise_test_mode_hover",
  },
];

/** Whether answers are revealed at the end, or one by one. */
export function ModeSheet({ store }: { store: QuestionStore }) {
  // Runs for the current mode too: nothing here compares the tapped mode with `store.card.mode`
  // before passing it on.
  const choose = (mode: number) => {
    // Closes before the change starts, so the sheet doesn't stay up while `changeMode` is at work.
    closeModal();
    return changeMode(store, mode);
  };
  return (
    <View style={styles.sheet} role="radiogroup" aria-label={itn("setting")}>
      {MODES.map(({ mode, text, icon, current }, index) => {
        // Read while drawing, and the sheet is no observer. That is enough, as a tap on a tile
        // closes it. The result sets the picture, the colours and `aria-checked` together.
        const isCurrent = mode === store.card.mode;
        return (
          <Fragment key={mode}>
            {index > 0 ? <View style={styles.divider} /> : null}
            <Touchable
              style={[styles.tile, isCurrent && styles.current]}
              role="radio"
              aria-checked={isCurrent}
              onPress={() => choose(mode)}
            >
              <Image picture={isCurrent ? current : icon} style={styles.icon} />
              <Text style={[styles.text, isCurrent && styles.currentText]}>{text}</Text>
            </Touchable>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: {
    ...globalStyles.rowCenter,
    gap: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: "#fff",
    boxShadow: "0 -4px 16px rgba(0, 0, 0, 0.1)",
  },
  divider: { width: 1, height: 40, backgroundColor: globalColors.splitLine },
  tile: {
    ...globalStyles.center,
    gap: 8,
    width: 140,
    height: 80,
    marginVertical: 18,
    borderRadius: 8,
  },
  current: { backgroundColor: globalColors.mainColorLight1 },
  icon: { width: 22, height: 22 },
  text: { fontSize: 14, color: globalColors.titleColor },
  currentText: { color: globalColors.mainColor },
});
