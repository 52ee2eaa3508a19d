/*
 * Draws the row under a question with its time, the vote button and, for its author, the delete
 * button. The vote is kept in local state, which starts from the record and changes once the
 * request has gone through. Other views learn of a change in one of two ways: through the refresh
 * event, or through the record itself, which the list's card shares with this row.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { showConfirm } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound, orRenew } from "../../../core/http/lost/lostAnswers";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import type { ConsultBean } from "../../../school/teacher/consultBeans";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { CONSULTING_CENTER_REFRESH } from "./consultEvents";

interface Props {
  data: ConsultBean;
  isDetail: boolean;
}

/** When the question was asked, its votes, and for its author a button that deletes it. */
export function ConsultationFooter({ data, isDetail }: Props) {
  const { id, created_at, is_upvote, upvote_num, is_my_create } = data;
  const [vote, setVote] = useState({ is_upvote, upvote_num });
  // useState takes the record's values only at the first render, so this brings in those of a
  // record that was loaded again later.
  useEffect(() => setVote({ is_upvote, upvote_num }), [is_upvote, upvote_num]);
  const isUpvoted = vote.is_upvote === 1;

  const upvote = useErrand(async () => {
    // Worked out before the request from the vote on show: at 5 votes without the learner's own,
    // `next` is 1 and 6, and from there the next press gives 0 and 5.
    const next = {
      is_upvote: isUpvoted ? 0 : 1,
      upvote_num: vote.upvote_num + (isUpvoted ? -1 : 1),
    };
    // Looks before sending again: a second vote would take the first one back.
    await orFound(TeacherApi.updateUpvoteStatus(id, !isUpvoted), async () => {
      const found = await TeacherApi.findConsult(data);
      // Compares only the learner's own mark, since the number may also have changed through
      // others. A question that isn't found counts as not voted.
      return found?.is_upvote === next.is_upvote;
    });
    setVote(next);
    // The list has a record of its own, which a vote on the detail page doesn't touch, so it is
    // told to load again.
    if (isDetail) renew();
    // The question's own page begins with the card's record.
    else Object.assign(data, next);
  });
  const remove = useErrand(async (here) => {
    const message = "删除后，该内容将不再展示，确认要删除吗？";
    // Without a confirmation it ends here, before anything is sent.
    if (!(await showConfirm({ title: "", message, confirmText: "确认" }))) return;
    await orRenew(TeacherApi.deleteTeacherConsult(id), renew);
    if (isDetail) here(() => globalRouter.goBack());
    // Needed in the list too, where the deleted question would otherwise stay on show.
    renew();
  });

  return (
    <View style={styles.footer}>
      <Time seconds={created_at} />
      <Touchable
        style={styles.action}
        label={`点赞 ${vote.upvote_num}`}
        aria-pressed={isUpvoted}
        onPress={upvote}
      >
        <Image
          picture={isUpvoted ? "module_teacher_ic_tea_like" : "module_teacher_ic_tea_no_like"}
          style={styles.icon}
        />
        <Text style={styles.text}>{vote.upvote_num}</Text>
      </Touchable>
      {is_my_create === YesOrNoExEnum.YES ? (
        <Touchable style={styles.action} onPress={remove}>
          <Image picture="module_teacher_ic_tea_clear" style={styles.icon} />
          <Text style={styles.text}>删除</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The lists of questions have this event as their refresh key.
 */
const renew = () => sendEvent(CONSULTING_CENTER_REFRESH, true);

/**
 * Takes the free width of its row, which pushes the buttons after it to the right. It expects
 * seconds, not the milliseconds of a JavaScript date. The answer to a question shows its time with
 * it as well.
 */
export const Time = ({ seconds }: { seconds: number }) => (
  <View style={[globalStyles.flex, globalStyles.rowItemCenter]}>
    <Image picture="module_teacher_ic_tea_time" style={styles.icon} />
    <Text style={styles.text}>{formatDateSecond(seconds, "yyyy.MM.dd hh:mm:ss")}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  footer: { ...globalStyles.rowItemCenter, height: 36 },
  action: { ...globalStyles.rowItemCenter, height: "100%", paddingLeft: 15 },
  icon: { width: 14, height: 14, marginRight: 4 },
  text: { fontSize: 12, color: globalColors.quietColor },
});
