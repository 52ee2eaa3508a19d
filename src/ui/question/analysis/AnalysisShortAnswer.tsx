/*
 * Shows a short answer in up to three blocks: what the learner handed in, the teacher's review,
 * and the reference text. All of it is read from the question store in the context, and the
 * components are observers, so they follow changes there. The practice type and the review status
 * decide which of the first two blocks appear; the reference section is always drawn, with a
 * placeholder when it is empty.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { HOMEWORKANSWERSTATUS, PracticeType } from "../../../school/practise/practiseVocabulary";
import { HtmlText } from "../../html/HtmlText";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { PictureLink } from "../../media/PictureGrid";
import { useQuestion } from "../QuestionContext";
import type { QuestionStore } from "../store/QuestionStore";
import { AnalysisShortReview } from "./AnalysisShortReview";
import { FileRow } from "./FileRow";
import { analysisStyles, Missing, Section } from "./Section";

/** The learner's short answer, what a teacher says to it, and the reference. */
export const AnalysisShortAnswer = observer(function AnalysisShortAnswer() {
  const store = useQuestion();
  const { question, answer, options } = store;
  // A question behind a scanned code is only shown, and not to be answered.
  const isAsked = options.type !== PracticeType.SUBJECT;
  // An asked question keeps its answer section even when nothing was handed in, and OwnAnswer then
  // says so in the heading. A SUBJECT question shows the section just when there is an answer.
  return (
    <>
      {isAsked || !answer.isEmpty ? <OwnAnswer /> : null}
      {isReviewed(store) ? <AnalysisShortReview /> : null}
      <Section label="参考答案">
        {question.reference ? <HtmlText html={question.reference} /> : <Missing>暂无答案</Missing>}
      </Section>
    </>
  );
});

/**
 * Homework goes by the status on the active card, a test by the question's own flag. For every
 * other practice type this is false and no review is shown.
 */
const isReviewed = ({ options, activeCard, question }: QuestionStore) =>
  options.type === PracticeType.HOMEWORK
    ? activeCard.status === HOMEWORKANSWERSTATUS.REVIEW
    : options.type === PracticeType.TEST && question.is_review === YesOrNoEnum.YES;

/** Some schools turn typed answers into HTML. Other answers are plain text, in which "a<b" must not be lost. */
const MARKUP = /<(\/|p|br|div|span|img)\b|&(lt|gt|amp|nbsp|quot|#39);/i;

const OwnAnswer = observer(function OwnAnswer() {
  const { answer, isSelfCheck } = useQuestion();
  const { content, pictures, files, isEmpty } = answer;
  // A self-check answer stays plain text even if it contains tags. Otherwise the pattern decides:
  // "if a<b:" has none of the listed tag names after "<" and stays text, while "<p>甲</p>" matches
  // at "<p" and is rendered as HTML.
  const isHtml = !isSelfCheck && MARKUP.test(content);
  return (
    <Section
      label={
        <>
          {itn("myAnswer")}
          {isEmpty ? (
            <Text style={analysisStyles.wrong}>
              {"　　"}
              {itn("didNotAnswer")}
            </Text>
          ) : null}
        </>
      }
    >
      {isHtml ? <HtmlText html={content} isTyped /> : null}
      {content && !isHtml ? <Text style={analysisStyles.text}>{content}</Text> : null}
      <Pictures addresses={pictures} />
      {files.map(({ name, address }) => (
        <FileRow key={address} name={name} url={address} />
      ))}
    </Section>
  );
});

function Pictures({ addresses }: { addresses: string[] }) {
  // An empty View would still count as a child of the section and add one more gap.
  if (addresses.length === 0) return null;
  return (
    <View style={styles.pictures}>
      {addresses.map((uri, index) => (
        <PictureLink
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
          key={index}
          urls={addresses}
          index={index}
          label={itn("watchImage")}
          style={styles.place}
        >
          <Image url={uri} style={styles.picture} resizeMode="cover" />
        </PictureLink>
      ))}
    </View>
  );
}

/**
 * Three places take 93% of a row and leave 7% for the two gaps of 8. Once maxWidth is the limit, a
 * wide row can hold more than three.
 */
const styles = ScaledStyleSheet.create({
  pictures: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  place: { width: "31%", maxWidth: 160 },
  picture: { width: "100%", aspectRatio: 1, borderRadius: 6 },
});
