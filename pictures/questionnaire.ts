import { grey, orange, pale, red, white } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { box, chevron, cross, ring, star, strokes } from "./family/marks.ts";
import { scene, success } from "./family/scenes.ts";

export default {
  // where it stands
  no_start: scene(160, "Time"),
  pause: scene(160, "PauseOne"),
  end: scene(160, "DocSuccess"),
  success: success(160),
  commit_sucess: success(160),

  // answers
  icon_radio: ring(18, pale),
  icon_radio_check: ring(18, orange, white, 5),
  icon_checkbox: box(18, pale),
  icon_checkbox_checked: box(18, orange, orange),
  icon_star: star(pale),
  icon_star_check: star(orange),
  icon_down_arrow: chevron("down", [12, 7], grey),
  icon_delete: cross(10, grey, 1.2),
  icon_require: strokes("M4 1V7M1.4 2.5L6.6 5.5M6.6 2.5L1.4 5.5", 8, red, 1.3),

  // the kinds of text box
  icon_name: line("User", 16, grey),
  icon_mobile: line("Iphone", 16, grey),
  icon_mail: line("Mail", 16, grey),
  icon_id: line("IdCardH", 16, grey),
  icon_tips: line("Attention", 14, orange),
};
