import { blue, dark, grey, orange } from "./family/colours.ts";
import { line, twoTone } from "./family/icons.ts";
import { files } from "./family/labels.ts";
import { chevron } from "./family/marks.ts";

export default {
  // the state of a lesson
  will: line("Time", 14, grey),
  doing: line("Play", 14, orange),
  finish: line("CheckOne", 14, grey),
  cancel: line("CloseOne", 14, grey),

  file_doc_icon: files.word,
  file_xlsx_icon: files.excel,
  file_ppt_icon: files.slides,
  file_pdf_icon: files.pdf,
  file_txt_icon: files.text,
  file_mp3_icon: files.sound,
  flle_vidoe_icon: files.video,
  file_default_icon: files.unknown,
  chat_fileIcon: line("Paperclip", 16, blue),

  calendarlist_time: line("Time", 14, grey),
  ic_schedule_message: line("Comment", 20, dark),
  more: line("More", 20, grey),
  outline_arrow_up: chevron("up", [12, 7], grey),
  outline_arrow_down: chevron("down", [12, 7], grey),
  period_contract_icon: twoTone("Agreement", 40),
};
