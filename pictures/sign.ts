import { dark, fire, sun, white } from "./family/colours.ts";
import { line, twoTone } from "./family/icons.ts";
import { chevron } from "./family/marks.ts";
import { backdrop, drawn } from "./family/scenes.ts";

export default {
  bg_img: backdrop([375, 280], sun, fire),
  bg_signed: drawn("sign/bg_signed"),
  close: line("CloseOne", 20, white),
  active: drawn("sign/active"),
  left: chevron("left", [6.5, 11], dark),
  right: chevron("right", [6.5, 11], dark),
  sign: twoTone("Plan", 32),
  sign_person: drawn("common/ic_head_default"),
};
