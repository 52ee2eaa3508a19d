/*
 * Builds the course pictures on import: tags, ribbons, flash sale grounds, lesson states and empty
 * pages. Entries are SVG strings except `ic_course_live_loading`, which `bars` returns as frames
 * with a delay, so a user of the table must handle both forms of `Picture`. `drawn` reads its SVG
 * from disk during the import and throws if the file is missing.
 */
import { blue, cream, gold, grey, orange, pale, red, violet, white } from "./family/colours.ts";
import { line, solid } from "./family/icons.ts";
import { files, ribbon, tag } from "./family/labels.ts";
import { chevron, cross, forward, sorter, strokes } from "./family/marks.ts";
import { bars } from "./family/moving.ts";
import { backdrop, drawn, scene } from "./family/scenes.ts";

/**
 * Tag text takes the smaller of 0.66 of the height and an equal share of the width less 4: 课程包 on
 * [42, 18] gets min(11.88, 12.67) = 11.88. `sorter` takes the upper colour first, so the three
 * sort icons light neither arrowhead, the upper one and the lower one. `icon_flash_sale_price`
 * turns the default tag round, red on white.
 */
export default {
  // tags before a title
  ic_tag_coupon: tag("券", [19, 18]),
  ic_tag_discount: tag("联", [19, 18], violet),
  ic_tag_assemble: tag("拼", [19, 18], orange),
  certificate: tag("证", [19, 18], blue),
  ic_tag_time_discount: tag("限", [19, 18], "#E8436A"),
  ic_union_discount: tag("联报", [30, 18], violet),
  ic_package_course: tag("课程包", [42, 18], orange),
  chapter_test: tag("试听", [28, 14], orange),

  // marks on the corner of a cover or a row
  icon_limit_time: ribbon("限时购", [49.5, 49], "left"),
  ic_sign_up: ribbon("已报名", [45, 34.5], "right", orange),

  // the flash sale
  image_flash_sale_price_bg: backdrop([375, 64], "#FF5D2B", "#FF8A3C"),
  icon_flash_sale_price: tag("限时购", [44, 18], white, red),
  ic_group_buy_left_time: line("Time", 14, white),
  ic_group_step: forward(),
  bg_coupon_small: drawn("course/bg_coupon_small"),
  discount_bottom: chevron("down", [12, 7], grey),

  // the state of a live lesson
  ic_course_status_unstart: line("Time", 14, grey),
  ic_course_live_loading: bars(14, orange),
  ic_course_status_end: line("CheckOne", 14, grey),
  ic_course_end_info: line("Info", 14, grey),
  ic_live_un_start: line("Time", 11, white),
  ic_live_inprogress: strokes("M2 6.5V9.5M5.5 2V9.5M9 4.5V9.5", 11, white, 1.8),
  ic_live_end: line("CheckOne", 11, white),
  ic_live_end_1: line("CheckOne", 11, grey),

  icon_sort_price_one: sorter(pale, pale),
  icon_sort_price_two: sorter(orange, pale),
  icon_sort_price_three: sorter(pale, orange),
  ic_item_service: line("CheckOne", 14, orange),
  ic_reminder: line("Remind", 13, orange),
  question: line("Help", 16, grey),
  pdf_logo: files.pdf,
  vip_logo: solid("Crown", 20, gold, cream),
  vip_go: forward(gold),
  delete: line("Delete", 18, grey),
  ic_union_cart: line("Shopping", 22, white),
  delete_small: cross(10, grey, 1.2),

  empty_page: scene([295, 150], "DocSearch"),
  empty_find: scene([262, 152], "Box"),
};
