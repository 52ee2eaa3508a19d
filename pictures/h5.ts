import { grey } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { cross } from "./family/marks.ts";

export default {
  close: cross(18, grey),
  mobile: line("Iphone", 18, grey),
  code: line("Protect", 18, grey),
};
