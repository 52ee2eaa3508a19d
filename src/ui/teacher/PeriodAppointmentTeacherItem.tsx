/*
 * Draws one review of a booked lesson: avatar, name, time, remark and a closing line that names
 * the lesson. The component is an observer and reads the switches of the shared configStore while
 * it renders, so a change of an observable switch redraws the row. The time is turned into a
 * number before it is formatted.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { formatDateSecond } from "../../core/dates/ranges";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import type { BookingReviewBean } from "../../school/teacher/teacherBeans";
import { Avatar } from "../kit/Avatar";
import { Text } from "../kit/Text";

/** What a learner says of a lesson that was booked with lesson hours, and which lesson it was. */
export const PeriodAppointmentTeacherItem = observer(function PeriodAppointmentTeacherItem({
  data: { avatar, nickname, s_created_at, s_remark, course_time, name, classify_name, sub_name },
}: {
  /**
   * Both name and classify_name are always taken from the bean, but the switches decide whether
   * they show.
   */
  data: BookingReviewBean;
}) {
  const { configStore } = globalStore;
  // The hyphen belongs to the part before it, so a part that is switched off leaves none behind.
  // With the parts A, B and C the line has "A-B-C", without the grade "B-C", and with both
  // switches off "C".
  const grade = configStore.getSwitch("grade") ? `${name}-` : "";
  const classification = configStore.getSwitch("classify") ? `${classify_name}-` : "";
  return (
    <View style={styles.row}>
      <Avatar url={avatar} size={36} />
      <View style={styles.review}>
        <Text style={styles.name}>{nickname}</Text>
        <Text style={styles.time}>
          {formatDateSecond(Number(s_created_at), "yyyy/MM/dd hh:mm:ss")}
        </Text>
        <Text style={styles.remark}>{s_remark}</Text>
        <Text style={styles.lesson}>
          {course_time}
          <Text style={styles.grey}>的</Text>
          {grade + classification + sub_name}
          <Text style={styles.grey}>约课</Text>
        </Text>
      </View>
    </View>
  );
});

/**
 * The border is on the review, not on the row, so the line between two rows starts beside the
 * avatar. The grey words are nested in the coloured line: they take over its size and change the
 * colour alone.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingTop: 16, paddingHorizontal: 15 },
  review: {
    flex: 1,
    marginLeft: 10,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  name: { fontSize: 14, fontWeight: "bold", color: globalColors.titleColor },
  time: { marginTop: 3, fontSize: 12, color: globalColors.supportColor },
  remark: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
  lesson: { marginTop: 8, fontSize: 12, lineHeight: 17, color: globalColors.mainColor },
  grey: { color: globalColors.supportColor },
});
