/*
 * Shows the text of a question, preceded by the points it is worth where these apply. scoreOf
 * picks the field to read from the practice type and the card, and uses 0 to say that no score is
 * to be shown.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { NoOrYesEnum } from "../../../school/common/constants";
import { scoreText } from "../../../school/practise/formatters";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { HtmlText } from "../../html/HtmlText";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import type { QuestionStore } from "../store/QuestionStore";

export const QuestionStem = observer(function QuestionStem() {
  const store = useQuestion();
  const { question } = store;
  const score = scoreOf(store);
  // With && in place of the ternary, a score of 0 would itself be rendered, and React Native
  // allows no bare text in a View.
  return (
    <View style={styles.stem}>
      {score ? (
        <Text style={styles.score}>
          （{scoreText(score)}
          {itn("score")}）
        </Text>
      ) : null}
      <HtmlText html={question.ques_stem} />
    </View>
  );
});

/**
 * PAPER and TEST read score whatever the card says. The remaining types read ques_score, provided
 * that the card has scores set, except SUBJECT, which shows none.
 */
function scoreOf({ options, question, card }: QuestionStore): number {
  if (options.type === PracticeType.PAPER || options.type === PracticeType.TEST)
    return question.score;
  if (options.type === PracticeType.SUBJECT || card.is_set_score !== NoOrYesEnum.YES) return 0;
  return question.ques_score;
}

const styles = ScaledStyleSheet.create({
  stem: { marginBottom: 18, gap: 6 },
  score: { fontSize: 13, color: globalColors.quietColor },
});
