// Written by `npm run pictures`.
export const version = "1835df09";

/** The pictures that move. */
export const moving: readonly string[] = [
  "module_common_play_middle",
  "module_course_ic_course_live_loading",
  "module_group_loading",
  "module_practise_click",
  "module_study_ic_course_live_loading",
];
