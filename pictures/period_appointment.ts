import { dark, orange } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { chevron } from "./family/marks.ts";
import { success } from "./family/scenes.ts";

export default {
  last_week: chevron("left", [6.5, 11], dark),
  next_week: chevron("right", [6.5, 11], dark),
  submit_success: success(180),
  warning: line("Attention", 14, orange),
};
