/*
 * Draws one booked lesson as a card: the facts above, and below them either the time of cancelling
 * or the actions still open to the learner. Which of these appear follows from the status of the
 * list, while the handout, the tips and the teacher's review also depend on the record. The card
 * holds no state; each press passes the record on to a function of recordActions or opens a link.
 */
import { View } from "react-native";
import { schoolHours, schoolTime } from "../../core/dates/format";
import { openAppLink } from "../../core/host/openLink";
import type { PictureKey } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { AppointmentRecordBean } from "../../school/appointment/AppointmentRecordApi";
import { Avatar } from "../../ui/kit/Avatar";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { cancel, enter, openHandout, rate } from "./recordActions";
import { AppointmentRecordStatusEnum } from "./status";

/**
 * Shared by the card and its Actions, so both go by the same status.
 */
interface Props {
  record: AppointmentRecordBean;
  /** The status by which the list is filtered, whatever the record says. */
  status: AppointmentRecordStatusEnum;
}

/**
 * The handout button depends on file_status alone and so stays on a cancelled lesson too, whereas
 * the tips are left out there. comment_info has to be an object even without a review, as its
 * content is read directly; empty content hides the block.
 */
export function AppointmentRecordListItem({ record, status }: Props) {
  const isCancelled = status === AppointmentRecordStatusEnum.CANCELLED;
  const { comment_info, course_tips } = record;
  return (
    <View style={styles.card}>
      <View style={styles.about}>
        <Avatar url={record.avatar} size={44} />
        <View style={styles.facts}>
          <View style={styles.head}>
            <Text style={styles.time}>{schoolHours(record.course_time)}</Text>
            {record.file_status === 1 ? (
              <Button size="small" style={styles.handout} onPress={() => openHandout(record)}>
                {isWeb() ? "查看讲义" : "下载讲义"}
              </Button>
            ) : null}
          </View>
          <Text style={styles.text}>
            {record.nickname}（{record.chapter_time}分钟）
          </Text>
          {course_tips && !isCancelled ? <Text style={styles.tips}>{course_tips}</Text> : null}
          {comment_info.content ? (
            <Text style={styles.comment}>老师对我的点评：{comment_info.content}</Text>
          ) : null}
        </View>
      </View>
      <View style={styles.bar}>
        {isCancelled ? (
          <View style={styles.action}>
            <Image picture="module_appointment_record_ic_time" style={styles.icon} />
            <Text style={styles.text}>
              于{schoolTime(record.cancel_at, "yyyy.MM.dd hh:mm")}取消
            </Text>
          </View>
        ) : (
          <Actions record={record} status={status} />
        )}
      </View>
    </View>
  );
}

/**
 * Offers what can be done with a lesson that isn't cancelled; the card shows the time of
 * cancelling in place of this. A lesson to come can be entered or cancelled. Any other status is
 * treated as a lesson that is over, with the replay and the rating, so a new status would land
 * there unless it gets a case of its own.
 */
function Actions({ record, status }: Props) {
  const isToCome = status === AppointmentRecordStatusEnum.WAIT_FOR_CLASS;
  // Both are needed: an assistant's id, and the flag that allows showing it. An id with the flag
  // at 0 gives no button.
  const hasAssistant =
    Boolean(record.teaching_assistant_id) && record.teaching_assistant_show === 1;
  // The second action calls enter in both cases and passes the status along, so only the label is
  // decided here. The rating stays pressable after a review: is_comment changes its text to 已评价,
  // and rate gets the record either way.
  return (
    <>
      {hasAssistant ? (
        <Action
          icon="module_appointment_record_icon_wechat"
          text="联系助教"
          onPress={() => openAppLink(record.teaching_assistant_link)}
        />
      ) : null}
      <Action
        icon="module_appointment_record_ic_enter"
        text={isToCome ? "进入教室" : "查看回放"}
        onPress={() => enter(record, status)}
      />
      {isToCome ? (
        <Action
          icon="module_appointment_record_ic_cancel"
          text="取消约课"
          onPress={() => cancel(record)}
        />
      ) : (
        <Action
          icon="module_appointment_record_ic_cancel"
          text={record.is_comment ? "已评价" : "评价老师"}
          onPress={() => rate(record)}
        />
      )}
    </>
  );
}

/**
 * onPress may return anything, such as the promise of an action that runs on; the result isn't
 * used here.
 */
interface ActionProps {
  icon: PictureKey;
  text: string;
  onPress: () => unknown;
}

/**
 * The picture is contained in its small square, so icons of other proportions aren't cropped.
 */
const Action = ({ icon, text, onPress }: ActionProps) => (
  <Touchable style={styles.action} onPress={onPress}>
    <Image picture={icon} style={styles.icon} resizeMode="contain" />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

/**
 * The time takes the space left in its row, which keeps the handout button at the right edge. The
 * actions are spread over the bar, so two or three of them fill it evenly.
 */
const styles = ScaledStyleSheet.create({
  card: globalStyles.listCard,
  about: { flexDirection: "row", padding: 15 },
  facts: { flex: 1, marginLeft: 12 },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 8 },
  time: { ...globalStyles.cardTitle, flex: 1 },
  handout: { paddingHorizontal: 10 },
  text: globalStyles.contentLine,
  tips: { marginTop: 4, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  comment: {
    marginTop: 8,
    padding: 10,
    borderRadius: 6,
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  bar: {
    ...globalStyles.rowItemCenter,
    justifyContent: "space-around",
    borderTopWidth: 1,
    borderTopColor: "#f0f0f0",
  },
  action: { ...globalStyles.rowItemCenter, height: 44, gap: 5 },
  icon: { width: 16, height: 16 },
});
