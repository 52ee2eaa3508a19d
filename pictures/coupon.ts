/*
 * Builds coupon grounds and stamps as SVG strings on import.
 */
import { grey } from "./family/colours.ts";
import { stamp } from "./family/labels.ts";
import { ticket } from "./family/scenes.ts";

/**
 * The strip starts at 115 * 0.725 = 83.375; `false` picks greys.
 */
export default {
  coupon_back_icon: ticket([339, 115], 0.725),
  coupon_back_unused_icon: ticket([339, 115], 0.725, false),

  used_icon: stamp("已使用", 95, grey),
  coupon_expired_icon: stamp("已过期", 95, grey),
  tag_used: stamp("已使用", 45, grey),
  tag_pastdue: stamp("已过期", 45, grey),
};
