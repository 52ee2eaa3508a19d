import { grey, orange } from "./family/colours.ts";
import { line, solid } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { cross } from "./family/marks.ts";

export default {
  ic_oto: tag("1对1", [31, 16], orange),
  ic_consult_center: line("Comments", 16, orange),
  ic_consultation: line("Edit", 16, orange),
  ic_tea_time: line("Time", 14, grey),
  ic_tea_like: solid("GoodTwo", 16, orange),
  ic_tea_no_like: line("GoodTwo", 16, grey),
  ic_tea_clear: line("Delete", 16, grey),
  pop_close: cross(16, grey),
};
