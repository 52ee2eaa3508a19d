import type { PictureKey } from "../../core/pictures/images";

const DOCUMENTS: [RegExp, PictureKey][] = [
  [/\.pdf/, "module_schedule_file_pdf_icon"],
  [/\.ppt/, "module_schedule_file_ppt_icon"],
  [/\.doc/, "module_schedule_file_doc_icon"],
  [/\.xls/, "module_schedule_file_xlsx_icon"],
  [/\.zip/, "module_myclasses_file_zip_ic"],
];

const FILMS = "avi wmv mpg mpeg mov rm ram swf flv mp4 mp3 wma rmvb mkv".split(" ");

const SOUNDS = ["mp3", "aac", "alac", "ima4"];

const endingOf = (name: string) => /\.([^.]{1,8})$/.exec(name)?.[1]?.toLowerCase() ?? "";

/** A film or a recording, by its name. */
export const isFilm = (name: string): boolean => FILMS.includes(endingOf(name));

/** The icon of a courseware file or an attachment. */
export function getFileImage(url: string, name: string): PictureKey {
  if (!url || !name) return "module_schedule_file_default_icon";
  const document = DOCUMENTS.find(([ending]) => ending.test(url));
  if (document) return document[1];
  return isFilm(name) ? "module_schedule_flle_vidoe_icon" : "module_myclasses_file_png_ic";
}

/** The picture of a recording, which may be sound alone. */
export const getRecordingImage = (url: string): PictureKey =>
  SOUNDS.includes(endingOf(url))
    ? "module_schedule_file_mp3_icon"
    : "module_schedule_flle_vidoe_icon";
