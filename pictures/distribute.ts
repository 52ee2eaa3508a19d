/*
 * Builds SVG strings for income, levels, invitations and withdrawals on import. Grounds come from
 * `backdrop`, which `card` and `banner` also clip to round corners. Icons on them are white, while
 * those elsewhere mostly carry the family's orange.
 */
import { blue, grey, orange, pale, red, white } from "./family/colours.ts";
import { line, onDisc, twoTone } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { dot, forward, ring, tick, tickedDisc, triangle } from "./family/marks.ts";
import { backdrop, banner, card, scene } from "./family/scenes.ts";

/**
 * One size gives these figures equal strokes, 1 + 28/32 = 1.875 thick.
 */
const stat = 28;

/** Dark enough for small white texts. */
const ember = "#D9600F";
/**
 * The lower end of the gradients; darker than `ember`, so the grounds deepen downwards.
 */
const coal = "#B8430A";

/**
 * `bg_withdraw` states its size twice, and both must agree or the clip won't fit the ground. The
 * three level marks are all 14 across: the current one has radius (14 - 4) / 2 = 5 and a stroke of
 * 4, so its outer edge still lies at 7. `bg_shop` passes its own two colours, where `bg_invite`
 * falls back to `sun` and `fire`.
 */
export default {
  // grounds under white text
  bg: backdrop([375, 116], ember, coal),
  bg_income: backdrop([375, 200], ember, coal),
  bg_level: backdrop([375, 84], ember, coal),
  bg_withdraw: card(backdrop([345, 130], ember, coal), [345, 130]),

  bg_invite: banner("邀请好友", "一起赚佣金", "PeoplePlus", [165, 106]),
  bg_shop: banner("推广商品", "分享得收益", "MallBag", [165, 106], "#7DB8F7", blue),

  // the figures of the centre
  ic_income: twoTone("FinancingOne", 24),
  ic_total_cumulative: twoTone("MallBag", stat),
  ic_total_income: twoTone("Finance", stat),
  ic_yesterday_income: twoTone("Time", stat),
  ic_seven_income: twoTone("TrendTwo", stat),
  ic_total_order: twoTone("TransactionOrder", stat),
  ic_total_customer: twoTone("Peoples", stat),
  ic_total_invite_order: twoTone("Bill", stat),
  ic_total_invite: twoTone("EveryUser", stat),
  ic_right_arrow: forward(white),
  ic_right_arrow1: forward(),
  ic_right_arrow_goods: forward(),

  // levels
  ic_level_before: tickedDisc(14, orange),
  ic_level_current: ring(14, orange, white, 4),
  ic_level_after: dot(14, pale),
  ic_rights_distribute: twoTone("ShareTwo", 32),
  ic_rights_invite: twoTone("EveryUser", 32),
  ic_distribute: onDisc("ShareOne", orange, 17),
  ic_person: line("User", 14, grey),
  ic_invite_friend: onDisc("PeoplePlus", orange, 40),
  ic_finger: line("FingerprintTwo", 24, orange),

  // withdrawals
  ic_choose_alipay: onDisc("Wallet", blue, 24),
  tag_alipay: onDisc("Wallet", blue, 44),
  ic_choosed: tick(16, orange),
  ic_choose_default: tag("默认", [30, 16], orange),
  ic_help: line("Help", 18, white),
  ic_info: line("Info", 14, orange),
  ic_withdraw_down: triangle("down", [10, 6], grey),
  icon_filter_down: triangle("down", [10, 6], grey),
  icon_withdraw_fail: line("Attention", 14, red),

  status_check: scene(150, "HourglassFull"),
  status_fail: scene(150, "FileFailed"),
};
