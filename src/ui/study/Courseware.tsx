/*
 * Shows a file of a lesson as a link with a fitting icon, and hands file and lesson to
 * `jumpToWebPage` when it is pressed.
 */
import { type CoursewareBean, MyClassesFileEnum } from "../../school/study/CoursewareBean";
import { getFileImage, getRecordingImage } from "../../school/study/getFileImage";
import { type DatedLesson, jumpToWebPage } from "../../school/study/jumpToWebPage";
import { FileLink } from "../kit/FileLink";

interface Props {
  file: CoursewareBean;
  lesson: DatedLesson;
}

/** A file of a lesson. */
export function Courseware({ file, lesson }: Props) {
  const { ware_url, ware_filename, ware_type } = file;
  // The icon of a video follows from its address alone, that of another file from address and
  // name.
  const icon =
    ware_type === MyClassesFileEnum.VIDEO_FILE
      ? getRecordingImage(ware_url)
      : getFileImage(ware_url, ware_filename);
  return (
    <FileLink icon={icon} name={ware_filename} onPress={() => jumpToWebPage(file, lesson, true)} />
  );
}
