/*
 * Draws one row with the teacher's picture, name, sex and years of teaching, and a button that
 * leads to the booking page. The row itself takes no presses; only the button routes, with
 * `teacher_id` as the `id` of the page. The label for a followed teacher appears only if
 * `is_collect` equals the enum's value for it.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import {
  AppointmentConcernEnum,
  AppointmentSex,
  type OtoTeacherBean,
} from "../../school/teacher/TeacherItemBean";
import { Avatar } from "../kit/Avatar";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { Label } from "./Label";

interface Props {
  data: OtoTeacherBean;
  style?: StyleProp<ViewStyle>;
}

/** A teacher who can be booked for one-to-one lessons. */
export default function AppointmentItem({ data: teacher, style }: Props) {
  // A missing sex is looked up as -1, and a value without an entry ends as empty text, so the line
  // below the name never reads "undefined" in its place.
  const sex = AppointmentSex[teacher.sex ?? -1] ?? "";
  return (
    <View style={[styles.row, style]}>
      <Avatar url={teacher.avatar} size={48} />
      <View style={styles.column}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {teacher.real_name}
          </Text>
          {teacher.is_collect === AppointmentConcernEnum.CONCERN ? (
            <Label text="已关注" color={globalColors.mainTextColor} style={styles.followed} />
          ) : null}
        </View>
        <Text style={styles.about}>{`${sex}   ${teacher.teach_age}年教龄`}</Text>
      </View>
      <Button
        type="primary"
        size="small"
        onPress={() => routeTo("appointment_plan", { id: teacher.teacher_id })}
      >
        预约
      </Button>
    </View>
  );
}

/**
 * The column takes the width that picture and button leave. Within it `name` may shrink, so a long
 * name is cut to its one line and leaves room for the label.
 */
const styles = ScaledStyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 14,
    paddingHorizontal: 15,
    backgroundColor: "#fff",
  },
  column: { flex: 1, marginHorizontal: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  followed: {
    height: 16,
    borderRadius: 3,
    backgroundColor: globalColors.mainColorLight1,
  },
  about: { marginTop: 6, fontSize: 13, color: globalColors.quietColor },
});
