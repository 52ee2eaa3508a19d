/*
 * Draws one search result as a card that can be pressed as a whole and leads to the teacher's
 * detail page. It keeps no state; everything shown comes from the bean passed in.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Avatar } from "../../../ui/kit/Avatar";
import { GradientView } from "../../../ui/kit/GradientView";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { PeriodTeacherBean } from "../PeriodAppointmentApi";

const BADGE = [globalColors.mainColor, globalColors.gradientEndColor];

/** A teacher who takes bookings, with the first line of the introduction. */
export function PeriodTeacherItem({ teacher }: { teacher: PeriodTeacherBean }) {
  // Only the id goes along to the detail page, which loads the teacher afresh. An empty
  // introduction leaves its line out; otherwise the text is cut at the first line break and dots
  // are added, so "Algebra\nGeometry" reads "Algebra...".
  const { teacher_id, introduction } = teacher;
  return (
    <Touchable style={styles.card} onPress={() => routeTo("PeriodsTeacherDetail", { teacher_id })}>
      <Avatar url={teacher.avatar} size={52} />
      <View style={styles.about}>
        <Text style={styles.name} numberOfLines={1}>
          {teacher.teacher_name}
        </Text>
        {introduction ? (
          <Text style={styles.text} numberOfLines={1}>
            {introduction.split("\n")[0]}...
          </Text>
        ) : null}
        <View style={styles.facts}>
          <Text style={styles.text}>{teacher.real_teach_age}年教龄</Text>
          <View style={styles.divider} />
          <Text style={styles.text}>{teacher.invite}次约课</Text>
        </View>
      </View>
      <GradientView colors={BADGE} angle={270} style={styles.badge}>
        <Text style={styles.badgeText}>约课</Text>
      </GradientView>
    </Touchable>
  );
}

/**
 * The middle column takes the width left between the avatar and the fixed badge, so a long name is
 * cut to its one line instead of pushing the badge out. The badge's radius of 13 is half its
 * height of 26, which rounds its ends fully.
 */
const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.rowItemCenter,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  about: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  text: globalStyles.contentLine,
  facts: { ...globalStyles.rowItemCenter, gap: 8 },
  divider: { width: 1, height: 10, backgroundColor: "#ddd" },
  badge: {
    ...globalStyles.center,
    width: 52,
    height: 26,
    borderRadius: 13,
  },
  badgeText: { fontSize: 12, color: "#fff" },
});
