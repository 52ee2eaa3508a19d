/*
 * Shows a row of entrances to the parts of a class and opens the pressed one. The table of
 * entrances is filtered by the community switch, and what remains feeds both the grid and
 * `useNextScreens`. All entrances get the same parameters, built from the class's details, so a
 * target can rely on them whichever entrance leads there.
 */
import { observer } from "mobx-react-lite";
import { classToPlain, type Id } from "../../../core/beans";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { MyClassDetailBean } from "../../../school/classes/myClassesBeans";
import { globalStore } from "../../../school/globalStore";
import { Grid } from "../../../ui/kit/Grid";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { useNextScreens } from "../../../ui/page/useNextScreens";

/**
 * Limiting the routes to these lets the compiler check the shared parameters against each of them.
 */
type Entrance =
  "myClassesCourse" | "homework" | "myClassFile" | "classesCommunity" | "myClassMeeting";

/**
 * The order here is the order on screen.
 */
const ENTRANCES: { text: string; picture: PictureKey; route: Entrance }[] = [
  { text: "班级课程", picture: "module_myclasses_class_course_ic", route: "myClassesCourse" },
  { text: "班级作业", picture: "module_myclasses_class_homework_ic", route: "homework" },
  { text: "班级课件", picture: "module_myclasses_class_file_ic", route: "myClassFile" },
  { text: "班级圈子", picture: "module_myclasses_class_comminuty_ic", route: "classesCommunity" },
  { text: "班会", picture: "module_myclasses_icon_class_meeting", route: "myClassMeeting" },
];

interface Props {
  detail: MyClassDetailBean;
  classId: Id;
}

/** The entrances to the courses, homework, files and meetings of a class, and to its circle. */
export const MyClassCourseList = observer(function MyClassCourseList({ detail, classId }: Props) {
  const hasCommunity = globalStore.configStore.getSwitch("community");
  // The switch removes only the circle; the other four entrances stay.
  const entrances = ENTRANCES.filter(({ route }) => hasCommunity || route !== "classesCommunity");
  useNextScreens(...entrances.map(({ route }) => route));
  // `classId` is the id that the page was given, while `course_id` is the id in the details, as
  // text. The details travel as a plain object; the course list, for one, turns `classInfo` back
  // into a `MyClassDetailBean`.
  const params = {
    classId,
    course_id: String(detail.id),
    className: detail.class_name,
    group_id: detail.group_id,
    classInfo: classToPlain(detail),
  };
  // As many columns as entrances keep them in a single row: five, or four without the circle.
  return (
    <Grid
      data={entrances}
      columnNum={entrances.length}
      onPress={({ route }) => routeTo(route, params)}
      renderItem={({ text, picture }) => (
        <>
          <Image picture={picture} style={styles.icon} />
          <Text style={styles.name} numberOfLines={1}>
            {text}
          </Text>
        </>
      )}
      style={styles.grid}
    />
  );
});

const styles = ScaledStyleSheet.create({
  grid: { marginTop: 12, marginHorizontal: 12, borderRadius: 8, backgroundColor: "#fff" },
  icon: { width: 28, height: 28 },
  name: { marginTop: 6, fontSize: 12, lineHeight: 18, color: globalColors.titleColor },
});
