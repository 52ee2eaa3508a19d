/*
 * Gives two pictures, one composed of a disc filling its canvas of 32 and a smaller glyph.
 */
import { canvas } from "./family/canvas.ts";
import { orange, peach } from "./family/colours.ts";
import { disc, glyph } from "./family/icons.ts";
import { forward } from "./family/marks.ts";

export default {
  icon_teacher_more: canvas(
    32,
    disc(32, peach),
    glyph("More", 32, 20, [orange, orange, orange, orange]),
  ),
  right_arrow: forward(),
};
