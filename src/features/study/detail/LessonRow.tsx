import { observer } from "mobx-react-lite";
import type { PeriodBean } from "../../../school/course/outlineBeans";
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
  const { courseInfo, classId, isCourseDetail } = store;
  if (!courseInfo) return null;
  const select = () => store.select(lesson);
  const row = {
    lesson,
    courseInfo,
    courseTitle: (store.hasChapters && store.title) || courseInfo.title,
    isSelected: lesson.id === store.selectedId,
    onSelect: select,
    onPlay: (room: "" | "big" | "small" = "") => {
      select();
      const class_id = isCourseDetail ? undefined : classId;
      void playStudyMedia({ courseInfo, class_id }, lesson, room);
    },
  };
  return store.isClassCourse ? (
    <StudyClassDetailView {...row} classId={classId} />
  ) : (
    <StudyDetailItemView {...row} />
  );
});
