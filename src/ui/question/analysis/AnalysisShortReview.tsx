/*
 * Shows the mark for a short answer in a heading, then the correction file, then the remarks with
 * their attachments. The card decides whether the mark reads as points or as a percentage. The
 * file section disappears without an address, but the remarks section stays and shows a
 * placeholder when there is no text.
 */
import { observer } from "mobx-react-lite";
import { itn } from "../../../core/text/dictionary";
import { NoOrYesEnum } from "../../../school/common/constants";
import { scoreText } from "../../../school/practise/formatters";
import { readAttachments } from "../../../school/practise/questionBeans";
import { HtmlText } from "../../html/HtmlText";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import { FileRow } from "./FileRow";
import { ReviewFile } from "./ReviewFile";
import { analysisStyles, Missing, Section } from "./Section";

/** What a teacher says to a short answer. */
export const AnalysisShortReview = observer(function AnalysisShortReview() {
  const { question, card } = useQuestion();
  const { user_score, get_score, review_attachments, review_comment, remark } = question;
  // A user_score of 0 is a real mark and is kept by ??; get_score steps in just for null or
  // undefined. The comment below uses || instead, so that an empty one gives way to remark.
  const score = user_score ?? get_score;
  const comment = review_comment || remark;
  return (
    <>
      <Section
        label={
          <>
            {card.is_set_score === NoOrYesEnum.YES ? "得分" : itn("correct")}
            {"　"}
            <Text style={analysisStyles.right}>
              {score === undefined ? "" : scoreText(score)}
              {card.is_set_score === NoOrYesEnum.YES ? itn("score") : "%"}
            </Text>
          </>
        }
      />
      <ReviewFile url={question.review_file_url} name={question.review_file_name} />
      <Section label="点评">
        {readAttachments(review_attachments).map(({ name, address }) => (
          <FileRow key={address} name={name} url={address} />
        ))}
        {comment ? <HtmlText html={comment} /> : <Missing>暂无点评</Missing>}
      </Section>
    </>
  );
});
