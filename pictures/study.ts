import { dark, dawn, grey, haze, ink, orange, peach, white } from "./family/colours.ts";
import { line, onDisc, onVeil, twoTone } from "./family/icons.ts";
import { files, stamp } from "./family/labels.ts";
import { cross, forward, triangle } from "./family/marks.ts";
import { bars } from "./family/moving.ts";
import { backdrop, drawn, scene } from "./family/scenes.ts";

const choice = 20;
const action = 24;

export default {
  // the list-kind chooser; `hightlight_` is the chosen row
  my_course: line("BookOpen", choice, dark),
  hide_course: line("PreviewCloseOne", choice, dark),
  expire_course: line("History", choice, dark),
  study_calendar: line("Calendar", choice, dark),
  hightlight_my_course: line("BookOpen", choice, orange),
  hightlight_hide_course: line("PreviewCloseOne", choice, orange),
  hightlight_expire_course: line("History", choice, orange),
  course_alter_icon: drawn("study/course_alter_icon"),
  course_calendar_icon: line("Calendar", 22, ink),
  course_more_icon: line("HamburgerButton", 22, ink),
  study_pop: onDisc("AllApplication", orange, 48),

  // a course and its lessons
  course_mark: twoTone("Comment", action),
  course_detail: twoTone("BookOpen", action),
  course_study: twoTone("FolderOpen", action),
  course_delete: line("Delete", choice, grey),
  course_recover_from_hide: line("PreviewOpen", 16, orange),
  course_ic_invalid: stamp("已失效", 64, grey),
  lesson_sound: scene([320, 180], "HeadsetOne"),
  course_download: line("Download", choice, grey),
  download_done: line("CheckOne", choice, orange),
  study_hidden: line("PreviewCloseOne", choice, grey),
  ic_down_arrow: triangle("down", [10, 6], peach),
  file_pdf: files.pdf,
  file_text: files.text,
  study_examLogo: twoTone("FileSuccess", action),
  study_checkExam: twoTone("DocSearch", action),
  study_enterExamination: twoTone("FileEditing", action),

  // the state of a live lesson
  ic_course_status_unstart: line("Time", 14, grey),
  ic_course_live_loading: bars(14, orange),
  ic_course_status_end: line("CheckOne", 14, grey),
  play_back_icon: line("Play", 14, orange),

  // the study calendar
  calendar_top_background: backdrop([375, 180], dawn, haze),
  add_calendar_icon: line("Plan", 22, ink),
  calendar_more_icon: line("More", choice, grey),
  calendar_time_icon: line("Time", 14, grey),
  course_item_time: line("Time", 16, grey),

  // dialogs
  comment_alert_icon: twoTone("Comment", action),
  certification_back_icon: drawn("study/certification_back_icon"),
  certification_arrow_icon: forward(orange),
  qrcode_top: scene([210, 124], "TwoDimensionalCode"),
  study_lowershelf: scene([262, 210], "Box"),
  course_alert_close: cross(16, grey),
  study_close: onVeil("Close", 22),
  public_ic_upgrade_close: line("CloseOne", 30, white),
};
