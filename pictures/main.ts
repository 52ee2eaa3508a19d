import { dawn, grey, ink, orange, page, white } from "./family/colours.ts";
import { line, solid, twoTone } from "./family/icons.ts";
import { chevron, cross, forward } from "./family/marks.ts";
import { backdrop, drawn, mark } from "./family/scenes.ts";

const menu = 32;
const bar = 22;

export default {
  // the menu of the personal centre
  ic_myclass: twoTone("Blackboard", menu),
  ic_schedule: twoTone("Schedule", menu),
  ic_homework: twoTone("NotebookAndPen", menu),
  ic_exam: twoTone("DocSuccess", menu),
  ic_public_exam: twoTone("FileEditing", menu),
  ebook_icon: twoTone("BookOpen", menu),
  ic_order: twoTone("TransactionOrder", menu),
  ic_coupon: twoTone("Coupon", menu),
  ic_study_card: twoTone("BankCard", menu),
  ic_gold: twoTone("Finance", menu),
  ic_download: twoTone("FolderDownload", menu),
  ic_community: twoTone("Planet", menu),
  certificate: twoTone("Certificate", menu),
  ic_certificate: twoTone("Certificate", menu),
  ic_clockin: twoTone("Plan", menu),
  ic_distribution: twoTone("EveryUser", menu),
  ic_message: twoTone("Remind", menu),
  ic_address: twoTone("Local", menu),
  ic_service: twoTone("HeadsetOne", menu),
  ic_consult: twoTone("Comments", menu),
  ic_switch_school: twoTone("School", menu),

  // kinds of order
  ic_course_order: twoTone("PlayTwo", menu),
  ic_classes_order: twoTone("Peoples", menu),
  ic_book_order: twoTone("Book", menu),
  ic_paper_order: twoTone("FileSuccess", menu),
  ic_period_order: twoTone("AlarmClock", menu),
  ic_appoint_order: twoTone("Appointment", menu),
  ic_vip_order: twoTone("Crown", menu),

  // settings and the head of the personal centre
  ic_settings: line("SettingTwo", 24, ink),
  ic_set_pwd: twoTone("Lock", 24),
  ic_protect_eyes: twoTone("PreviewOpen", 24),
  ic_sign: solid("Plan", 16, white, orange),
  ic_un_login_head: drawn("common/ic_head_default"),
  bg_person_info: backdrop([375, 210], dawn, page),
  ic_right_arrow: forward(),
  go: forward(),
  ic_down: chevron("down", [12, 7], grey),
  close: cross(16, grey),

  // the home page; `_black` stands on a light bar
  icon_home_search: line("Search", bar, white),
  icon_home_search_black: line("Search", bar, ink),
  icon_home_task: line("Plan", bar, white),
  icon_home_task_black: line("Plan", bar, ink),
  icon_home_mail: line("Remind", bar, white),
  icon_home_mail_black: line("Remind", bar, ink),
  icon_home_down: chevron("down", [10, 6], white, 1.5),
  icon_home_down_black: chevron("down", [10, 6], ink, 1.5),
  icon_home_select: drawn("main/icon_home_select"),
  icon_home_select_black: drawn("main/icon_home_select_black"),
  icon_home_divide_bg: drawn("main/icon_home_divide_bg"),
  icon_home_floor: twoTone("Bookshelf", 24),
  home_customer_icon: line("HeadsetOne", [31, 24], white),
  magnifier: line("Search", bar, grey),
  task: line("Plan", bar, grey),
  mail: line("Remind", bar, grey),
  ic_home_miniprogram: twoTone("System", menu),
  ic_mini_program_top: twoTone("System", 44),
  svl: mark(72),
  m: mark(24),
};
