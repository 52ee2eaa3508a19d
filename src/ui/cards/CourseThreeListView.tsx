/*
 * Lays out the courses of one bean as a strip of narrow tiles, each opening `courseDetail`.
 * `CardStrip` calls the function below with a course, and the tile stacks the avatar of the first
 * teacher over a grey box with title, price and count.
 */
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CoursesBean } from "../../school/course/courseBeans";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CardStrip } from "./CardStrip";
import { Cover } from "./Cover";
import { countText } from "./courseTexts";
import { Note, Price } from "./prices";

/** Courses side by side, each under its teacher. */
export default function CourseThreeListView({ data }: { data: CoursesBean }) {
  // The route takes `detailId()` and not a plain id field. A course without teachers gives `Cover`
  // an undefined url, so the pale circle keeps its place.
  return (
    <CardStrip items={data.list} gap={15.5} isFloor>
      {(course) => (
        <Touchable
          style={styles.tile}
          onPress={() => routeTo("courseDetail", { id: course.detailId() })}
        >
          <Cover url={course.teachers_list[0]?.teacher_avatar} style={styles.avatar} />
          <View style={styles.box}>
            <Text style={styles.title} numberOfLines={2} ellipsizeMode="tail">
              {course.title}
            </Text>
            <Price price={course.price} />
            <Note>{countText(course)}</Note>
          </View>
        </Touchable>
      )}
    </CardStrip>
  );
}

/**
 * The box moves up by 30, half the avatar's 60, and its top padding of 40 leaves 10 between avatar
 * and title. `zIndex` keeps the avatar above the box, which is drawn later. The title's fixed
 * height is two lines of 20, so prices stay level beside a one-line title.
 */
const styles = ScaledStyleSheet.create({
  tile: { width: 134, alignItems: "center" },
  avatar: { zIndex: 1, width: 60, height: 60, borderRadius: 30 },
  box: {
    width: "100%",
    alignItems: "center",
    gap: 6,
    marginTop: -30,
    paddingTop: 40,
    paddingBottom: 14,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: "#f7f7f7",
  },
  title: {
    height: 40,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: "bold",
    textAlign: "center",
    color: globalColors.titleColor,
  },
});
