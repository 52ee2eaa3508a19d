/*
 * Draws the courses that come with a membership level as a titled block. Both level and courses
 * arrive as props and nothing is kept here. The level's id serves the link to the full list, which
 * opens the course list narrowed to that level.
 */
import { useWindowDimensions, View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { VipCoursesInfoBean, VipLevelItemBean } from "../../school/vip/vipVocabulary";
import CourseItemView from "../../ui/cards/CourseItemView";
import { Text } from "../../ui/kit/Text";
import { TitleContainer } from "../../ui/page/TitleContainer";

/**
 * Compared with the total, not with the list: a total of 3 shows no link, 4 does. It doesn't cut
 * the list, which is drawn in full.
 */
const ALL_SHOWN = 3;

interface Props {
  level: VipLevelItemBean;
  /**
   * An empty list still draws the heading, so leaving the block out is up to the caller.
   */
  courses: VipCoursesInfoBean;
}

/** Courses that members of a level study free. */
export function VipCourses({ level, courses }: Props) {
  // Follows the window as it is resized: at 767 a course fills the row, at 768 two share it.
  const isWide = useWindowDimensions().width >= 768;
  return (
    <TitleContainer
      title={
        <View style={styles.head}>
          <Text style={styles.title} role="heading" aria-level={2}>
            会员课程
          </Text>
          {courses.total > ALL_SHOWN ? (
            <Text
              style={styles.more}
              onPress={() => routeTo("courseList", { is_vip: 1, vip_id: level.id })}
            >
              查看更多
            </Text>
          ) : null}
        </View>
      }
      contentStyle={styles.courses}
    >
      {courses.list.map((course, index) => (
        <View key={course.id} style={isWide ? styles.half : styles.whole}>
          <CourseItemView data={course} showBottomLine={index < courses.list.length - 1} />
        </View>
      ))}
    </TitleContainer>
  );
}

const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemBetweenCenter, paddingHorizontal: 15 },
  title: globalStyles.cardTitle,
  more: { fontSize: 13, lineHeight: 22, color: globalColors.quietColor },
  courses: { flexDirection: "row", flexWrap: "wrap", marginTop: 0, marginHorizontal: 0 },
  whole: { width: "100%" },
  half: { width: "50%" },
});
