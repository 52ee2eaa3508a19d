/*
 * Gives a single picture, an orange tick of size 16.
 */
import { orange } from "./family/colours.ts";
import { tick } from "./family/marks.ts";

export default {
  gou_icon: tick(16, orange),
};
