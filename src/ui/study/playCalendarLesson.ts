/*
 * Decides what happens when a lesson of the calendar is pressed. playCalendarLesson first lets an
 * unsigned contract, a classroom lesson, an expired course or one off sale stop the way, in that
 * order. What passes goes to playInBrowser or playOnPhone, which pick the player by the kind of
 * lesson. Both ask ownRoom first whether an ordinary lesson room is the wrong one.
 */
import { showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import {
  isDoubleTeacher,
  isFace,
  isImgTxt,
  isOto,
  isPublic,
  isPublicCourse,
} from "../../school/course/courseLabels";
import {
  ClassLiveStatus,
  CourseDetailStatusEnum,
  IsGoToStudyEnum,
  TeachingType,
  ValidStatusEnum,
} from "../../school/course/courseVocabulary";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { PlayerHelper } from "../../school/play/PlayerHelper";
import { RoomTypeEnum } from "../../school/play/playVocabulary";
import type { CalendarLessonBean } from "../../school/study/CalendarLessonBean";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../school/study/studyVocabulary";
import { interceptContractSignAlertView } from "../order/contracts";
import { showLessonContent } from "./showLessonContent";

/** Opens a lesson of the calendar, unless something stands in the way; `onShelved` tells that its course is off sale. */
export function playCalendarLesson(
  lesson: CalendarLessonBean,
  onShelved: () => void,
): Promise<void> | undefined {
  const { contract_sign, course_id, course_basis_id, valid_status, status, is_go_to_study } =
    lesson;
  // Falls back to the basis id when course_id is empty or 0.
  const contract = { contract_sign, course_id: course_id || course_basis_id };
  // Signing only announces that the calendar is to be renewed; the lesson isn't started from here.
  const onSigned = () => sendEvent(UPDATE_COURSE_CALENDAR_LIST, true);
  // Any result means that the contract has taken over, so nothing below may run.
  const signing = interceptContractSignAlertView(contract, { onSigned });
  if (signing) return signing;

  // The order counts: a classroom lesson shows its text even if the course has expired, and an
  // expired course that is also off sale gives the toast, not onShelved. An empty valid_status
  // counts as not expired.
  if (isFace(lesson.periods_type) || lesson.class_type === TeachingType.FACE)
    showLessonContent(lesson.content);
  else if (valid_status && valid_status !== ValidStatusEnum.NOTYETDUE)
    showToast("该课程已过期，无法继续学习");
  else if (status === CourseDetailStatusEnum.OFFSHELVES && is_go_to_study === IsGoToStudyEnum.NO)
    onShelved();
  else return isWeb() ? playInBrowser(lesson) : playOnPhone(lesson);
  return undefined;
}

/**
 * One-to-one lessons go by the course and need no lesson id, so they leave before the id is worked
 * out.
 */
function playInBrowser(entry: CalendarLessonBean): Promise<void> | undefined {
  const { kind, live_status, course_type, courseId: course_id } = entry;
  if (isOto(kind)) return NativePlayBridge.webPlayOto(course_id, live_status);
  const id = entry.course_chapter_id || entry.id;
  const own = ownRoom(entry);
  if (own) {
    const query = { type: own.roomType, arrange_id: own.arrangeId, meeting_id: own.meetingId };
    return NativePlayBridge.webPlay({ course_id, chapter_id: id, query });
  }
  // The player gets the resolved id and the kind in place of the entry's own id and periods_type.
  const lesson = { ...entry, id, periods_type: kind };
  const room = isDoubleTeacher(kind) ? "small" : "1";
  return PlayerHelper.play(lesson, { course_id, course_type, periods_type: kind }, room);
}

function playOnPhone(entry: CalendarLessonBean): Promise<void> | undefined {
  const { kind, content } = entry;
  // A lesson of pictures and text opens its page even without content, and passes an empty text. A
  // classroom lesson opens it only if there is something written.
  if (isImgTxt(kind) || isFace(kind)) {
    const text = isFace(kind) ? content : "";
    if (text || isImgTxt(kind))
      routeTo("studyPictureCourse", {
        chapter_id: entry.course_chapter_id || entry.id,
        content: text,
      });
    return undefined;
  }
  if (isOto(kind)) return NativePlayBridge.playOTOLiveMedia(String(entry.courseId));
  const own = ownRoom(entry);
  // The entry's own id is the last resort, and not for a room of its own: a meeting with id 4
  // sends chapterId "0" and meetingId 4, so its id isn't taken for a chapter.
  const id = String(entry.course_chapter_id || entry.student_times_id || (own ? 0 : entry.id));
  if (own) return NativePlayBridge.playNormalVideoORLive({ chapterId: id, ...own });
  // Public lessons send the same number under another name: id 31 goes out as periodId "31"
  // instead of chapterId "31".
  const isOfPublic = isPublic(kind) || isPublicCourse(entry.course_type);
  const ids = isOfPublic ? { periodId: id } : { chapterId: id };
  return NativePlayBridge.playNormalVideoORLive({ ...ids, roomType: roomOf(entry) });
}

/** Arranged lessons and the meetings of a class have rooms of their own. */
function ownRoom({ id, type, arrange_id, isScheduled, isMeeting }: CalendarLessonBean) {
  // Arranged lessons are tested before meetings, so an entry that is both counts as arranged.
  if (isScheduled) {
    const roomType =
      type === ClassLiveStatus.GROUP_CLASS ? RoomTypeEnum.CLASS : RoomTypeEnum.OTOANDOTC;
    return { roomType, arrangeId: arrange_id };
  }
  // Undefined sends the caller on to the ordinary rooms.
  return isMeeting ? { roomType: RoomTypeEnum.CLASSMEETING, meetingId: id } : undefined;
}

/**
 * A public course wins over two teachers, so such a lesson gets the public room whatever its kind.
 */
function roomOf({ course_type, kind }: CalendarLessonBean): RoomTypeEnum {
  if (isPublicCourse(course_type)) return RoomTypeEnum.PUBLICCOURSE;
  return isDoubleTeacher(kind) ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER;
}
