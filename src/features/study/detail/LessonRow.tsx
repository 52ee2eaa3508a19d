/*
 * Connects one lesson of the outline to the store and chooses the row that draws it, one for class
 * courses and one for the rest. Both rows get the same bundle of callbacks, so selecting, playing
 * and the contract check before a film download behave alike in them.
 */
import { observer } from "mobx-react-lite";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { type DownloadRoom, downloadVideo } from "./downloads";
import type { TeacherRoom } from "./lessonRules";
import { playStudyMedia } from "./playGate";
import { StudyClassDetailView } from "./StudyClassDetailView";
import { StudyDetailItemView } from "./StudyDetailItemView";
import type { StudyDetailStore } from "./StudyDetailStore";

interface Props {
  store: StudyDetailStore;
  lesson: PeriodBean;
}

/** A lesson of the outline, and what its buttons do. */
export const LessonRow = observer(function LessonRow({ store, lesson }: Props) {
  const { courseInfo, classId, isCourseDetail, isClassCourse } = store;
  if (!courseInfo) return null;
  const select = () => store.select(lesson);
  const row = {
    lesson,
    courseInfo,
    isSelected: lesson.id === store.selectedId,
    onSelect: select,
    // Without a room an empty string is passed on. The lesson is selected before playing starts,
    // so it is marked whatever comes of the playing.
    onPlay: (room: TeacherRoom | "" = "") => {
      select();
      // A course opened by itself is played without a class id, even if the store has one.
      const class_id = isCourseDetail ? undefined : classId;
      return playStudyMedia({ courseInfo, class_id }, lesson, room);
    },
    onDownload: (room: DownloadRoom) => {
      const orderType = isClassCourse ? OrderTypeEnum.CLASSES : OrderTypeEnum.COURSE;
      const contract = interceptContractSignAlertView(courseInfo, { orderType });
      // A pending contract ends the download here, and its result goes back to the caller.
      if (contract) return contract;
      // The store's title counts only for a course with chapters and only if it isn't empty;
      // otherwise the course's own title is used.
      const courseTitle = (store.hasChapters && store.title) || courseInfo.title;
      return downloadVideo({ lesson, courseInfo, courseTitle, room });
    },
  };
  return isClassCourse ? (
    <StudyClassDetailView {...row} classId={classId} />
  ) : (
    <StudyDetailItemView {...row} />
  );
});
