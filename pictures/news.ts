import { grey, orange } from "./family/colours.ts";
import { line, solid } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { chevron, cross, tick } from "./family/marks.ts";

export default {
  icon_news_like: solid("GoodTwo", 18, orange),
  icon_news_un_like: line("GoodTwo", 18, grey),
  icon_news_comment: line("Comment", 18, grey),
  icon_news_look_yes: solid("GoodTwo", 23, orange),
  icon_news_look_no: line("GoodTwo", 23, grey),

  // comments
  ic_video_arrow_down: chevron("down", [12, 7], grey),
  ic_video_arrow_up: chevron("up", [12, 7], grey),
  ic_pad_video_comment: line("Comment", 16, grey),
  ic_pad_video_report: line("MoreOne", 16, grey),
  ic_video_top: tag("顶", 16, orange),
  ic_video_close: cross(13, grey),
  select: tick(16, orange),
};
