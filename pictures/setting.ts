import { fire, grey, red, sun, white } from "./family/colours.ts";
import { line, solid, twoTone } from "./family/icons.ts";
import { backdrop, card, drawn, mark, scene } from "./family/scenes.ts";

export default {
  // real name
  certified: drawn("setting/certified"),
  certify_pass_bg: card(backdrop([365, 205], sun, fire), [365, 205]),
  certify_pass_protect: solid("Protect", [11, 14], white, fire),
  question_to_cs: line("HeadsetOne", 14, grey),

  default_logo_icon: mark(72),
  mobile: twoTone("Iphone", 44),
  warning: line("Caution", [13, 12], red),
  remove: scene([206, 140], "UserToUserTransmission"),
};
