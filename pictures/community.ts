/*
 * Builds the pictures for writing posts, reading them and for groups, as one table of SVG strings.
 * The family helpers draw; the table fixes icon, colour and size in points. All of it is built on
 * import, where `drawn` reads its file synchronously, so a missing file makes the import fail.
 */
import { blue, green, grey, orange, red, violet, white } from "./family/colours.ts";
import { line, onDisc, onVeil, solid } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { chevron, forward, strokes } from "./family/marks.ts";
import { drawn } from "./family/scenes.ts";

/**
 * At 18 the strokes come out 1 + 18/32 = 1.5625 thick.
 */
const button = 18;
/**
 * `onDisc` makes the icon 0.56 of this, so 26.88 on a disc of 48.
 */
const choice = 48;

/**
 * Plain and active forms share `button`, so swapping them shifts nothing.
 */
export default {
  // what to post
  post: onDisc("EditTwo", orange, 66),
  text: onDisc("Text", orange, choice),
  img: onDisc("Pic", green, choice),
  camera: onDisc("Camera", blue, choice),
  video_select: onDisc("Film", violet, choice),
  video: onDisc("VideoOne", "#F2793A", choice),
  icon_community_close: line("CloseOne", 28, grey),
  upload_video: drawn("community/upload_video"),
  upload_delete: onVeil("Close", 18),

  // a post
  ic_like: line("GoodTwo", button, grey),
  ic_like_active: solid("GoodTwo", button, orange),
  ic_collect: line("Star", button, grey),
  ic_collect_active: solid("Star", button, orange),
  ic_comment: line("Comment", button, grey),
  ic_eye: line("PreviewOpen", button, grey),
  ic_like_comment: line("GoodTwo", 14, orange),
  icon_down: chevron("down", [12, 7], grey),
  ic_top: tag("置顶", [28, 17], red),
  ic_perfect: tag("精", [17, 17], orange),
  ic_tag_teacher: tag("老师", [29, 17], blue),
  ic_tag_assist: tag("助教", [29, 17], green),
  ic_tag_official: tag("官方", [29, 17], orange),
  ic_tag_master: tag("班主任", [40, 17], violet),

  // a group
  group_plus: strokes("M6 1.5V10.5M1.5 6H10.5", 12, white),
  icon_more: chevron("right", [7, 13], white),
  icon_fourm_right_arrow: forward(),
  close: line("CloseOne", 32, white),
};
