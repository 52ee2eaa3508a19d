import { canvas } from "./family/canvas.ts";
import { grey, orange, white } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { ring } from "./family/marks.ts";
import { book, drawn, scene, signature } from "./family/scenes.ts";

export default {
  search: line("Search", 18, grey),
  search_poral_icon: drawn("search_portal/search_poral_icon"),
  frame: scene([345, 215], "School"),
  left_star_icon: drawn("star_left"),
  right_star_icon: drawn("star_right"),

  // marks in the footer; the first is also shown square
  public_ic_slogan_logo: canvas([15, 10], `<svg viewBox="6 12 36 26">${book(orange, white)}</svg>`),
  public_ic_sorvalune_saas: ring(10, orange, white, 3),
  search_app_logo_icon: signature("Sorvalune校", [97, 20]),
};
