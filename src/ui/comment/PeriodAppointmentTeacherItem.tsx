/*
 * Draws a learner's remark on a booked lesson in a CommentRow, with a line below it that tells the
 * time and the subject of the lesson. Switches in the school's configuration decide how much of
 * the subject is named. As an observer, the component draws again when observable state that it
 * has read changes.
 */
import { observer } from "mobx-react-lite";
import { schoolHours } from "../../core/dates/format";
import { formatDateSecond } from "../../core/dates/ranges";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import type { BookingReviewBean } from "../../school/teacher/teacherBeans";
import { Text } from "../kit/Text";
import { CommentRow } from "./CommentRow";

/** What a learner says of a lesson that was booked with lesson hours, and which lesson it was. */
export const PeriodAppointmentTeacherItem = observer(function PeriodAppointmentTeacherItem({
  data: { avatar, nickname, s_created_at, s_remark, course_time, name, classify_name, sub_name },
}: {
  data: BookingReviewBean;
}) {
  const { configStore } = globalStore;
  // Each part brings its own hyphen, so a part that is switched off leaves none behind: with both
  // switches on the line has `name-classify_name-sub_name`, with only the grade on
  // `name-sub_name`.
  const grade = configStore.getSwitch("grade") ? `${name}-` : "";
  const classification = configStore.getSwitch("classify") ? `${classify_name}-` : "";
  return (
    <CommentRow
      avatar={avatar}
      name={nickname}
      time={formatDateSecond(s_created_at, "yyyy/MM/dd hh:mm:ss")}
    >
      <Text style={styles.remark}>{s_remark}</Text>
      <Text style={styles.lesson}>
        {schoolHours(course_time)}
        <Text style={styles.grey}>的</Text>
        {grade + classification + sub_name}
        <Text style={styles.grey}>约课</Text>
      </Text>
    </CommentRow>
  );
});

const styles = ScaledStyleSheet.create({
  remark: { fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
  lesson: { marginTop: 8, fontSize: 12, lineHeight: 17, color: globalColors.mainColor },
  grey: { color: globalColors.quietColor },
});
