import { fire, grey, sun } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { cross } from "./family/marks.ts";
import { backdrop, card, drawn, ticket } from "./family/scenes.ts";

export default {
  storeheader: backdrop([375, 126], sun, fire),
  detail: card(backdrop([345, 120], sun, fire), [345, 120]),
  bg_coupon_back_ground: ticket([339, 114], 0.69),
  icon_coupon_title: tag("券", [19, 18]),
  search: line("Search", 18, grey),
  close: cross(16, grey),
  avatar: drawn("common/ic_head_default"),
};
