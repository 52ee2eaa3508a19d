import { observer } from "mobx-react-lite";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { Button } from "../../kit/Button";
import { useQuestion } from "../QuestionContext";

/** Where the learner answers, by the kind of the question. */
export const QuesOption = observer(function QuesOption() {
  const { Input } = useQuestion().kind;
  return Input ? (
    <>
      <Input />
      <Confirm />
    </>
  ) : null;
});

/** Answers of several parts are confirmed by a button, where they are revealed one by one. */
const Confirm = observer(function Confirm() {
  const { kind, options, isExercise, isRevealed, check, confirm } = useQuestion();
  if (isRevealed || kind.isOneTap) return null;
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
