import type { ImageSourcePropType } from "react-native";
import { image, type PictureKey } from "../../core/pictures/images";

const EXTENSIONS: [icon: PictureKey, extensions: string][] = [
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

const ICONS = new Map(
  EXTENSIONS.flatMap(([icon, extensions]) =>
    extensions.split(" ").map((extension) => [extension, icon] as const),
  ),
);

/** The icon of a lesson's material; none without a name. */
export function getFileSource(name: string): ImageSourcePropType | undefined {
  if (!name) return undefined;
  const extension = name.split(".").at(-1)?.toLowerCase() ?? "";
  return image(ICONS.get(extension) ?? "module_common_ic_file_undefined");
}
