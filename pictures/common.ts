/*
 * Gives the shared pictures by name, nearly all of them built on the spot from a shape, a size and
 * a colour. The helpers know nothing of the names, so one drawing can serve several, and a state
 * such as chosen or not chosen is mostly a matter of another colour or direction. A size is one
 * number for a square picture or a pair with the width first: a chevron pointing up is [12, 7],
 * one pointing left [9.5, 17].
 */
import { blue, green, grey, ink, orange, pale, red, white } from "./family/colours.ts";
import { line, onDisc, onVeil, solid, twoTone } from "./family/icons.ts";
import { files, tag } from "./family/labels.ts";
import {
  chevron,
  cross,
  dot,
  forward,
  ring,
  sorter,
  star,
  tick,
  tickedDisc,
  triangle,
} from "./family/marks.ts";
import { pulse } from "./family/moving.ts";
import { drawn, mark } from "./family/scenes.ts";

/**
 * The keys are what users of the pictures depend on, so odd spellings such as ic_sort_defualt and
 * ic_file_unkonw have to stay as long as something asks for them. The gallery asks for
 * module_common_icon_coupon and module_common_ic_share_init, which end in keys of this object.
 * Equal drawings under different names, such as icon_up and ic_filter_up, are separate entries:
 * changing one leaves the other as it was. In the sorter the first colour belongs to the upward
 * arrow and the second to the downward one, so pale twice means that no order is chosen.
 */
export default {
  // arrows
  back: chevron("left", [9.5, 17], ink, 1.8),
  return_back: line("ArrowLeft", [11, 10], white),
  ic_back_init: onVeil("Left", 25),
  go: forward(),
  ic_arrow_right: chevron("right", [5, 9.29], grey, 1.2),
  ic_filter_up: chevron("up", [12, 7], grey),
  ic_filter_down: chevron("down", [12, 7], grey),
  icon_up: chevron("up", [12, 7], grey),
  icon_drop: chevron("down", [12, 7], grey),
  course_detail_comment_down: chevron("down", [12, 7], grey),
  dropup_arrow: triangle("up", [10, 6], grey),
  dropdown_arrow: triangle("down", [10, 6], grey),
  ic_menu_un_select: triangle("down", [10, 6], pale),
  ic_menu_select: triangle("up", [10, 6], orange),
  ic_menu_down_select: triangle("down", [10, 6], orange),
  ic_sort_defualt: sorter(pale, pale),
  ic_sort_up: sorter(orange, pale),
  ic_sort_down: sorter(pale, orange),

  // closing, deleting, choosing
  ic_close: cross(16, grey),
  ic_black_close: cross(16, ink),
  ic_player_close: cross(15, white),
  ic_img_close: onVeil("Close", 18),
  closeCommon: line("CloseOne", 30, white),
  homework_delete_icon: solid("CloseOne", 18, red),
  clear: line("Delete", 18, grey),
  ic_checked: tickedDisc(16, orange),
  ic_un_check: ring(16, grey),
  ic_checkbox_checked: tick(14, white),
  ic_filter_select: tick([19, 13], orange),
  menu_check: tick(16, orange),
  tip_choose: tick(16, orange),
  slider_normal_icon: ring(16, white, white),
  slider_thumb_icon: ring(26, orange, white),

  // what a button or a row is about
  ic_search: line("Search", 18, grey),
  search_icon: line("Search", 18, grey),
  ic_share: line("ShareThree", 25, ink),
  ic_share_init: onVeil("ShareThree", 25),
  ic_share_distribution: line("ShareThree", 20, white),
  ic_eye_open: line("PreviewOpen", 22, grey),
  ic_eye_close: line("PreviewClose", 22, grey),
  ic_info: line("Info", 16, grey),
  info: line("Info", 16, grey),
  img: line("Redo", 18, orange),
  icon_tab_select: line("AllApplication", 20, ink),
  ic_address: twoTone("Local", 24),
  ic_concat: twoTone("HeadsetOne", 23),
  ic_person_service: twoTone("HeadsetOne", 32),
  ic_camera: line("Camera", 28, grey),
  add_icon: line("Plus", 28, grey),
  upload_file_icon: twoTone("FolderUpload", 20),
  upload_image_icon: twoTone("AddPic", 20),
  ic_fingerprint: line("FingerprintTwo", 28, orange),
  icon_coupon: tag("券", [19, 18]),

  // stars of a rating
  icon_ques_collect: star(pale),
  icon_ques_collect_hover: star(orange),
  halfStar: star(orange, pale),

  // ways to share
  ic_wechat: onDisc("Comments", green),
  ic_other_wechat: solid("Comments", 24, green),
  ic_wechat_moment: onDisc("Peoples", "#54C1A5"),
  ic_qq: onDisc("MessageEmoji", blue),
  ic_qzone: onDisc("Planet", "#F7B52C"),
  ic_generating_code: onDisc("Pic", orange),
  save_download: onDisc("Download", orange),
  icon_copy_link: onDisc("LinkOne", "#8C93A8"),

  // kinds of file
  ic_file_word: files.word,
  ic_file_excel: files.excel,
  ic_file_ppt: files.slides,
  ic_file_pdf: files.pdf,
  ic_file_txt: files.text,
  ic_file_audio: files.sound,
  ic_file_video: files.video,
  ic_file_undefined: files.unknown,
  ic_file_unkonw: files.unknown,

  // videos
  ic_video_action: onVeil("PlayOne", 45),
  ic_player_play: onVeil("PlayOne", 50),
  ic_player_pause: onVeil("Pause", 50, 4),
  ic_player_volume_open: line("VolumeSmall", [20, 17], white),
  ic_player_volume_close: line("VolumeMute", [20, 17], white),

  // places without a picture of their own, and pages
  ic_head_default: drawn("common/ic_head_default"),
  empty: drawn("common/empty"),
  new_empty: drawn("common/new_empty"),
  ic_error: drawn("common/ic_error"),
  ic_error_copy: drawn("common/ic_error_copy"),
  ic_loading_back: drawn("common/ic_loading_back"),
  ic_tab_line: drawn("common/ic_tab_line"),
  dashed: drawn("common/dashed"),
  circular_point: dot(8, orange),
  play_middle: pulse(96),
  play_middle_bg: drawn("common/play_middle_bg"),
  play_middle_logo: mark(72),
};
