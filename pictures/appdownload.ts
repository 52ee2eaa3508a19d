import { blue } from "./family/colours.ts";
import { onDisc } from "./family/icons.ts";
import { drawn } from "./family/scenes.ts";

/** All stand on a dark veil, beside white text. */
export default {
  point: drawn("appdownload/point"),
  right: drawn("appdownload/right"),
  browser: onDisc("Earth", blue, 34),
};
