/*
 * Lays out a sheet with the courses an exam asks for, under a heading that tells whether all or
 * any of them have to be met. Each row names a course and what counts as fulfilling it, and
 * pressing it leads to the course or to a toast. It keeps no state: the exam's name and the
 * condition come in as props from examEntry.
 */
import { ScrollView } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import { isFace, isImgTxt } from "../../school/course/courseLabels";
import type { ExamConditionBean, RequiredCourseBean } from "../../school/exam/examBeans";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { Sheet } from "../page/Sheet";

interface Props {
  /** The name of the exam; without it that of `condition`. */
  name?: string;
  /**
   * `conditionDetail` has to be an array, as its length is read unchecked; an empty one gives a
   * line that no course is required. A `conditionType` of 1 reads as "all", every other value as
   * "any".
   */
  condition: ExamConditionBean;
}

/** What a learner has to study before an exam. */
export const ExamCondition = ({ name, condition }: Props) => (
  <Sheet title="考试条件">
    <ScrollView style={styles.body}>
      <Text style={styles.heading}>考试名称</Text>
      <Text style={styles.text}>{name || condition.testTitle}</Text>
      {condition.conditionDetail.length > 0 ? (
        <Text style={styles.heading}>
          完成以下{condition.conditionType === 1 ? "所有" : "任意"}课程学习要求
        </Text>
      ) : (
        <Text style={styles.text}>没有课程学习要求</Text>
      )}
      {condition.conditionDetail.map((course) => (
        <Touchable key={course.course_id} style={styles.line} onPress={() => open(course)}>
          <Text style={styles.text}>
            《<Text style={styles.strong}>{course.title}</Text>》<Requirement course={course} />
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  </Sheet>
);

/**
 * The order of the cases matters: a course that `isFace` accepts asks for its end whatever its
 * `rate`.
 */
function Requirement({ course: { course_type, rate } }: { course: RequiredCourseBean }) {
  if (isFace(course_type)) return <Text>课程结束</Text>;
  // Tested before the percentage, so that a rate of 0 reads as signing up and not as "0%以上"; a
  // rate of 80 falls through to "80%以上".
  if (isImgTxt(course_type) || rate === 0) return <Text>报名成功</Text>;
  return (
    <Text>
      课程学习进度<Text style={styles.strong}>{rate}%</Text>以上
    </Text>
  );
}

function open({ isCanBuy, course_id }: RequiredCourseBean): void {
  // Every value other than YES, a missing one included, ends in the toast.
  if (isCanBuy === YesOrNoEnum.YES) globalRouter.replace("courseDetail", { id: course_id });
  else showToast("对不起，您无权访问该课程");
}

const styles = ScaledStyleSheet.create({
  body: { maxHeight: 408, paddingHorizontal: 16 },
  heading: { marginTop: 18, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  text: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  line: { paddingVertical: 8 },
  strong: { color: globalColors.mainTextColor },
});
