/*
 * Draws the bar under a course that is studied in a class: a link to the class and one button. The
 * class comes from the `classInfo` passed in, or else from the course's own `class_id` and
 * `class_name`. Whether `has_buy` is present tells a class on sale from one the learner has
 * joined, and that decides both where the link leads and what `stateOf` returns. Its opacity also
 * serves as the switch that makes the button work.
 */
import { View } from "react-native";
import { noId, numberOrNone, type PlainRecord, plainToClass } from "../../../core/beans";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { firstLetters } from "../../../core/text/firstLetters";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/** The class from whose page the course was opened. */
class ClassInfoBean {
  id = noId();
  name = "";
  class_name = "";
  /** Only a class on sale has it. One that the learner has joined has an id of its own, too. */
  has_buy = numberOrNone();
  valid_type = 0;
  /** In Unix seconds. Only the learner's own classes have the second one, which then counts. */
  valid_time = 0;
  valid_end_time = 0;
}

interface Props {
  course: CourseInfoBean;
  classInfo: PlainRecord | null;
}

/**
 * A name of exactly 15 is shown whole; one of 16 is cut and gets the three dots.
 */
const NAME_LENGTH = 15;

/** The bottom of a course that is studied in a class. */
export function ClassCourseView({ course, classInfo }: Props) {
  const { class_id, class_name } = course;
  const own = plainToClass(ClassInfoBean, classInfo ?? { id: class_id, class_name });
  const name = own.name || own.class_name;
  // A joined class has an id that its sale page doesn't know, so the course's `class_id` goes
  // first: with own id 7000202 and `class_id` 202 the link opens 202. A class on sale is opened by
  // its own id.
  const saleId = own.has_buy === undefined ? class_id || own.id : own.id;
  const { text, opacity } = stateOf(course, own);
  const study = () =>
    routeTo("studyDetail", {
      course_id: course.id,
      title: course.title,
      isCourseDetail: "1",
    });
  return (
    <View style={styles.bar}>
      <SplitLine />
      <View style={[formColumn, styles.content]}>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.label}>所属班级：</Text>
          <Touchable style={styles.class} onPress={() => routeTo("classesDetail", { id: saleId })}>
            <Text style={styles.name}>
              {name.length > NAME_LENGTH ? `${firstLetters(name, NAME_LENGTH)}...` : name} &gt;
            </Text>
          </Touchable>
        </View>
        <Touchable style={[styles.button, { opacity }]} onPress={study} clickEnable={opacity === 1}>
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      </View>
    </View>
  );
}

function stateOf({ class_id }: CourseInfoBean, own: ClassInfoBean) {
  const { id, has_buy, valid_type, valid_time, valid_end_time } = own;
  // Expiry is tested first, so a class that is over reads so even if the learner could still
  // enrol. An end time of 0 falls back to `valid_time`.
  if (ClassesHelper.checkValidClass(valid_type, valid_end_time || valid_time))
    return { text: "课程已过期", opacity: 0.3 };
  // A joined class must not get here, since its id differs from `class_id` by nature.
  if (has_buy !== undefined && (class_id !== id || has_buy === 0))
    return { text: "报名班级", opacity: 0.5 };
  // Only an opacity of exactly 1 lets the button be pressed.
  return { text: "立即学习", opacity: 1 };
}

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  content: { paddingHorizontal: 15, paddingVertical: 6 },
  label: { fontSize: 13, color: globalColors.quietColor },
  class: { paddingVertical: 6 },
  name: { fontSize: 13, color: globalColors.titleColor },
  button: {
    ...globalStyles.center,
    height: 44,
    borderRadius: 22,
    backgroundColor: globalColors.mainColor,
  },
  text: { fontSize: 15, fontWeight: "bold", color: "#fff" },
});
