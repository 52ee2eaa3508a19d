/*
 * Shows the number of lessons in a course and the share that has been studied, as a bar and in
 * words. Both come from the same `progress_rate`, but only the words pass through `rateText`, so
 * the bar keeps the exact value.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { ProgressBar } from "../../../ui/kit/ProgressBar";
import { Text } from "../../../ui/kit/Text";
import { rateText } from "../../../ui/study/rates";

interface Props {
  courseInfo: StudyCourseInfoBean;
  /**
   * Without a title, or with an empty one, the heading and the line below it disappear together,
   * as the border belongs to the title's own style.
   */
  title?: string;
}

/** How far the learner is in the course. */
export const StudyDetailProgressView = ({ courseInfo, title }: Props) => (
  <View style={styles.header}>
    {title ? <Text style={styles.title}>{title}</Text> : null}
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.text}>共{courseInfo.section_num}课时</Text>
      <ProgressBar rate={courseInfo.progress_rate} style={styles.bar} />
      <Text style={styles.text}>已学习{rateText(courseInfo.progress_rate)}%</Text>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  header: { paddingHorizontal: 15, paddingVertical: 14, backgroundColor: "#fff" },
  title: {
    marginBottom: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
    fontSize: 16,
    fontWeight: "500",
    color: globalColors.titleColor,
  },
  text: { fontSize: 13, color: globalColors.contentColor },
  bar: { flex: 1, height: 6, marginHorizontal: 10 },
});
