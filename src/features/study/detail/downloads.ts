/*
 * Collects what the host has to know about a film or a material and starts its download. Both
 * functions first check whether the item is already there, and then show a toast instead of
 * loading it again. Films take the same way on every platform, while materials go through a
 * different helper on iOS than elsewhere, each with its own field names. A caller can wait for the
 * request of a film, but not for that of a material.
 */
import { showToast } from "../../../core/dialogs/dialogs";
import {
  DOWNLOAD_FILE_TYPE,
  DOWNLOAD_ROOM_TYPE,
  DOWNLOAD_USER_INFO as Key,
} from "../../../core/host/hostVocabulary";
import { NativeAction } from "../../../core/host/NativeAction";
import { isIOS } from "../../../core/platform/platform";
import { isPublic } from "../../../school/course/courseLabels";
import type { DatuBean, PeriodBean } from "../../../school/course/outlineBeans";
import { RoomTypeEnum } from "../../../school/play/playVocabulary";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";

/** Downloads by the host: films, playbacks and materials. */

export type DownloadRoom = (typeof DOWNLOAD_ROOM_TYPE)[keyof typeof DOWNLOAD_ROOM_TYPE];

interface LessonDownload {
  lesson: PeriodBean;
  courseInfo: StudyCourseInfoBean;
  /** The title under which the host lists the film. */
  courseTitle: string;
  /**
   * Counts together with the video's id when a finished download is looked up.
   */
  room: DownloadRoom;
}

const DONE = "已下载完成";

/**
 * Returns undefined instead of a promise when the film is already there.
 */
export function downloadVideo({
  lesson,
  courseInfo,
  courseTitle,
  room,
}: LessonDownload): Promise<void> | undefined {
  if (SVLDownloadHelper.isDownloadedItem(lesson.video_id, room)) {
    showToast(DONE);
    return undefined;
  }
  const facts = {
    [Key.SVL_DOWNLOAD_VIDEO_ID]: lesson.video_id,
    [Key.SVL_COURSE_CLASSIFY_TITLE]: lesson.classify_name,
    [Key.SVL_COURSE_PERIOD_TITLE]: lesson.periods_title,
    [Key.SVL_CHAPTER_ID]: lesson.id,
    [Key.SVL_COURSE_CHAPTER_TITLE]: lesson.title,
    [Key.SVL_COURSE_TITLE]: courseTitle,
    [Key.SVL_COURSE_ID]: courseInfo.course_id,
    [Key.SVL_COURSE_TYPE]: courseInfo.course_type,
    [Key.SVL_COURSE_PERIOD_ID]: lesson.lessonId,
    [Key.SVL_COURSE_VALIABLE_TIME]: courseInfo.valid_end_timestamp,
    [Key.SVL_ROOM_TYPE]: room,
    [Key.SVL_FILE_CLASSIFY]: DOWNLOAD_FILE_TYPE.SVL_COURSEPLAYBACK_FILE,
  };
  const isOfPublic = isPublic(lesson.periods_type);
  // The id of the lesson goes into just one of the two fields and the other stays empty. Lesson 31
  // is sent as `periods_id` 31 if it is public, otherwise as `chapter_id` 31. Every room but the
  // small one counts as OTHER.
  return SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(facts, {
    chapter_id: isOfPublic ? "" : lesson.id,
    periods_id: isOfPublic ? lesson.id : "",
    type:
      room === DOWNLOAD_ROOM_TYPE.SMALL_ROOM_DOWNLOAD ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER,
  });
}

interface MaterialDownload {
  material: DatuBean;
  lesson: PeriodBean;
  courseInfo: StudyCourseInfoBean;
}

export function downloadMaterial({ material, lesson, courseInfo }: MaterialDownload): void {
  const { datum_id, file_name: fileName, file_url: fileUrl } = material;
  // The lookup takes the file's address along with the id, and the id as text.
  if (NativeAction.isValidateCompleteItemWithFileUrl(fileUrl, String(datum_id))) {
    showToast(DONE);
  } else if (isIOS()) {
    // Here the course's title travels as `className` and the lesson is named by its `lessonId`.
    SVLDownloadHelper.downloadFile({
      fileUrl,
      fileName,
      datum_id: String(datum_id),
      className: courseInfo.title,
      courseId: courseInfo.course_id,
      periodId: lesson.lessonId,
      wareType: "",
      fileType: DOWNLOAD_FILE_TYPE.SVL_COURSEPLAYBACK_FILE,
      secFileName: "",
    });
  } else {
    // This call names the lesson by `lesson.id` instead, and passes the material's id on without
    // turning it into text.
    NativeAction.downloadVideoCourseFile({
      downloadClassification: DOWNLOAD_FILE_TYPE.SVL_COURSEPLAYBACK_FILE,
      courseType: courseInfo.course_type,
      courseTitle: courseInfo.title,
      courseId: courseInfo.course_id,
      chapterName: lesson.periods_title,
      chapterId: lesson.id,
      fileName,
      fileUrl,
      fileSortId: datum_id,
    });
  }
}
