import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import {
  HOMEWORKANSWERSTATUS,
  HWSTATUS,
  PracticeType,
  QuestionTypeKey,
} from "../../../school/practise/practiseVocabulary";
import { HtmlText } from "../../html/HtmlText";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import { AnalysisAnswer } from "./AnalysisAnswer";
import { AnalysisFacility } from "./AnalysisFacility";
import { AnalysisPoint } from "./AnalysisPoint";
import { AnalysisShortAnswer } from "./AnalysisShortAnswer";
import { AnalysisShortReview } from "./AnalysisShortReview";
import { AnalysisSmallCourse } from "./AnalysisSmallCourse";
import { FileRow } from "./FileRow";
import { analysisStyles, Missing, Section } from "./Section";

/** The right answer beside the learner's, and all that explains it. */
export const QuestionAnalysis = observer(function QuestionAnalysis() {
  const { question, options, activeCard } = useQuestion();
  const { type } = options;
  const isShort = question.ques_type === QuestionTypeKey.BRIEFANSWER;
  const isHomework = type === PracticeType.HOMEWORK;
  const isMarked = isHomework
    ? activeCard.status === HOMEWORKANSWERSTATUS.REVIEW
    : type === PracticeType.TEST && question.is_review === YesOrNoEnum.YES;
  // What explains a homework's short answer would do the learner's work, until a teacher has seen it.
  const isPending = isShort && isHomework && activeCard.status === HOMEWORKANSWERSTATUS.NOREVIEW;
  return (
    <View style={[styles.sheet, question.parent_ques_stem ? styles.onWhite : null]}>
      {isShort ? (
        <AnalysisShortAnswer>{isMarked ? <AnalysisShortReview /> : null}</AnalysisShortAnswer>
      ) : (
        <AnalysisAnswer />
      )}
      {isPending ? null : (
        <Section label={itn("analysis")}>
          {question.ques_analysis ? (
            <HtmlText html={question.ques_analysis} />
          ) : (
            <Missing>{itn("noAnalysis")}</Missing>
          )}
        </Section>
      )}
      {question.datum.length > 0 ? (
        <Section label="题目资料">
          {question.datum.map(({ file_url, file_name }) => (
            <FileRow key={file_url} url={file_url} name={file_name} />
          ))}
        </Section>
      ) : null}
      <AnalysisSmallCourse smallCourse={question.small_course} />
      {isHomework || !question.points ? null : (
        <AnalysisPoint points={question.points} point_name={question.point_name} />
      )}
      {isPending ? null : <AnalysisFacility facility_value={question.facility_value} />}
      <Rate />
    </View>
  );
});

/** How well others do. Of homework that waits for its marks nothing is known yet. */
const Rate = observer(function Rate() {
  const { question, options } = useQuestion();
  const { type, status } = options;
  const isHomework = type === PracticeType.HOMEWORK;
  const isUnknown = isHomework
    ? Number(status) === HWSTATUS.NOREVIEW
    : question.ques_type === QuestionTypeKey.BRIEFANSWER ||
      type === PracticeType.CLOCK ||
      type === PracticeType.TEST;
  if (isUnknown) return null;
  return (
    <Section
      label={
        <>
          {itn(isHomework ? "averageCorrect" : "allCorrect")}
          {"　"}
          <Text style={analysisStyles.right}>
            {isHomework ? question.aver_rate : question.accuracy}
          </Text>
        </>
      }
    />
  );
});

const styles = ScaledStyleSheet.create({
  onWhite: { backgroundColor: globalColors.backgroundColor },
  sheet: { marginTop: 24, padding: 15, gap: 20, borderRadius: 10, backgroundColor: "#fff" },
});
