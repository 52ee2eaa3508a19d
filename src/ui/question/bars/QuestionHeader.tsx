/*
 * Draws the row of tools above the question and chooses them by the type of practice and by
 * whether the learner is answering or looking back. The state comes from the question context.
 * Taps either open a panel through `panels.show` or call the store, and the header holds no state
 * of its own. The running time is drawn by `Clock`, which reads it for itself.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { timeMeter } from "../../../school/practise/formatters";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import { SheetModalKey } from "../questionVocabulary";
import { ToolBar, ToolButton } from "./ToolButton";

/** The tool bar above the question. */
export const QuestionHeader = observer(function QuestionHeader({ left }: { left?: ReactNode }) {
  const store = useQuestion();
  // `submitNotice`, like `removeError` below, is passed on without its store, so it must work when
  // called bare.
  const { options, isSelfCheck, favourite, panels, submitNotice } = store;
  const { isAnalysis, type } = options;
  // These two types lose the favourite and the error report. Homework being answered thus has the
  // clock, the answer card, the scratch pad and the submit button; under analysis the answer card
  // alone is left, besides what `left` brings.
  const isOfficial = type === PracticeType.HOMEWORK || type === PracticeType.TEST;
  // The view around the clock stays when the clock is missing: it grows to fill the row and so
  // keeps the tools at the right.
  return (
    // On phones with a low status bar the scratch pad's tools would cover these only in part.
    <ToolBar isBlank={panels.shown === SheetModalKey.DRAFT}>
      {left}
      <View style={styles.left}>{isAnalysis || isSelfCheck ? null : <Clock />}</View>
      {type === PracticeType.ERROR ? (
        <ToolButton
          icon="module_practise_icon_ques_remove"
          label="移出错题集"
          onPress={store.removeError}
        />
      ) : null}
      {isOfficial ? null : (
        <ToolButton
          icon={
            favourite.id
              ? "module_practise_icon_ques_collect_hover"
              : "module_practise_icon_ques_collect"
          }
          label={favourite.id ? "取消收藏" : "收藏"}
          onPress={() => favourite.toggle()}
        />
      )}
      <ToolButton
        icon="module_practise_icon_ques_card"
        label={itn("answerCard")}
        onPress={() => panels.show(SheetModalKey.CARD)}
      />
      {isOfficial ? null : (
        <ToolButton
          icon="module_practise_icon_ques_wrong"
          label="报告题目错误"
          onPress={() => panels.show(SheetModalKey.FEEDBACK)}
        />
      )}
      {isAnalysis ? null : (
        <ToolButton
          icon="module_practise_ic_draft"
          label="草稿纸"
          onPress={() => panels.show(SheetModalKey.DRAFT)}
        />
      )}
      {isAnalysis || isSelfCheck ? null : (
        <Button type="primary" size="small" style={styles.submit} onPress={submitNotice}>
          交卷
        </Button>
      )}
    </ToolBar>
  );
});

/** A component of its own, so that the bar isn't drawn every second. */
const Clock = observer(function Clock() {
  // The time must be read here and not handed down by the header, or the header would observe it
  // as well.
  const { time } = useQuestion().limit.clock;
  return (
    <Text style={styles.clock} role="timer">
      {timeMeter(time)}
    </Text>
  );
});

/**
 * Digits of equal width keep the clock from shifting as it ticks.
 */
const styles = ScaledStyleSheet.create({
  left: { flexGrow: 1 },
  clock: {
    fontSize: 15,
    color: globalColors.titleColor,
    fontVariant: ["tabular-nums"],
  },
  submit: { width: 68, height: 32, marginLeft: 8, borderRadius: 16, paddingHorizontal: 0 },
});
