import {
  blue,
  cream,
  dark,
  dawn,
  gold,
  green,
  grey,
  haze,
  orange,
  pale,
  peach,
  red,
  white,
} from "./family/colours.ts";
import { line, onDisc, onVeil, solid, twoTone } from "./family/icons.ts";
import { stamp, tag, verdict } from "./family/labels.ts";
import {
  chevron,
  cross,
  dial,
  dot,
  forward,
  handle,
  node,
  ring,
  star,
  tickedDisc,
  triangle,
} from "./family/marks.ts";
import { tapping } from "./family/moving.ts";
import { backdrop, drawn, medal, scene } from "./family/scenes.ts";

const entrance = 56;
const tool = 22;

export default {
  // the practice home
  ic_random: onDisc("MagicWand", orange, entrance),
  ic_freedom: onDisc("Robot", blue, entrance),
  ic_paper: onDisc("Layers", green, entrance),
  ic_wrong: onDisc("DocFail", red, entrance),
  ic_collection: onDisc("Star", "#F7B52C", entrance),
  ic_today_work: twoTone("EditTwo", 40),
  ic_right: twoTone("ChartProportion", 40),
  line_other_icon: drawn("common/ic_tab_line"),
  ic_record: twoTone("History", 24),

  // records
  ic_record_random: twoTone("MagicWand", 20),
  ic_record_paper: twoTone("Layers", 20),
  ic_record_special: twoTone("TrendTwo", 20),
  icon_notes_freedom: twoTone("Robot", 20),
  ic_record_arrow_right: forward(orange),

  // the tree of chapters
  ic_tree_first_open: node("open", 0),
  ic_tree_first_close: node("close", 0),
  ic_tree_first_none: node("none", 0),
  ic_tree_second_open: node("open", 1),
  ic_tree_second_close: node("close", 1),
  ic_tree_second_none: node("none", 1),
  ic_tree_third_open: node("open", 2),
  ic_tree_third_close: node("close", 2),
  ic_tree_third_none: node("none", 2),
  ic_tree_four_open: node("open", 3),
  ic_tree_four_close: node("close", 3),
  ic_tree_four_none: node("none", 3),
  ic_tree_end: dot(8, peach),
  ic_tree_do: line("Edit", 16, orange),
  ic_right_enter: forward(),
  icon_last_time: tag("上次练习", [52, 16], "#FFF1DF", orange),

  // mistakes and favourites
  circle_wrong: dial(200, red),
  circle_collection: dial(200, orange),
  empty_wrong: scene([289, 180], "DocSuccess"),
  empty_collection: scene([289, 180], "CollectionFiles"),
  ic_arrow_down: triangle("down", [10, 6], grey),
  ic_option: line("SettingTwo", 20, dark),

  // papers and their prices
  ic_paper_item: twoTone("Layers", 24),
  ic_paper_item_arrow_right: forward(),
  deblocking: tag("已解锁", [48, 18], "#E8F6EE", green),
  vip_free: tag("会员免费", [72, 20], cream, gold),
  ic_vip_discount: tag("会员价", [52.5, 18], cream, gold),
  icon_exam_list_vip: tag("会员价", [52.5, 18], cream, gold),
  icon_member_discount: tag("会员价", [52.5, 18], cream, gold),
  ic_vip_tro: solid("Crown", 18, gold, cream),
  exam_arrow_ic: chevron("right", [5, 9], gold, 1.3),
  icon_roll_detail: twoTone("FileEditing", 24),
  icon_roll_detail_right: forward(orange),
  icon_paper_tro_left: drawn("star_left"),
  icon_paper_tro_right: drawn("star_right"),

  // answering: the tools
  icon_ques_collect: line("Star", tool, dark),
  icon_ques_collect_hover: solid("Star", tool, orange),
  icon_ques_card: line("GridNine", [21, 19], dark),
  icon_ques_wrong: line("Caution", tool, dark),
  icon_ques_remove: line("Delete", tool, dark),
  icon_ques_tag: line("Flag", tool, grey),
  icon_ques_tag_hover: solid("Flag", tool, orange),
  icon_ques_answer_remark: solid("Flag", 12, red),
  question_footer_mode: line("SettingTwo", tool, dark),
  exam_mode: line("Stopwatch", tool, dark),
  exam_mode_hover: line("Stopwatch", tool, orange),
  test_mode: line("EditTwo", tool, dark),
  test_mode_hover: line("EditTwo", tool, orange),
  icon_facility: star(pale, pale, 16),
  icon_facility_hover: star(orange, orange, 16),
  check: tickedDisc(18, orange),
  un_check: ring(18, pale),
  icon_ques_finger: handle(pale),
  icon_ques_finger_hover: handle(orange),
  click: tapping(100),
  ic_video_play: onVeil("PlayOne", 50),

  // the scratch pad, on a dark bar
  ic_draft: line("WritingFluently", tool, dark),
  ic_draft_close: cross(20, white),
  ic_draft_revoke: line("Undo", 20, white),
  ic_draft_recover: line("Redo", 20, white),
  ic_draft_clear: line("Clear", 20, white),

  // verdicts
  icon_ques_user_right: verdict("正确", [42, 24], green),
  icon_ques_user_error: verdict("错误", [42, 24], red),
  icon_ques_user_no_done: verdict("未作答", [52, 24], grey),
  exam_pass: stamp("已通过", 64, green),
  exam_notpass: stamp("未通过", 64, red),
  exam_wait: stamp("待批阅", 64, blue),
  exam_score: drawn("practise/exam_score"),

  // exams and ranks
  ic_exam_detail: backdrop([375, 273], dawn, haze),
  ic_exam_tip: line("Help", 14, grey),
  rectangle_exam: drawn("practise/rectangle_exam"),
  icon_rank: drawn("practise/icon_rank"),
  ic_champion: medal(1, 48),
  ic_runner_up: medal(2, 48),
  ic_list_champion: medal(1, 26),
  ic_list_runner_up: medal(2, 26),
  ic_third_winner: medal(3, 26),
  ic_nologin_avatar: drawn("common/ic_head_default"),
  bg_info: backdrop([375, 160], dawn, haze),

  // dialogs and the courses beside an analysis
  ic_subject_title: drawn("practise/ic_subject_title"),
  ic_subject_star: drawn("practise/ic_subject_star"),
  ic_subject_close: cross(15, grey),
  icon_practise_course: onDisc("VideoOne", orange),
  icon_course_more: forward(),
  icon_course_close: cross(16, grey),
  close: cross(16, grey),
};
