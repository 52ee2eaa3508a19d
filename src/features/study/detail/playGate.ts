import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { isDoubleTeacher, isFace } from "../../../school/course/courseLabels";
import {
  CourseDetailStatusEnum,
  IsGoToStudyEnum,
  PlayStatus,
  ValidStatusEnum,
} from "../../../school/course/courseVocabulary";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { PlayerHelper, type Room } from "../../../school/play/PlayerHelper";
import { mayPlay } from "../../../school/study/mayPlay";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { showShelvesAlert } from "../../../ui/study/StudyShelvesAlertView";
import { showLessonContent } from "../../../ui/study/showLessonContent";

interface Studied {
  courseInfo: StudyCourseInfoBean;
  /** Set when the contract is that of the class. */
  class_id?: Id;
}

/** Plays a lesson that the learner has pressed. */
export const playStudyMedia = errand((_here, studied: Studied, lesson: PeriodBean, room: Room) => {
  const isOver = lesson.play_type > PlayStatus.LOADING;
  const hasTwo = isDoubleTeacher(lesson.periods_type);
  return onNativePlay(studied, lesson, hasTwo && !isOver ? "small" : room);
});

/** Plays a lesson unless something prevents it. The learner is told only the first reason. */
async function onNativePlay(
  { courseInfo, class_id }: Studied,
  lesson: PeriodBean,
  room: Room,
): Promise<void> {
  const signing = class_id ? { class_id, orderType: OrderTypeEnum.CLASSES } : {};
  const contract = interceptContractSignAlertView(courseInfo, signing);
  if (contract) return contract;

  const { periods_type: kind, play_type } = lesson;
  // The row itself offers the playbacks of both rooms.
  if (lesson.id === 0 || (!room && PlayerHelper.showPlaybackAboutShuangshi(lesson))) return;

  if (isFace(kind)) {
    showLessonContent(lesson.content);
  } else if (courseInfo.valid_status !== ValidStatusEnum.NOTYETDUE) {
    showToast("该课程已过期，无法继续学习");
  } else if (!room && PlayerHelper.showPlayType(kind) && PlayerHelper.noPlayBcak(play_type)) {
    showToast("直播已结束");
  } else if (
    courseInfo.status === CourseDetailStatusEnum.OFFSHELVES &&
    courseInfo.is_go_to_study === IsGoToStudyEnum.NO
  ) {
    showShelvesAlert();
  } else if (await mayPlay(courseInfo.course_id)) {
    // Without `course_type`, where the study centre may have the kind of the lessons: it would open the wrong room.
    await PlayerHelper.play(lesson, { course_id: courseInfo.course_id }, room);
  }
}
