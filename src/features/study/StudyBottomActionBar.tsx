/*
 * Draws two buttons for a course: one opens the dialog with the learner's rating, the other the
 * course's page, along with the class in which it is studied. The rating is kept in local state
 * that starts from `studyComment`. If the course counts as rated but the rating isn't known, a
 * press fetches it first. What the learner submits goes back into that state and so changes the
 * button's title without another request.
 */
import { View } from "react-native";
import type { Id, PlainRecord } from "../../core/beans";
import { showModal } from "../../core/dialogs/dialogs";
import type { PictureKey } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { StudyApi } from "../../school/study/StudyApi";
import { StudyComment } from "../../school/study/studyBeans";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { useErrand } from "../../ui/kit/useErrand";
import { useStateFrom } from "../../ui/kit/useStateFrom";
import { HomeLineSpace } from "../../ui/page/wrapWithSafe";
import { CourseRatingModal } from "../../ui/study/CourseRatingModal";

interface Props {
  courseInfo: { course_id: Id; course_type: number; is_comment: number };
  /** The learner's rating, where it is known already. */
  studyComment?: StudyComment;
  /** The class in which the course is studied. */
  classInfo?: PlainRecord;
  /** Keeps clear of the home indicator. */
  needSafe?: boolean;
}

/** Buttons that open the learner's rating of a course, and its page in the catalogue. */
export function StudyBottomActionBar({
  courseInfo,
  studyComment,
  classInfo,
  needSafe = true,
}: Props) {
  const [comment, setComment] = useStateFrom(studyComment);
  // The rating in the state goes first, because `courseInfo` keeps its old value after a
  // submission: with 0 there and 1 in the new rating, the course counts as rated.
  const isRated = (comment ?? courseInfo).is_comment === 1;

  const rate = useErrand(async (here) => {
    let rating = comment;
    // An unrated course skips the request and opens an empty form at once.
    if (!rating && isRated) {
      rating = (await StudyApi.getStudyComment(courseInfo.course_id)) ?? undefined;
      // The course counts as rated, yet the school has no rating to show. The press then opens
      // nothing.
      if (!rating) return;
      // From here on isRated looks at this object instead of `courseInfo`, so it needs the mark to
      // stay true.
      rating.is_comment = 1;
      setComment(rating);
    }
    const { course_id, course_type } = courseInfo;
    // Later sources win, so the course's id and type replace those of the rating. Object.assign
    // skips an undefined `rating`, which leaves the defaults of a new StudyComment. The dialog
    // gets a copy, so that setting its fields doesn't change the state.
    const data = Object.assign(new StudyComment(), rating, { course_id, course_type });
    // Builds a new object instead of changing `data`, so that React sees a new state and renders
    // the title again.
    const keep = (grade: number, content: string) =>
      setComment(Object.assign(new StudyComment(), data, { grade, content, is_comment: 1 }));
    here(() => showModal(<CourseRatingModal data={data} submitCallBack={keep} />));
  });
  return (
    <View style={styles.bar}>
      <View style={[globalStyles.rowItemCenter, column]}>
        <Entry
          picture="module_study_course_mark"
          title={isRated ? "查看评价" : "写评价"}
          onPress={rate}
        />
        <Entry
          picture="module_study_course_detail"
          title="课程详情"
          onPress={() => routeTo("courseDetail", { id: courseInfo.course_id, classInfo })}
        />
      </View>
      {needSafe ? <HomeLineSpace /> : null}
    </View>
  );
}

interface EntryProps {
  picture: PictureKey;
  title: string;
  onPress: () => void;
}

const Entry = ({ picture, title, onPress }: EntryProps) => (
  <Touchable style={styles.entry} onPress={onPress}>
    <Image picture={picture} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * `flex: 1` on both entries splits the bar into equal halves.
 */
const styles = ScaledStyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderTopColor: globalColors.splitLine,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: "#fff",
  },
  entry: { ...globalStyles.rowCenter, flex: 1, height: 44 },
  picture: { width: 20, height: 20, marginRight: 6 },
  title: { fontSize: 14, color: globalColors.contentColor },
});
