/*
 * Takes a press on a lesson through a row of checks, each of which can end it, before the lesson
 * reaches the player. The contract comes first, then what the lesson itself tells, and last the
 * awaited question whether this learner may play in this course. Whoever passes that but has no
 * right to the lesson gets a toast with the reason.
 */
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { isDoubleTeacher, isFace } from "../../../school/course/courseLabels";
import { COURSEDETAILKEY, PlayStatus } from "../../../school/course/courseVocabulary";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import type { GroupBuyInfoBean } from "../../../school/group/groupBeans";
import { PlayerHelper, type Room } from "../../../school/play/PlayerHelper";
import { mayPlay } from "../../../school/study/mayPlay";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { showLessonContent } from "../../../ui/study/showLessonContent";

/**
 * In these states a lesson with two teachers is played in the small room.
 */
const BEFORE_THE_END: number[] = [PlayStatus.NOT_START, PlayStatus.UN_START, PlayStatus.LOADING];

/** A press on a lesson of the outline: plays it, or says why not. */
export const pressLesson = errand(
  async (
    _here,
    lesson: PeriodBean,
    course: CourseInfoBean,
    group: GroupBuyInfoBean,
    room: Room = "",
  ): Promise<void> => {
    const { periods_type, play_type } = lesson;
    const onSigned = () => sendEvent(COURSEDETAILKEY);
    const contract = interceptContractSignAlertView(course, { onSigned });
    if (contract) return contract;
    // Trials count as open. For a learner without access the press goes on to the toast, even
    // where each room has a playback.
    const isOpen = course.isBuy() || Boolean(lesson.is_try_see);
    // The playback of each room has its own button.
    if (!room && isOpen && PlayerHelper.showPlaybackAboutShuangshi(lesson)) return;
    // This returns before the purchase is looked at, so the content of such a lesson doesn't
    // depend on it.
    if (isFace(periods_type)) return showLessonContent(lesson.content);
    // A chosen room skips this check. Without one, kind 2 with the state 5 stops here, while a
    // video of kind 5 in the same state goes on.
    if (!room && PlayerHelper.showPlayType(periods_type) && PlayerHelper.noPlayBcak(play_type))
      return showToast("直播已结束");
    // Comes after the checks that need no waiting. It also holds for trials, so a barred learner
    // can't play those either.
    if (!(await mayPlay(course.id))) return;
    if (lesson.is_try_see || (course.isBuy() && course.isJoinStudy()))
      return play(lesson, course, room);
    showToast(whyNot(course, group));
  },
);

/**
 * Before the end, "small" replaces whatever room was pressed: kind 16 in state 2 with the room ""
 * is played as "small". Otherwise the room goes through unchanged.
 */
function play(lesson: PeriodBean, course: CourseInfoBean, room: Room): Promise<void> | undefined {
  const { periods_type, play_type } = lesson;
  const isBeforeTheEnd = isDoubleTeacher(periods_type) && BEFORE_THE_END.includes(play_type);
  return PlayerHelper.play(lesson, course, isBeforeTheEnd ? "small" : room);
}

/**
 * The group is asked first, since a member of an unfinished group may already count as a buyer and
 * would be told to join the course instead.
 */
function whyNot(course: CourseInfoBean, group: GroupBuyInfoBean): string {
  if (group.isJoinGroup() && !group.isGroupBuySuccess()) return "未成团不能观看";
  return course.isBuy() ? "请先加入学习后查看" : "请购买课程后查看";
}
