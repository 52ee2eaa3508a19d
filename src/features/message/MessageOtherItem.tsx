/*
 * Shows one answer as a card, with the learner's own words quoted below it and a time under each.
 * A press takes one of two ways, by the kind of the message. A feedback opens on its own screen by
 * its id; any other kind is taken for a course rating, which is fetched first and then shown in a
 * modal.
 */
import { View } from "react-native";
import { formatTime } from "../../core/dates/format";
import { showModal, showToast } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { StudyApi } from "../../school/study/StudyApi";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { useErrand } from "../../ui/kit/useErrand";
import { CourseRatingModal } from "../../ui/study/CourseRatingModal";
import { type MessageBean, MessageClassifyEnum } from "./MessageApi";

/**
 * Shared by the time of the answer and that of the quoted text.
 */
const TIME = "yyyy-MM-dd hh:mm:ss";

/** The school's answer to a feedback or to the rating of a course, over what the learner had written. */
export function MessageOtherItem({ message }: { message: MessageBean }) {
  const { content, created_at, message_link_content, message_link_created_at } = message;
  // Told from the wording of the message itself. It only greys the text: the card can still be
  // pressed, and the request then finds out whether the rating exists.
  const isDeleted = content.includes("已被删除");

  const open = useErrand(async (here) => {
    // A feedback needs no request here, so it leaves before the rating is asked for.
    if (message.message_classify === MessageClassifyEnum.MESSAGE_COMMENT)
      return routeTo("myFeedback", { id: message.related_content_id });
    // Fetched at the press, not with the list, so a rating that is gone by then gives a toast and
    // no modal.
    const rating = await StudyApi.getStudyComment(message.message_link_content_id);
    if (!rating) return showToast("该评价已被删除");
    // Set on the fetched rating whatever the reply held, and before the modal receives it.
    rating.is_comment = 1;
    here(() => showModal(<CourseRatingModal data={rating} showCourseTitle />));
  });
  return (
    <Touchable style={styles.card} onPress={open}>
      <Text style={[styles.content, isDeleted && styles.deleted]}>{content}</Text>
      <Text style={styles.time}>{formatTime(created_at, TIME)}</Text>
      <View style={styles.quote}>
        <Text style={styles.own}>
          <Text style={styles.me}>我</Text>
          <Text style={styles.colon}>:</Text>
          {"  "}
          {message_link_content}
        </Text>
        <Text style={styles.time}>{formatTime(message_link_created_at, TIME)}</Text>
      </View>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  card: { marginTop: 15, padding: 15, borderRadius: 8, backgroundColor: "#fff" },
  content: { fontSize: 16, lineHeight: 24, color: globalColors.titleColor },
  deleted: { color: globalColors.quietColor },
  time: { marginTop: 8, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  quote: {
    marginTop: 12,
    padding: 12,
    borderRadius: 6,
    backgroundColor: globalColors.backgroundColor,
  },
  own: globalStyles.contentLine,
  me: { fontWeight: "bold", color: globalColors.titleColor },
  colon: { color: globalColors.quietColor },
});
