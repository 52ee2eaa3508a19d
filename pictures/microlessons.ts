import { cream, gold, grey } from "./family/colours.ts";
import { tag } from "./family/labels.ts";
import { chevron } from "./family/marks.ts";

export default {
  ic_small_video_discount: tag("会员价", [50, 15], cream, gold),
  ic_vip_discount_video: tag("会员价", [50, 15], cream, gold),
  ic_video_arrow_down: chevron("down", [12, 7], grey),
  ic_video_arrow_up: chevron("up", [12, 7], grey),
};
