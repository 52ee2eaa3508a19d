/*
 * Finds a file's icon through a map from ending to icon, built once at load from a table that
 * groups endings by icon.
 */
import type { PictureKey } from "../../core/pictures/images";

const ICONS: [PictureKey, string][] = [
  ["module_common_ic_file_word", "doc docx"],
  ["module_common_ic_file_ppt", "ppt pptx"],
  ["module_common_ic_file_excel", "xls xlsx"],
  ["module_common_ic_file_audio", "mp3 wav wma aac flac m4a oga opus"],
  [
    "module_common_ic_file_video",
    "mp4 3gp mpg mpeg 3g2 avi flv wmv h264 m4v mj2 mov ogg ogv rm rmvb qt webm",
  ],
  ["module_common_ic_file_pdf", "pdf"],
  ["module_common_ic_file_txt", "txt"],
  ["module_myclasses_file_png_ic", "png jpg jpeg"],
];

const icons = new Map(
  ICONS.flatMap(([icon, endings]) => endings.split(" ").map((ending) => [ending, icon] as const)),
);

/** The icon of a file, by the ending of its name; none for a file without a name. */
export function getFileSource(name: string): PictureKey | undefined {
  if (!name) return undefined;
  // A name without a dot comes back whole from `split`, so "讲义" is itself looked up, misses and
  // gets the icon for unknown kinds.
  const ending = name.split(".").pop()?.toLowerCase() ?? "";
  return icons.get(ending) ?? "module_common_ic_file_undefined";
}
