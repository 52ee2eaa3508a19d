import { observer } from "mobx-react-lite";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PracticeType, QuestionTypeKey } from "../../../school/practise/practiseVocabulary";
import { Button } from "../../kit/Button";
import { useQuestion } from "../QuestionContext";
import { ChoiceQues } from "./ChoiceQues";
import { FillBlankQues } from "./FillBlankQues";
import { ShortQues } from "./ShortQues";

/** Where the learner answers, by the kind of the question. */
export const QuesOption = observer(function QuesOption() {
  const { question, options, isRevealed, isConfirmed } = useQuestion();
  const { ques_type } = question;
  // Who only looks at a question sees its blanks, until they were confirmed.
  const isOpen =
    options.type === PracticeType.SUBJECT ? !isConfirmed && !question.is_done : !isRevealed;
  return (
    <>
      {question.isSingle || question.isMultiple ? <ChoiceQues /> : null}
      {ques_type === QuestionTypeKey.BRIEFANSWER && !isRevealed ? <ShortQues /> : null}
      {ques_type === QuestionTypeKey.FILLBLANK && isOpen ? <FillBlankQues /> : null}
      <Confirm />
    </>
  );
});

/** Answers of several parts are confirmed by a button, where they are revealed one by one. */
const Confirm = observer(function Confirm() {
  const { question, options, isExercise, isRevealed, check, confirm } = useQuestion();
  if (isRevealed || question.isSingle || question.ques_type === QuestionTypeKey.MATERIAL)
    return null;
  const isOwnList = options.type === PracticeType.ERROR || options.type === PracticeType.COLLECTION;
  if (isOwnList)
    return (
      <Button type="primary" style={styles.wide} onPress={check}>
        {itn("sure")}
      </Button>
    );
  return isExercise ? (
    <Button type="primary" size="middle" style={styles.small} onPress={confirm}>
      {itn("sure")}
    </Button>
  ) : null;
});

const styles = ScaledStyleSheet.create({
  wide: { height: 44, marginTop: 20, borderRadius: 22 },
  small: { alignSelf: "center", marginTop: 20 },
});
