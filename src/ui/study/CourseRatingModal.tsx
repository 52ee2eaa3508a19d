/*
 * Lets a learner rate a course with stars and a text, or shows a finished rating with the school's
 * reply. The outer component picks the draft of the course and draws heading and stars; below them
 * stands either the read-only part or the form. Stars and text change the same draft, which
 * outlives the dialog, so a rating broken off can be taken up again. Publishing checks the draft,
 * sends it, and only then tells the caller and closes.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { formatDateSecond } from "../../core/dates/ranges";
import { closeModal, followModal, showToast } from "../../core/dialogs/dialogs";
import { orFound } from "../../core/http/lost/lostAnswers";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { isImgTxt } from "../../school/course/courseLabels";
import { type Draft, draftOf } from "../../school/drafts";
import { StudyApi } from "../../school/study/StudyApi";
import type { StudyComment } from "../../school/study/studyBeans";
import { Rate } from "../comment/Rate";
import { Button } from "../kit/Button";
import { FieldScroll } from "../kit/FieldScroll";
import { Image } from "../kit/Image";
import { Text, TextInput } from "../kit/Text";
import { useErrand } from "../kit/useErrand";

interface Props {
  data: StudyComment;
  /** Says which course it is. */
  showCourseTitle?: boolean;
  /**
   * Called once the school has the rating, with what was sent; cancelling does not call it.
   */
  submitCallBack?: (grade: number, content: string) => void;
}

/**
 * Counted as `length` does, in UTF-16 units: a Chinese character is usually one, an emoji two or
 * more.
 */
const LONGEST = 200;

/** Rates a course, or shows what the learner has said of it. */
export const CourseRatingModal = observer(function CourseRatingModal({
  data,
  showCourseTitle = false,
  submitCallBack,
}: Props) {
  // The course id in the key keeps the drafts of different courses apart.
  const draft = draftOf(`rating of course ${data.course_id}`, { grade: data.grade, text: "" });
  const isRated = data.is_comment === 1;
  // A finished rating shows the school's stars, an open one those of the draft, which a press on a
  // star changes at once.
  const { grade } = isRated ? data : draft.form;
  return (
    <FieldScroll style={styles.card}>
      {showCourseTitle ? (
        <View style={globalStyles.rowItemCenter}>
          <Image picture="module_study_comment_alert_icon" style={styles.titleIcon} />
          <Text style={[styles.title, globalStyles.flex]} numberOfLines={2} role="heading">
            {data.content_title}
          </Text>
        </View>
      ) : (
        <Text style={[styles.title, styles.centred]} role="heading">
          评分
        </Text>
      )}
      <View style={styles.stars}>
        <Text style={styles.label}>星级</Text>
        <Rate
          rate={grade}
          readonly={isRated}
          onGetRate={(stars) => draft.change({ grade: stars })}
          starStyle={styles.star}
        />
        <Text style={styles.grade}>{grade}</Text>
      </View>
      {isRated ? (
        <Rating data={data} />
      ) : (
        <RatingForm data={data} draft={draft} onDone={submitCallBack} />
      )}
    </FieldScroll>
  );
});

const Rating = ({ data: { content, reply } }: { data: StudyComment }) => (
  <>
    <Text style={styles.label}>评价内容</Text>
    <ScrollView style={styles.content}>
      <Text style={styles.text}>{content}</Text>
    </ScrollView>
    {reply ? (
      <ScrollView style={styles.reply}>
        <Text style={styles.label}>回复：</Text>
        <Text style={styles.text}>{reply.reply_content}</Text>
        <Text style={styles.time}>{formatDateSecond(reply.created_at, "yyyy-MM-dd hh:mm:ss")}</Text>
      </ScrollView>
    ) : null}
  </>
);

interface FormProps {
  data: StudyComment;
  /**
   * Handed down rather than fetched again, so that the form sends the very stars chosen above it.
   */
  draft: Draft<{ grade: number; text: string }>;
  onDone?: (grade: number, content: string) => void;
}

/**
 * An observer of its own, because it reads the draft while it renders. An observer is also
 * memoised: with unchanged props it would not follow the parent's render.
 */
const RatingForm = observer(function RatingForm({ data, draft, onDone }: FormProps) {
  const { grade, text: content } = draft.form;

  const type = (text: string) => {
    // `>=` and not `>`: the field's `maxLength` stops typing at 200, so a longer text seldom
    // arrives here, and the learner would not hear of the limit.
    if (text.length >= LONGEST) showToast("评论最多200字");
    draft.change({ text: text.slice(0, LONGEST) });
  };
  // After a failure the learner keeps the text to try again.
  const publish = useErrand(async () => {
    // Both checks return before anything is sent or closed. No stars may be 0 or undefined.
    if (!grade) return showToast("请评分");
    if (!content) return showToast("请输入评论内容");
    // Taken before the request, while this dialog is the one on show; by the time the answer comes
    // another may have opened.
    const close = followModal();
    const { course_id, course_type } = data;
    // A course of type 10 is sent as 5, one of type 1 as 1.
    const rating = { grade, content, course_id, type: isImgTxt(course_type) ? 5 : 1 } as const;
    // If sending throws, nothing below runs: no callback, and the dialog is not closed. If it
    // yields false, the dialog closes without toast or callback.
    const isKept = await draft.send(() =>
      orFound(StudyApi.handleStudyComment(rating), async () => {
        // Asked when the answer was lost: the rating counts as kept if the school holds the same
        // text for this course. The stars are not compared, and no rating at all gives false.
        const known = await StudyApi.getStudyComment(course_id);
        return known?.content === content;
      }),
    );
    if (isKept) {
      showToast("评论成功");
      onDone?.(grade, content);
    }
    close();
  });
  return (
    <>
      <TextInput
        style={styles.input}
        multiline
        maxLength={LONGEST}
        placeholder="请输入评价内容！"
        aria-label="评价内容"
        value={content}
        onChangeText={type}
      />
      <View style={styles.buttons}>
        <Button style={styles.button} onPress={() => closeModal()}>
          取消
        </Button>
        <Button type="primary" style={styles.button} onPress={publish}>
          发布
        </Button>
      </View>
    </>
  );
});

const styles = ScaledStyleSheet.create({
  card: globalStyles.dialogCard,
  titleIcon: { width: 24, height: 24, marginRight: 8 },
  title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  centred: { textAlign: "center" },
  stars: { ...globalStyles.rowItemCenter, marginVertical: 16 },
  star: { width: 26, height: 26, marginRight: 8 },
  label: { marginRight: 12, fontSize: 14, color: globalColors.titleColor },
  grade: { fontSize: 14, color: globalColors.mainTextColor },
  content: { maxHeight: 120, marginTop: 8 },
  text: { fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
  reply: {
    maxHeight: 260,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  time: { marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  input: {
    ...globalStyles.writingBox,
    height: 110,
  },
  buttons: { flexDirection: "row", gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
