import { grey, orange, violet } from "./family/colours.ts";
import { line, twoTone } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { tickedDisc } from "./family/marks.ts";
import { drawn, scene, success } from "./family/scenes.ts";

export default {
  ic_filter: line("Filter", 14, grey),
  ic_filter_hover: line("Filter", 14, orange),
  ic_lianbao: tag("联报", [28, 16], violet),
  icon_order_detail_address: line("Edit", 18, grey),
  ic_logistics: twoTone("Truck", 24),
  logistic: tickedDisc(16, orange),

  bg_header: drawn("order/bg_header"),
  bg_empty: scene([289, 180], "Box"),
  ic_refund_success: success([200, 150]),
};
