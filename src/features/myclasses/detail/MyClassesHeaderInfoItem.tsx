/*
 * Draws the head of the class page from its record: the cover, the name, the head teachers, two
 * lines of facts and the progress. The facts are joined by one helper that leaves out what the
 * school hasn't filled in. The link to the timetable is there only when the record has a picture
 * of it.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { MyClassDetailBean } from "../../../school/classes/myClassesBeans";
import { Image } from "../../../ui/kit/Image";
import { ProgressBar } from "../../../ui/kit/ProgressBar";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { DetailHead } from "../../../ui/offers/DetailHead";

/**
 * Empty facts are dropped before joining, so no separator is left hanging: "共2门课程", "" and "高三"
 * give "共2门课程 | 高三".
 */
const joined = (facts: string[]) => facts.filter(Boolean).join(" | ");

/** What a class is, who leads it, and how far the learner is. */
export function MyClassesHeaderInfoItem({ detail }: { detail: MyClassDetailBean }) {
  // Only plain fields are taken out here. The methods are called on `detail` itself, since they
  // would lose their `this` otherwise.
  const { courses_count, course_classify_name, grade_name, progress_rate, schedule_image } = detail;
  const facts = [`共${courses_count}门课程`, course_classify_name, grade_name];
  // Reached only from the link below, so `schedule_image` is filled in. The viewer takes a list,
  // here of one picture at index 0.
  const showTimetable = () =>
    routeTo("bigImage", { fullScreenShow: true, images: [{ url: schedule_image }], index: 0 });
  return (
    <DetailHead cover={detail.cover_image}>
      <View style={styles.lines}>
        <Text style={styles.name} role="heading">
          {detail.class_name}
        </Text>
        <Text style={styles.line}>班主任：{detail.getHeadTeachers()}</Text>
        <Text style={styles.line}>{joined(facts)}</Text>
        <Text style={styles.line}>{joined([detail.getJoinTime(), detail.getValidTime()])}</Text>
        <View style={styles.progress}>
          <Text style={styles.line}>学习进度</Text>
          <ProgressBar rate={progress_rate} style={globalStyles.flex} />
          <Text style={styles.line}>{progress_rate}%</Text>
          {schedule_image ? (
            <Touchable style={styles.timetable} onPress={showTimetable}>
              <Text style={styles.link}>班级课表</Text>
              <Image picture="module_myclasses_icon_class_right_hover" style={styles.arrow} />
            </Touchable>
          ) : null}
        </View>
      </View>
    </DetailHead>
  );
}

/**
 * The progress row is at least as high as the timetable link, 32, so the row is equally high with
 * and without the link.
 */
const styles = ScaledStyleSheet.create({
  lines: { gap: 6, paddingHorizontal: 15, paddingVertical: 12, backgroundColor: "#fff" },
  name: globalStyles.pageName,
  line: globalStyles.contentLine,
  progress: { ...globalStyles.rowItemCenter, gap: 8, minHeight: 32 },
  timetable: { ...globalStyles.rowItemCenter, height: 32, marginLeft: 12 },
  link: { fontSize: 13, color: globalColors.mainTextColor },
  arrow: { width: 12, height: 12, marginLeft: 2 },
});
