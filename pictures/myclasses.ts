import { blue, green, orange, violet } from "./family/colours.ts";
import { line, onDisc, twoTone } from "./family/icons.ts";
import { files } from "./family/labels.ts";
import { forward } from "./family/marks.ts";
import { scene } from "./family/scenes.ts";

const entrance = 44;

export default {
  class_course_ic: onDisc("BookOpen", orange, entrance),
  class_homework_ic: onDisc("NotebookAndPen", blue, entrance),
  class_file_ic: onDisc("FolderOpen", "#F7B52C", entrance),
  class_comminuty_ic: onDisc("Planet", green, entrance),
  icon_class_meeting: onDisc("Peoples", violet, entrance),

  file_word_ic: files.word,
  file_xls_ic: files.excel,
  file_ppt: files.slides,
  file_pdf_ic: files.pdf,
  file_zip_ic: files.zip,
  file_video_ic: files.video,
  file_png_ic: files.picture,

  announcement_ic: twoTone("Announcement", 32),
  notice_ic: line("VolumeNotice", 18, orange),
  leave_tip_ic: line("Info", 16, orange),
  icon_class_right: forward(),
  icon_class_right_hover: forward(orange),
  class_ic_empty: scene([262, 152], "Blackboard"),
};
