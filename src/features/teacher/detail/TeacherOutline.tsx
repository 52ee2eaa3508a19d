/*
 * Draws grey shapes where the teacher's picture and texts will stand, above an empty white page.
 * The whole is one accessible element that is marked as busy, so a screen reader meets a single
 * label and not a set of blank views.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";

/** The outline of a teacher's page, until the teacher comes. */
export const TeacherOutline = () => (
  <View style={globalStyles.flex} accessible aria-busy aria-label="数据正在加载中">
    <View style={styles.white}>
      <View style={[column, styles.head]}>
        <View style={styles.avatar} />
        <View style={styles.lines}>
          <View style={[styles.line, { width: "40%" }]} />
          <View style={[styles.line, { width: "70%" }]} />
        </View>
      </View>
    </View>
    <View style={styles.page} />
  </View>
);

/**
 * The padding of 15, the circle of 64 and the margin of 10 above the page repeat those of the
 * loaded screen. Change them together, or the content jumps when it arrives.
 */
const styles = ScaledStyleSheet.create({
  white: { backgroundColor: "#fff" },
  head: { flexDirection: "row", padding: 15 },
  avatar: {
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: globalColors.backgroundColor,
  },
  lines: { flex: 1, gap: 12, marginLeft: 12, paddingTop: 8 },
  line: { height: 16, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  page: { flex: 1, marginTop: 10, backgroundColor: "#fff" },
});
