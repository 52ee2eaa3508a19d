import { cream, gold, pale } from "./family/colours.ts";
import { golden, solid } from "./family/icons.ts";
import { drawn, success } from "./family/scenes.ts";

export default {
  ic_avatar: drawn("common/ic_head_default"),
  ic_vip: solid("Crown", 19, gold, cream),
  ic_vip_expire: solid("Crown", 19, pale),
  tag_success: success(180),
  crown: solid("Crown", 108, cream, cream),

  // the privileges
  ic_rights_package: golden("Layers"),
  ic_rights_random: golden("MagicWand"),
  ic_rights_freedom: golden("Robot"),
  ic_rights_special: golden("TrendTwo"),
  ic_rights_wrong: golden("DocFail"),
  ic_rights_course: golden("BookOpen"),
  ic_right_course: golden("VideoOne"),
  ic_right_exam: golden("FileEditing"),
};
