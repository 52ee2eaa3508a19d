/*
 * Draws a banner that leads from a practice report to recommended courses, or nothing when there
 * are none. Its button goes straight to a lone course, while several are first offered in a bottom
 * sheet. Both ways end in one opening function, which picks the destination from the kind of
 * course and whether it was bought.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { PeriodTypeEnum } from "../../../school/course/periodVocabulary";
import { PlayerHelper } from "../../../school/play/PlayerHelper";
import type { RecommendedCourseBean } from "../../../school/practise/practiseBeans";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Sheet } from "../../../ui/page/Sheet";

/** Leads to the courses that explain a paper. */
export function CoursePackageContent({
  courseData,
}: {
  courseData: readonly RecommendedCourseBean[];
}) {
  // With an empty list first is undefined and the banner is left out, so the parent can pass an
  // empty array without a check.
  const [first, ...others] = courseData;
  if (!first) return null;
  // With one course others is empty and no sheet is shown; with three it holds two, and the sheet
  // lists all three from courseData.
  const look = () => {
    if (others.length === 0) return openCourse(first);
    return showBottomModal(<CourseSheet courses={courseData} />, { label: "选择课程" });
  };
  return (
    <View style={styles.banner}>
      <Image picture="module_practise_icon_practise_course" style={styles.picture} />
      <View style={globalStyles.flex}>
        <Text style={styles.title}>查看视频解析</Text>
        <Text style={styles.note}>讲解更细致，印象更深刻</Text>
      </View>
      <Button type="primary" size="small" onPress={look}>
        立即查看
      </Button>
    </View>
  );
}

/**
 * A public class hands back the player's promise; the other courses only change the route and
 * return undefined.
 */
function openCourse(course: RecommendedCourseBean): Promise<void> | undefined {
  if (course.course_type === PeriodTypeEnum.PUBLIC_CLASS) {
    // The spread comes last, so a periods_type carried by the course itself would replace the one
    // taken from course_type.
    const lesson = { periods_type: course.course_type, ...course };
    return PlayerHelper.play(lesson, lesson);
  }
  // A bought course leads to the study page without its id, any other to its own detail page.
  if (course.is_buy === YesOrNoExEnum.YES) routeTo("study");
  else routeTo("courseDetail", { id: course.course_id });
  return undefined;
}

function CourseSheet({ courses }: { courses: readonly RecommendedCourseBean[] }) {
  // The hook makes the limit follow a change of window size: at a height of 800 the list grows to
  // 480, then scrolls.
  const { height } = useWindowDimensions();
  return (
    <Sheet title="选择课程">
      <ScrollView style={{ maxHeight: height * 0.6 }}>
        {courses.map((course) => (
          <Touchable
            key={course.course_id}
            style={styles.row}
            onPress={() => {
              // The sheet is closed first, so that it doesn't stay above what opens next.
              closeModal();
              openCourse(course);
            }}
          >
            <Text style={styles.name} numberOfLines={1}>
              {course.title}
            </Text>
            {course.is_buy === YesOrNoExEnum.YES ? <Text style={styles.tag}>已购</Text> : null}
            <Image picture="module_practise_icon_course_more" style={styles.icon} />
            <SplitLinePosition />
          </Touchable>
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = ScaledStyleSheet.create({
  banner: {
    ...globalStyles.rowItemCenter,
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: globalColors.mainColorLight1,
  },
  picture: { width: 40, height: 40 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  note: { marginTop: 3, fontSize: 12, color: globalColors.contentColor },
  icon: { width: 16, height: 16 },
  row: { ...globalStyles.rowItemCenter, gap: 10, minHeight: 52, paddingHorizontal: 16 },
  name: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  tag: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    fontSize: 11,
    color: globalColors.mainColor,
    backgroundColor: globalColors.mainColorLight1,
  },
});
