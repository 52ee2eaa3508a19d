/*
 * Loads the question whose id came with the route and shows it through ScannedPage, which decides
 * whether the question or a request for another code is seen. The same id goes into both requests,
 * so an accepted code unlocks the question that was loaded. A material question is followed by its
 * parts, drawn with the same options as the question itself.
 */
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ExamApi } from "../../../school/exam/ExamApi";
import {
  PracticeModeKeyENUM,
  PracticeType,
  QuestionTypeKey,
} from "../../../school/practise/practiseVocabulary";
import type { QuestionBean } from "../../../school/practise/questionBeans";
import { partsOf } from "../../../school/practise/questionBeans";
import { Text } from "../../../ui/kit/Text";
import { SingleQuestion } from "../../../ui/question/QuestionContent";
import { QuestionPage } from "../../../ui/question/QuestionPage";
import { ScannedPage } from "./ScannedPage";

/**
 * Shared by the question and its parts, and built once so that each render passes the same object.
 */
const options = { type: PracticeType.SUBJECT, isAnalysis: true, mode: PracticeModeKeyENUM.TEST };

/** The question behind a printed code, to look at only. */
export default function PractiseScanCodeScreen(props: ScreenProps<"PractiseScanCode">) {
  // Where the route brings no id, both requests below go out with 0.
  const { question_id = 0 } = globalRouter.getParams(props);
  return (
    <ScannedPage
      load={() => ExamApi.getAppQuestionDetail(question_id)}
      exchange={(code) => ExamApi.exchangeQuestionCode(question_id, code)}
    >
      {(question) => (
        <QuestionPage material={question.parent_ques_stem} number={question.question_id}>
          <SingleQuestion key={question.question_id} options={options} question={question} />
          {question.ques_type === QuestionTypeKey.MATERIAL ? <Parts of={question} /> : null}
        </QuestionPage>
      )}
    </ScannedPage>
  );
}

/**
 * The parts come from partsOf and keep the order it gives; each gets a card of its own below the
 * heading.
 */
const Parts = ({ of: material }: { of: QuestionBean }) => (
  <View style={styles.parts}>
    <Text style={styles.heading} role="heading">
      材料内容包含的题目如下：
    </Text>
    {partsOf(material).map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      <SingleQuestion key={index} options={options} question={part} style={styles.part} />
    ))}
  </View>
);

const styles = ScaledStyleSheet.create({
  parts: { gap: 15, marginTop: 15 },
  heading: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  part: { padding: 15, borderRadius: 10, backgroundColor: "#fff" },
});
