/*
 * Shows the paper behind a scanned code one question at a time, with a card for jumping between
 * questions. The screen makes the store and gives its load method, together with the call that
 * exchanges a code for this exam, to the surrounding page. Paper reads from the same store, so
 * stepping, the drawer and the chosen question share one state.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { ExamApi } from "../../../school/exam/ExamApi";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { StepBar } from "../../../ui/question/bars/QuestionFooter";
import { ToolBar, ToolButton } from "../../../ui/question/bars/ToolButton";
import { Drawer } from "../../../ui/question/drawer/Drawer";
import { SingleQuestion } from "../../../ui/question/QuestionContent";
import { QuestionPage } from "../../../ui/question/QuestionPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { ExamScanCodeStore } from "./ExamScanCodeStore";
import { ScannedCard } from "./ScannedCard";
import { ScannedPage } from "./ScannedPage";

/**
 * Made outside the component, so that every render passes the same object.
 */
const options = { type: PracticeType.SUBJECT, isAnalysis: true };

/** The paper behind a printed code, to look at only. */
export default function ExamScanCodeScreen(props: ScreenProps<"ExamScanCode">) {
  const { exam_id = 0 } = globalRouter.getParams(props);
  const [store] = useState(() => new ExamScanCodeStore(exam_id));
  return (
    <ScannedPage
      hasBars
      load={store.load}
      exchange={(code) => ExamApi.exchangeExamCode(exam_id, code)}
    >
      {() => <Paper store={store} />}
    </ScannedPage>
  );
}

const Paper = observer(function Paper({ store }: { store: ExamScanCodeStore }) {
  // The methods are taken off the store and called bare, so they must stay bound to it.
  const { question, selectIndex, isCardOpen, setCardOpen, prevQuestion, nextQuestion } = store;
  // The key changes with selectIndex, so each step mounts the question anew and no local state
  // passes to the next one.
  return (
    <>
      <ToolBar>
        <ToolButton
          icon="module_practise_icon_ques_card"
          label={itn("answerCard")}
          onPress={() => setCardOpen(true)}
        />
      </ToolBar>
      {question ? (
        <QuestionPage material={question.parent_ques_stem} number={selectIndex}>
          <SingleQuestion key={selectIndex} options={options} question={question} />
        </QuestionPage>
      ) : (
        <EmptyStateView />
      )}
      <StepBar onPrevious={prevQuestion} onNext={nextQuestion} />
      <Drawer name={itn("answerCard")} isOpen={isCardOpen} onClose={() => setCardOpen(false)}>
        <ScannedCard store={store} />
      </Drawer>
    </>
  );
});
