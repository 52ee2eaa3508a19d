/*
 * Opens a lesson's courseware and, where asked, has it kept on the phone. Films outside the web go
 * straight to the app's page; everything else goes through `openFile`, with the download details
 * beside the address. On Android a download may then start as well.
 */
import type { Id } from "../../core/beans";
import { formatInBeijing } from "../../core/dates/format";
import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { openFile } from "../../core/host/openFile";
import { isAndroid, isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { SVLDownloadHelper } from "../play/SVLDownloadHelper";
import { type CoursewareBean, MyClassesFileEnum } from "./CoursewareBean";

export interface DatedLesson {
  id: Id;
  start_time: number;
  end_time: number;
  classify_name: string;
  grade_name: string;
  subject_name: string;
}

/** Under this name its files and its playback stand in the list of downloads. */
export const datedName = (lesson: DatedLesson) =>
  [
    formatInBeijing(lesson.start_time, "yyyy/MM/dd hh:mm"),
    formatInBeijing(lesson.end_time, "hh:mm"),
    lesson.classify_name,
    lesson.grade_name,
    lesson.subject_name,
  ]
    .filter(Boolean)
    .join("-");

/** Opens a courseware file of a lesson; with `needDownload` a phone can keep it. */
export function jumpToWebPage(
  file: CoursewareBean,
  lesson: DatedLesson,
  needDownload = false,
): void {
  const { ware_url: uri, ware_filename: title } = file;
  // The early return keeps films clear of the download steps, so `needDownload` has no effect on
  // them here.
  if (!isWeb() && file.ware_type === MyClassesFileEnum.VIDEO_FILE) {
    routeTo("web", { uri, title });
    return;
  }
  // Shared by the page and the download, so both file the courseware under the same lesson name.
  const kept = {
    className: lesson.classify_name,
    fileType: DOWNLOAD_FILE_TYPE.SVL_COURSE_PACKAGE_FILE,
    secFileName: datedName(lesson),
  };
  openFile(
    { uri, title },
    { ...kept, id: file.id, needDownload, warkType: String(file.ware_type) },
  );
  // Elsewhere `needDownload` only travels with the opened page; on Android the download starts at
  // once, after the file opens.
  if (!isAndroid() || !needDownload) return;
  SVLDownloadHelper.downloadFile({
    ...kept,
    fileUrl: uri,
    fileName: title,
    datum_id: String(file.id),
    courseId: lesson.id,
    periodId: 0,
    wareType: "",
  });
}
