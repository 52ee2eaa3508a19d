/*
 * Shows the right answer and the learner's own side by side, `Letters` for questions with options
 * and `Blanks` for those filled in. Both read question, answer and options from the store in the
 * context and share the colours for right and wrong. For the kind `SUBJECT` both leave the
 * learner's part out.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { scoreText } from "../../../school/practise/formatters";
import { ANSWERSTATUS, lettersOf, PracticeType } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import { analysisStyles, Section } from "./Section";

const { text, right, wrong } = analysisStyles;

/** The right options and the learner's. */
export const Letters = observer(function Letters() {
  // The learner's half also disappears when no letters were chosen. The colour judges the answer
  // as a whole: any status but `RIGHT` paints all its letters as wrong, even those that are among
  // the right ones.
  const { question, answer, options } = useQuestion();
  return (
    <View style={globalStyles.rowItemCenter}>
      <Text style={[text, globalStyles.flex]}>
        {itn("rightAnswer")}：<Text style={right}>{lettersOf(question.rightIds)}</Text>
      </Text>
      {answer.letters && options.type !== PracticeType.SUBJECT ? (
        <Text style={[text, globalStyles.flex]}>
          {itn("myAnswer")}：
          <Text style={answer.status === ANSWERSTATUS.RIGHT ? right : wrong}>{answer.letters}</Text>
        </Text>
      ) : null}
    </View>
  );
});

/** What each blank accepts, and what the learner has written. */
export const Blanks = observer(function Blanks() {
  const { question, answer, options, isSelfCheck } = useQuestion();
  // These lists and `answer.blanks` belong together by index: 0 is the first blank in each, shown
  // as "1.". An entry of `detail` may be missing. Then `isRight` lets the answer judge the blank
  // itself, and the score is left out.
  const { rightBlanks, detail } = question;
  // The school has graded each blank, unless it keeps no report.
  const isRight = (index: number) =>
    isSelfCheck || !detail[index]
      ? answer.isRightBlank(index)
      : detail[index].is_right === YesOrNoEnum.YES;
  // The accepted wordings of one blank are joined, so "3" and "three" read as "3 || three". Scores
  // appear for papers alone, since the other kinds fail the check on the type.
  return (
    <>
      <Section label={`${itn("rightAnswer")}：`}>
        {rightBlanks.map((accepted, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a blank is nothing but its place
          <Text key={index} style={text}>
            {index + 1}.{" "}
            {options.type === PracticeType.PAPER && detail[index]
              ? `（${scoreText(detail[index].score)}${itn("score")}）`
              : ""}
            <Text style={right}>{accepted.join(" || ")}</Text>
          </Text>
        ))}
      </Section>
      {options.type === PracticeType.SUBJECT ? null : (
        <Section label={`${itn("myAnswer")}：`}>
          {answer.blanks.map((blank, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a blank is nothing but its place
            <Text key={index} style={text}>
              {index + 1}. <Text style={isRight(index) ? right : wrong}>{blank}</Text>
            </Text>
          ))}
        </Section>
      )}
    </>
  );
});
