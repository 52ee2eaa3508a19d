/*
 * Gives the pictures of appointment records by name; the four action icons share one size, 18, so
 * they change together.
 */
import { dark, green, grey, orange } from "./family/colours.ts";
import { line, solid } from "./family/icons.ts";
import { scene } from "./family/scenes.ts";

const action = 18;

export default {
  ic_enter: line("Play", action, orange),
  ic_cancel: line("Edit", action, dark),
  icon_wechat: solid("Comments", action, green),
  ic_concat: line("HeadsetOne", action, dark),
  ic_time: line("Time", 14, grey),
  empty: scene([262, 152], "Appointment"),
};
