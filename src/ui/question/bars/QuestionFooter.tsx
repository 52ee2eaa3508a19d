/*
 * Draws the bar at the foot of the answering page, with the steps to the previous and next
 * question and, where there is a choice, the button for the practice mode. `QuestionFooter` takes
 * its state and handlers from the question context and fills in `StepBar`. `StepBar` knows nothing
 * of the store, so another page can use it with steps of its own. The mode button opens
 * `ModeSheet` from below.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useQuestion } from "../QuestionContext";
import { ModeSheet } from "./ModeSheet";

/** The foot of the answering page. */
export const QuestionFooter = observer(function QuestionFooter() {
  const store = useQuestion();
  // The two step handlers are taken off the store and passed on bare, so they must work without
  // being called as its methods. The test below measures the length of the list: "1,2" has 3 and
  // shows the button, a lone "1" has 1 and doesn't.
  const { card, options, sight, onPrevQuestion, onNextQuestion } = store;
  // "1,2": the learner may choose when answers are revealed.
  const hasModes = !options.isAnalysis && card.practise_module.length > 1;
  // The store is passed as a prop, so the sheet doesn't depend on being drawn inside the question
  // context.
  const openModes = () =>
    showBottomModal(<ModeSheet store={store} />, {
      label: itn("setting"),
      maskStyle: { backgroundColor: "transparent" },
      // Covers the whole bar, and its shadow shows.
      style: { maxWidth: "100%", overflow: "visible" },
    });
  // While the question is unseen the whole bar is deaf, the mode button among its children
  // included.
  return (
    <StepBar isDeaf={sight.isUnseen} onPrevious={onPrevQuestion} onNext={onNextQuestion}>
      {hasModes ? (
        <Touchable style={styles.setting} onPress={openModes}>
          <Image picture="module_practise_question_footer_mode" style={styles.icon} />
          <Text style={styles.label}>{itn("setting")}</Text>
        </Touchable>
      ) : null}
    </StepBar>
  );
});

/**
 * Both steps are required, and the bar draws both buttons in every case: what happens at the first
 * or last question is up to the handlers.
 */
interface StepBarProps {
  onPrevious: () => unknown;
  onNext: () => unknown;
  /** Taps do nothing. */
  isDeaf?: boolean;
  /** Stands to the left of the buttons. */
  children?: ReactNode;
}

/** The ways to the next question and the one before. */
export const StepBar = ({ onPrevious, onNext, isDeaf = false, children }: StepBarProps) => (
  <View style={styles.bar} pointerEvents={isDeaf ? "none" : "auto"}>
    <View style={styles.row}>
      {children}
      <Button type="ghost" style={styles.button} onPress={onPrevious}>
        上一题
      </Button>
      <Button type="ghost" style={styles.button} onPress={onNext}>
        下一题
      </Button>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff", boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)" },
  row: { ...column, ...globalStyles.rowItemCenter, gap: 12, height: 55, paddingHorizontal: 16 },
  setting: { ...globalStyles.center, minWidth: 44, height: "100%" },
  icon: { width: 20, height: 20 },
  label: { marginTop: 2, fontSize: 11, color: globalColors.contentColor },
  button: { flex: 1, height: 40 },
});
