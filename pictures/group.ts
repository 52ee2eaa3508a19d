/*
 * Builds the pictures for group buying on import, mixing drawn files with generated icons, tags
 * and grounds. Missing drawings make the import fail.
 */
import { dawn, fire, haze, orange, red, sun, white } from "./family/colours.ts";
import { line, solid, twoTone } from "./family/icons.ts";
import { tag } from "./family/labels.ts";
import { waiting } from "./family/moving.ts";
import { backdrop, drawn } from "./family/scenes.ts";

/**
 * `loading` holds 12 frames of 100 ms, not a string like the rest. `return_back` fits its icon to
 * the shorter side, 10, leaving 0.5 free at the left and right.
 */
export default {
  // the learner's page
  bg: backdrop([375, 160], sun, fire),
  order: twoTone("TransactionOrder", 32),
  pay: twoTone("Wallet", 32),
  spell: twoTone("Peoples", 32),
  already: twoTone("Success", 32),
  love: solid("Like", 16, red),

  // one group
  detail_bg: drawn("group/detail_bg"),
  detail_title_left: drawn("star_left"),
  detail_title_right: drawn("star_right"),
  team_leader: tag("团长", [30, 15], orange),
  default_spell: drawn("group/default_spell"),
  join_item_bg: drawn("group/join_item_bg"),
  fingerprint: line("FingerprintTwo", 28, orange),
  loading: waiting([375, 812]),

  default_avatar: drawn("common/ic_head_default"),
  group_bg: backdrop([375, 160], dawn, haze),
  list_bg: backdrop([375, 160], dawn, haze),
  quan: tag("券", [19, 18]),
  return_back: line("ArrowLeft", [11, 10], white),
  thumb: solid("GoodTwo", 16, orange),
};
