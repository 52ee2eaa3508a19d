/*
 * Shows an exam's questions, either to be answered or to be read again after marking. A store made
 * from the route loads the paper, and its options tell which of the two it is. Until then a frame
 * of the same kind stands in.
 */
import { useState } from "react";
import { showNoPromiseConfirm } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { CheckboxItem } from "../../../ui/form/CheckboxItem";
import { Text } from "../../../ui/kit/Text";
import { Question } from "../../../ui/question/Question";
import { QuestionFrame } from "../../../ui/question/QuestionFrame";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { TestQuestionStore } from "./TestQuestionStore";

/** An exam being sat, or its paper once it is marked. */
export default function TestQuestionScreen(props: ScreenProps<"practiseTestQuestion">) {
  // Made once per mounted screen, so answers and progress aren't lost when the screen redraws.
  const [store] = useState(() => new TestQuestionStore(props));
  const [onlyShowError, setOnlyShowError] = useState(false);
  return (
    <LoadedView staysOnReturn load={store.load} outline={Waiting}>
      {() => {
        // Read only inside this function, which runs after load has finished. The loaded value
        // isn't passed in, as everything is taken from the store.
        const { options, quesApi, submission } = store;
        // While the exam is being sat, going back asks first. In analysis there is nothing to
        // lose, so onBack is left undefined, and the filter for wrong answers appears.
        return (
          <Question
            {...{ options, quesApi, submission, onlyShowError }}
            onBack={options.isAnalysis ? undefined : leave}
            headerLeft={
              options.isAnalysis ? (
                <CheckboxItem
                  // Otherwise phones would give the text no width.
                  style={globalStyles.flex}
                  checked={onlyShowError}
                  onChange={setOnlyShowError}
                >
                  <Text>只看错题</Text>
                </CheckboxItem>
              ) : null
            }
          />
        );
      }}
    </LoadedView>
  );
}

/**
 * Uses the question page's own frame, so that the surroundings don't jump when the paper arrives.
 */
const Waiting = () => (
  <QuestionFrame type={PracticeType.TEST}>
    <EmptyStateView emptyText="考试数据加载中..." />
  </QuestionFrame>
);

/** Answers are kept, and the attempt stays open. */
const leave = () =>
  showNoPromiseConfirm({
    title: "确定要退出考试吗？",
    message: "退出后可在有效期内再次进入考试， 继续之前的作答。",
    // Going back happens only on confirmation, and nothing is handed in here.
    onConfirm: () => globalRouter.goBack(),
  });
