import { invite } from "./family/labels.ts";
import { forward } from "./family/marks.ts";

export default {
  ic_arrow_right: forward(),
  tip_add_address: invite("添加收货地址", [140, 34]),
};
