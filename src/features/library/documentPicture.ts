import type { PictureKey } from "../../core/pictures/images";

const PICTURES: Record<string, PictureKey | undefined> = {
  doc: "module_library_icon_doc",
  docx: "module_library_icon_doc",
  xls: "module_library_icon_xls",
  xlsx: "module_library_icon_xls",
  pdf: "module_common_ic_file_pdf",
  ppt: "module_common_ic_file_ppt",
  pptx: "module_common_ic_file_ppt",
};

/** The picture of a kind of file; some have none. */
export const documentPicture = (ending: string): PictureKey | undefined =>
  PICTURES[ending.toLowerCase()];
