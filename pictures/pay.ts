import { canvas } from "./family/canvas.ts";
import { blue, green, orange, pale, red } from "./family/colours.ts";
import { onDisc, solid, twoTone } from "./family/icons.ts";
import { invite } from "./family/labels.ts";
import { forward, ring, tickedDisc } from "./family/marks.ts";

export default {
  pay_wx: onDisc("Comments", green, 28),
  pay_zhifubao: onDisc("Wallet", blue, 28),
  icon_pay_success_wechat: solid("Comments", 24, green),
  pay_check: tickedDisc(20, orange),
  pay_no_check: ring(20, pale),

  address: twoTone("Local", 24),
  pay_address: invite("请选择收货地址", [150, 34]),
  purchase: forward(),

  // the seat in an exam room
  ic_offline_exam: twoTone("Blackboard", 20),
  ic_offline_select: tickedDisc(18, orange),
  ic_offline_unselect: ring(18, pale),
  ic_arrow_left_bottom: canvas([6, 5], `<path d="M0 0H6L0 5Z" fill="${red}"/>`),
};
