/*
 * Opens the room of a lesson, or has the host download its playback. On the host both ways take
 * their ids from `idsOf`, while the web gets a single id in a query. `playLesson` itself turns
 * away cancelled and face-to-face lessons; `downloadPlayback` checks only whether the playback is
 * there already, and `MoreButton` decides for which lessons it is offered.
 */
import {
  DOWNLOAD_FILE_TYPE,
  DOWNLOAD_ROOM_TYPE,
  DOWNLOAD_USER_INFO as Key,
} from "../../../core/host/hostVocabulary";
import { isWeb } from "../../../core/platform/platform";
import { isPublic } from "../../../school/course/courseLabels";
import { NativePlayBridge } from "../../../school/play/NativePlayBridge";
import { RoomTypeEnum } from "../../../school/play/playVocabulary";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import type { ArrangedLessonBean } from "../../../school/schedule/ArrangedLessonBean";
import { datedName } from "../../../school/study/jumpToWebPage";

/** The ids with which the host asks for the room of a lesson. */
function idsOf({ id, class_type, course_type, student_times_id }: ArrangedLessonBean) {
  // Take `id` 5 and `student_times_id` 9. A lesson with a `class_type` gives chapter 9, period 5
  // and arrangement 5. Without one, the arrangement is 9, and 5 is the period of a public course
  // or the chapter of another.
  const own = String(id);
  if (class_type) return { chapterId: student_times_id, periodId: own, arrangeId: own };
  return isPublic(course_type)
    ? { chapterId: "", periodId: own, arrangeId: student_times_id }
    : { chapterId: own, periodId: "", arrangeId: student_times_id };
}

/** Opens the live room or the playback. */
export async function playLesson(lesson: ArrangedLessonBean): Promise<void> {
  if (lesson.isCancelled || lesson.isFace) return;
  const roomType = lesson.isOfClass ? RoomTypeEnum.CLASS : RoomTypeEnum.OTOANDOTC;
  // On the web `arrange_id` goes first, and a missing one or 0 falls back to the lesson's own
  // `id`.
  if (isWeb()) {
    await NativePlayBridge.webPlay({
      course_id: 0,
      query: { type: roomType, arrange_id: lesson.arrange_id || lesson.id },
    });
  } else await NativePlayBridge.playNormalVideoORLive({ ...idsOf(lesson), roomType });
}

/** Has the host keep the playback, unless it has it already. */
export async function downloadPlayback(lesson: ArrangedLessonBean): Promise<void> {
  const { id, room_video_id, subject_name } = lesson;
  const room = DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD;
  // Leaves before a request is sent. The video's id is looked up together with the room type, the
  // same pair that is stored in `facts` below.
  if (SVLDownloadHelper.isDownloadedItem(room_video_id, room)) return;
  // The lesson brings a single name, which fills the four titles alike; only the file name, made
  // by `datedName`, tells lessons of one subject apart.
  const facts = {
    [Key.SVL_DOWNLOAD_VIDEO_ID]: room_video_id,
    [Key.SVL_COURSE_CLASSIFY_TITLE]: subject_name,
    [Key.SVL_COURSE_PERIOD_TITLE]: subject_name,
    [Key.SVL_COURSE_CHAPTER_TITLE]: subject_name,
    [Key.SVL_COURSE_TITLE]: subject_name,
    [Key.SVL_COURSE_ID]: id,
    [Key.SVL_ROOM_TYPE]: room,
    [Key.SVL_COURSEPACKAGE_FILE_NAME]: datedName(lesson),
    [Key.SVL_FILE_CLASSIFY]: DOWNLOAD_FILE_TYPE.SVL_COURSE_PACKAGE_FILE,
  };
  const { chapterId: chapter_id, periodId: periods_id, arrangeId: arrange_id } = idsOf(lesson);
  await SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(facts, {
    ...{ chapter_id, periods_id, arrange_id },
    type: RoomTypeEnum.OTOANDOTC,
  });
}
