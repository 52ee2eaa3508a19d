/*
 * Gives the clock-in pictures by name, from finished scenes down to small icons put together from
 * a disc and a glyph.
 */
import { canvas } from "./family/canvas.ts";
import { blue, fire, green, orange, peach, red, sun, white } from "./family/colours.ts";
import { disc, glyph, line, onDisc } from "./family/icons.ts";
import { verdict } from "./family/labels.ts";
import { backdrop, banner, card, drawn, scene, squareBanner } from "./family/scenes.ts";

/**
 * The size of withdraw is written twice, for the backdrop and for the card, and both should stay
 * equal.
 */
export default {
  banner: banner("天天打卡", "坚持学习，赢取奖金", "Trophy", [343, 90]),
  banner_wide: squareBanner("天天打卡", "坚持学习，赢取奖金", "Trophy", [804, 100]),
  withdraw: card(backdrop([345, 130], sun, fire), [345, 130]),

  step: drawn("clockin/step"),
  step_complete: drawn("clockin/step_complete"),
  right: verdict("回答正确", [72, 41], green),
  error: verdict("回答错误", [72, 41], red),
  avatar_more: canvas(24, disc(24, peach), glyph("More", 24, 16, [orange, orange, orange, orange])),

  alipay: onDisc("Wallet", blue),
  tips: line("Info", 16, white),
  empty: scene(80, "Plan"),
};
