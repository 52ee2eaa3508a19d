/*
 * Puts together the sheet under a question that explains its answer. The kind of the question
 * supplies the component for the answer itself; around it come the correction file, the
 * explanation, study files, videos, knowledge points, difficulty and success rate. The parts read
 * the same store from the context, so nothing but plain values is passed down. isPending is shared
 * by Solution and Facts, which keeps the explanation and the difficulty hidden together.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import {
  HOMEWORKANSWERSTATUS,
  HWSTATUS,
  PracticeType,
} from "../../../school/practise/practiseVocabulary";
import { HtmlText } from "../../html/HtmlText";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import type { QuestionStore } from "../store/QuestionStore";
import { AnalysisFacility } from "./AnalysisFacility";
import { AnalysisPoint } from "./AnalysisPoint";
import { AnalysisSmallCourse } from "./AnalysisSmallCourse";
import { FileRow } from "./FileRow";
import { ReviewFile } from "./ReviewFile";
import { analysisStyles, Missing, Section } from "./Section";

/** The right answer beside the learner's, and all that explains it. A material itself has no answer. */
export const QuestionAnalysis = observer(function QuestionAnalysis() {
  const { question, kind } = useQuestion();
  const { datum, small_course } = question;
  // A kind without a Solution component has no answer to show. Such a question still gets the
  // sheet if it has files or videos, and nothing at all if it has neither.
  const hasAnswer = kind.Solution !== undefined;
  if (!hasAnswer && datum.length + small_course.length === 0) return null;
  // onWhite comes later in the array and so overrides the white of the sheet; it applies to a
  // question with a parent stem.
  return (
    <View style={[styles.sheet, question.parent_ques_stem ? styles.onWhite : null]}>
      {hasAnswer ? <Solution /> : null}
      {datum.length > 0 ? (
        <Section label="题目资料">
          {datum.map(({ file_url, file_name }) => (
            <FileRow key={file_url} url={file_url} name={file_name} />
          ))}
        </Section>
      ) : null}
      <AnalysisSmallCourse smallCourse={small_course} />
      {hasAnswer ? <Facts /> : null}
    </View>
  );
});

/** A homework's short answer that waits for a teacher has its reference answer already, but no explanation. */
const isPending = ({ kind, options, activeCard }: QuestionStore) =>
  kind.isMarked &&
  options.type === PracticeType.HOMEWORK &&
  activeCard.status === HOMEWORKANSWERSTATUS.NOREVIEW;

/**
 * Wraps the component that the kind brings, which has the same name. Marked kinds get no
 * correction file from here, since AnalysisShortReview shows that file next to the mark and it
 * would appear twice.
 */
const Solution = observer(function Solution() {
  const store = useQuestion();
  const { question, kind } = store;
  return (
    <>
      {kind.Solution ? <kind.Solution /> : null}
      {kind.isMarked ? null : (
        <ReviewFile url={question.review_file_url} name={question.review_file_name} />
      )}
      {isPending(store) ? null : (
        <Section label="解析">
          {question.ques_analysis ? (
            <HtmlText html={question.ques_analysis} />
          ) : (
            <Missing>暂无解析</Missing>
          )}
        </Section>
      )}
    </>
  );
});

/**
 * Homework leaves out the knowledge points whatever its status. The stars go by isPending instead,
 * so they come back once the answer no longer waits.
 */
const Facts = observer(function Facts() {
  const store = useQuestion();
  const { points, point_name, facility_value } = store.question;
  return (
    <>
      {store.options.type === PracticeType.HOMEWORK || !points ? null : (
        <AnalysisPoint points={points} point_name={point_name} />
      )}
      {isPending(store) ? null : <AnalysisFacility facility_value={facility_value} />}
      <Rate />
    </>
  );
});

/** How many learners answer it right. Missing while nobody has marked the homework. */
const Rate = observer(function Rate() {
  const { question, kind, options } = useQuestion();
  const { type, status } = options;
  const isHomework = type === PracticeType.HOMEWORK;
  // Homework depends on its status alone, converted first because === never matches a string with
  // a number. A missing status becomes NaN, equals nothing, and so the rate is shown. Outside
  // homework, marked kinds and the CLOCK and TEST types have no rate.
  const isUnknown = isHomework
    ? Number(status) === HWSTATUS.NOREVIEW
    : kind.isMarked || type === PracticeType.CLOCK || type === PracticeType.TEST;
  if (isUnknown) return null;
  return (
    <Section
      label={
        <>
          {isHomework ? itn("averageCorrect") : "全站正确率"}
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
