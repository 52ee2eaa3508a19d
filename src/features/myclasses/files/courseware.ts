/*
 * Decides how a courseware file looks in a list and where it opens. Both decisions look for a
 * document ending in the address first, and only then consider films or pictures. `viewResources`
 * picks the viewer by platform: the app's own picture page on the web, the native preview on
 * Android, and `openFile` for the rest.
 */
import type { ImageSourcePropType } from "react-native";
import { DOWNLOAD_FILE_TYPE, NATIVE_PATH } from "../../../core/host/hostVocabulary";
import { NativeAction } from "../../../core/host/NativeAction";
import { openFile } from "../../../core/host/openFile";
import { image, type PictureKey } from "../../../core/pictures/images";
import { isAndroid, isWeb } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import type { ClassCoursewareBean } from "../../../school/classes/myClassesBeans";
import { MyClassesFileEnum } from "../../../school/study/CoursewareBean";
import { isFilm } from "../../../school/study/getFileImage";

/**
 * The first match wins, and an ending may stand anywhere in the address: ".doc" also finds
 * "a.docx", and ".pdf" finds "a.pdf?v=2".
 */
const DOCUMENTS: [ending: string, icon: PictureKey][] = [
  [".pdf", "module_myclasses_file_pdf_ic"],
  [".ppt", "module_myclasses_file_ppt"],
  [".doc", "module_myclasses_file_word_ic"],
  [".xls", "module_myclasses_file_xls_ic"],
  [".zip", "module_myclasses_file_zip_ic"],
];

const documentOf = (url: string) => DOCUMENTS.find(([ending]) => url.includes(ending));

/** The icon of a courseware file; a picture shows itself. */
export function getClassFileImage(url: string, name: string): ImageSourcePropType {
  // Comes first, so a file without a name gets the general icon even when its address ends in
  // ".pdf".
  if (!name) return image("module_myclasses_file_png_ic");
  const document = documentOf(url);
  if (document) return image(document[1]);
  return isFilm(name) ? image("module_myclasses_file_video_ic") : { uri: url };
}

/**
 * Needs a character before the dot, tells capitals from small letters, and isn't tied to the end
 * of the address. That is why documents are ruled out separately below.
 */
const PICTURE =
  /.\.(bmp|jpg|png|tif|gif|pcx|tga|exif|fpx|svg|psd|cdr|pcd|dxf|ufo|eps|ai|raw|WMF|webp|jpeg)/;

export const isPictureFile = (url: string): boolean => !documentOf(url) && PICTURE.test(url);

/** Opens a courseware file to look at, and on a phone to keep. */
export function viewResources(
  file: ClassCoursewareBean,
  { classId, course_id, className }: Received<"myClassFile">,
): void {
  const { id, ware_url: uri, ware_name: title, ware_type } = file;
  if (isWeb() && isPictureFile(uri)) {
    routeTo("bigImage", { fullScreenShow: true, images: [{ url: uri }], index: 0 });
  } else if (isAndroid()) {
    // Pictures go this way too, since the branch above is for the web only.
    NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, {
      uri,
      title,
      fileType: DOWNLOAD_FILE_TYPE.SVL_CLASSWARE_FILE,
      id: course_id,
      classId,
      className,
      needDownload: true,
      warkType: ware_type,
    });
  } else {
    // Here `id` is the file's own and `warkType` is text, while the Android preview gets the
    // course's id and a number. A video is opened without these, so no download is asked for.
    const kept = { id, className, needDownload: true, warkType: String(ware_type) };
    openFile({ uri, title }, ware_type === MyClassesFileEnum.VIDEO_FILE ? {} : kept);
  }
}
