/*
 * Builds coupon and group tags and the entries of a home floor as SVG strings; the two star
 * drawings are read from disk on import.
 */
import { orange } from "./family/colours.ts";
import { twoTone } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { forward } from "./family/marks.ts";
import { drawn } from "./family/scenes.ts";

/**
 * `icon_coupon` keeps the default red ground.
 */
export default {
  icon_coupon: tag("券", [17.5, 16]),
  icon_spell: tag("拼", [19, 18], orange),

  // the entries of a home floor
  icon_floor_info_one: twoTone("Comments", 32),
  icon_floor_info_two: twoTone("Plan", 32),
  icon_floor_info_three: twoTone("ShoppingBag", 32),
  icon_floor_info_arrow: forward(),
  icon_floor_info_left: drawn("star_left"),
  icon_floor_info_right: drawn("star_right"),
};
