/*
 * Shows the stem, the options and, once revealed, the analysis of the store's question.
 * `QuestionContent` takes the store from the context, which either the answering page or
 * `SingleQuestion` provides. The layouts of stem and options are reported to `sight`, which in
 * turn decides whether the options take touches. Until `usePictures` agrees, an outline stands in
 * for the options.
 */
import { observer } from "mobx-react-lite";
import { useContext, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { QuestionAnalysis } from "./analysis/QuestionAnalysis";
import { QuesOption } from "./answer/QuesOption";
import { QuestionStem } from "./answer/QuestionStem";
import { QuestionContext, useQuestion } from "./QuestionContext";
import { OptionsOutline } from "./QuestionOutline";
import { ShowPart } from "./QuestionPage";
import { type Mounting, QuestionStore } from "./store/QuestionStore";
import { usePictures } from "./usePictures";

/** A question with its answer, and once that is revealed with the analysis. */
export const QuestionContent = observer(function QuestionContent() {
  const { question, isRevealed, sight } = useQuestion();
  const hasPictures = usePictures(question);
  // Keeps the value of the first render. An analysis that was there from the start leaves the page
  // at its top; one revealed later is scrolled into view when it is laid out. `QuestionPage`
  // mounts its content anew for each number, so this starts afresh with every question there.
  const [wasRevealed] = useState(isRevealed);
  // Outside of a `QuestionPage` this is the context's default, which does nothing.
  const showPart = useContext(ShowPart);
  return (
    <>
      <View onLayout={sight.change}>
        <QuestionStem />
      </View>
      {hasPictures ? (
        <View onLayout={sight.change} pointerEvents={sight.isUnseen ? "none" : "auto"}>
          <QuesOption />
        </View>
      ) : (
        <OptionsOutline count={question.ques_option.length || 1} />
      )}
      {isRevealed ? (
        <View
          onLayout={wasRevealed ? undefined : ({ nativeEvent }) => showPart(nativeEvent.layout)}
        >
          <QuestionAnalysis />
        </View>
      ) : null}
    </>
  );
});

interface Props extends Required<Pick<Mounting, "options" | "question">> {
  /** The learner's answer, for whoever wants to read it. */
  answer?: Mounting["answer"];
  style?: StyleProp<ViewStyle>;
}

/** One question by itself, outside of an answering page. */
export function SingleQuestion({ style, ...mounting }: Props) {
  // Built once from the first props: to show another question in the same place, the caller has to
  // change the `key`.
  const [store] = useState(() => new QuestionStore(mounting));
  return (
    <QuestionContext value={store}>
      <View style={style}>
        <QuestionContent />
      </View>
    </QuestionContext>
  );
}
