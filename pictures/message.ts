import { blue, green, orange, violet } from "./family/colours.ts";
import { line, onDisc } from "./family/icons.ts";

export default {
  // the categories
  ic_course: onDisc("BookOpen", orange, 40),
  ic_schedule: onDisc("Schedule", blue, 40),
  ic_schedule2: onDisc("Schedule", blue, 40),
  ic_system: onDisc("Remind", "#F2793A", 40),
  ic_order: onDisc("Bill", green, 40),
  ic_oto: onDisc("Appointment", violet, 40),
  ic_video_message: onDisc("Comment", "#29A9C4", 40),
  ic_course_message: onDisc("Star", "#F7B52C", 40),

  clear_read: line("Clear", 19, orange),
  ic_link: line("LinkOne", 10, orange),
};
