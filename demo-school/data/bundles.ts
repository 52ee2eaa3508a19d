/*
 * Fills three tables of what is sold as a bundle (classes, course packages and lesson packs) and
 * returns them together. Each table has its own local helper, which lays the given fields over a
 * full set of defaults, so an entry names only what differs from them. The long text comes in as
 * `about` and is stored after `richText` has turned it into the field of that record. Ids are
 * written by hand and serve as keys, and time limits are counted from the given clock, so the
 * tables are built anew on each call.
 */
import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

/** A class bundles courses, teachers and a head teacher. */
export interface TrainingClass {
  id: number;
  name: string;
  cover_image: string;
  marketing_language: string;
  introduction: string;
  /**
   * Two to a class in the entries below: one from 11 to 16, then one from 21 to 23. The first
   * takes its values from the same range as `classify_id` of a package.
   */
  attr_val_ids: number[];
  grade_name: string;
  course_ids: number[];
  teacher_ids: number[];
  /** Names. */
  head_teachers: string[];
  /** The picture of its timetable. */
  schedule_image: string;
  /** Leads into its group chat; without it there is a code to scan. */
  chat_link: string;
  price: number;
  /**
   * 0 where there is no earlier price to show; where it is given it lies above `price`, as 139800
   * does above 98000.
   */
  underlined_price: number;
  is_discount: number;
  is_join_spell: number;
  student_num: number;
  sales_base: number;
  /** Places. */
  compilation_num: number;
  /** 2 when only the customer service sells it. */
  buy_online_switch: number;
  /** 1 for ever, 2 until `valid_time`. */
  valid_type: number;
  /**
   * Goes with `valid_type`: the entries with type 1 set it to 0 themselves, because the default is
   * a time 300 days ahead.
   */
  valid_time: number;
  /** Whoever buys it has a contract to sign. */
  has_contract: boolean;
  /** Only running classes are for sale. A closed one is closed to its learners, too. */
  state: "running" | "done" | "closed";
  commission: number;
}

export interface CoursePackage {
  id: number;
  package_name: string;
  cover_img: string;
  /** A direction of the first attribute. */
  classify_id: number;
  course_ids: number[];
  price: number;
  /**
   * Where an entry gives it, it is at or above `price`: package 301 costs 25800 against 29800
   * here.
   */
  sale_money: number;
  sales_num: number;
  stock: number;
  /** 1 on sale, 2 taken off, 3 not yet on sale. */
  status: number;
  course_service: { name: string; description: string }[];
  detail: string;
}

/** Lesson hours with a teacher, bought in advance. */
export interface LessonPack {
  id: number;
  name: string;
  cover_img: string;
  /** 1 one-to-one, 2 one-to-many, 3 class. */
  sign_type: number;
  /** 1 online, 2 face to face. */
  teaching_type: number;
  sale_price: number;
  original_price: number;
  sales_num: number;
  sales_base: number;
  /**
   * Equals the sum of `class_hours` in `pack_item`, as 12 + 8 = 20 for pack 401. Nothing computes
   * it, so change both together.
   */
  pack_num: number;
  /** 0 sold out; null for what the app doesn't sell. */
  is_stock: number | null;
  status: number;
  classify_name: string;
  grade_name: string;
  pack_item: { sub_name: string; class_hours: number }[];
  /** 1 for hours that never lapse, 2 for hours to be spent between the two times. */
  dispatch_type: number;
  dispatch_start_time: number;
  dispatch_end_time: number;
  /** Whom to ask before buying; none without a picture. */
  consult_image: string;
  consult_title: string;
  consult_brief: string;
  content_detail: string;
  commission: number;
}

/**
 * One array shared by every package that brings no `course_service` of its own; changing it in
 * place would change all of those packages at once.
 */
const PACKAGE_SERVICE = [
  { name: "答疑无忧", description: "包内每门课都有老师答疑，工作日两小时内回复。" },
  { name: "七天可退", description: "七天内且每门课的进度都不超过 10%，可申请全额退款。" },
];

export function bundleData(clock: Clock) {
  const classes: Record<string, TrainingClass> = {};
  // Stores one class under its id. The defaults come first and `rest` last, so whatever an entry
  // gives wins, and lists are replaced, not joined. `name` has no default and is therefore
  // required by the type. A second call with the same id would replace the first class.
  const addClass = (
    id: number,
    fields: Partial<TrainingClass> & { name: string; about: string },
  ) => {
    // `about` is no field of a class, so it is taken out here; left in, the spread below would
    // carry the raw text into the record.
    const { about, ...rest } = fields;
    classes[id] = {
      id,
      cover_image: media(`class-${id}.jpg`),
      marketing_language: "",
      introduction: richText(about),
      attr_val_ids: [],
      grade_name: "零基础",
      course_ids: [],
      teacher_ids: [],
      head_teachers: ["周晓棠"],
      schedule_image: "",
      chat_link: "",
      price: 0,
      underlined_price: 0,
      is_discount: 0,
      is_join_spell: 0,
      student_num: 0,
      sales_base: 0,
      compilation_num: 200,
      buy_online_switch: 1,
      valid_type: 2,
      valid_time: clock.at(300),
      has_contract: false,
      state: "running",
      commission: 5000,
      ...rest,
    };
  };
  addClass(201, {
    name: "初级会计全科无忧班",
    marketing_language: "两科同步，班主任每天陪学",
    attr_val_ids: [11, 21],
    course_ids: [101, 102, 103],
    teacher_ids: [1, 4],
    price: 98000,
    underlined_price: 139800,
    student_num: 168,
    about: `# 一次报名，两科通关
      三门课程打包学，每周两次班级答疑，考前四周每天一套小测。没过？明年免费跟读。`,
  });
  addClass(202, {
    name: "教资笔面通关班",
    marketing_language: "从报名到领证，一站陪到底",
    attr_val_ids: [12, 21],
    course_ids: [104, 105, 117],
    teacher_ids: [3, 7],
    price: 188000,
    underlined_price: 243900,
    is_join_spell: 1,
    student_num: 126,
    has_contract: true,
    about: `# 笔试、普通话、面试一条龙
      报名材料有人帮你核对，笔试后两周进入面试小班，领证前班主任一直都在。`,
  });
  addClass(203, {
    name: "省考上岸特训营",
    marketing_language: "行测提速，申论逐句改",
    attr_val_ids: [13, 22],
    course_ids: [106, 107],
    teacher_ids: [2],
    price: 79900,
    underlined_price: 109800,
    is_discount: 1,
    student_num: 92,
    about: `# 六十天，练够两千题
      早晨行测限时，晚上申论批改，每个周日全真模考并公布排名。`,
  });
  // Free and without end. `commission` has to be set to 0 here because the default is 5000, and
  // `valid_time` because the default would give it a last day.
  addClass(204, {
    name: "数据分析师成长班",
    marketing_language: "从 Excel 到 Python，三个月转岗",
    attr_val_ids: [16, 21],
    course_ids: [110, 111],
    teacher_ids: [4, 8, 1, 2],
    chat_link: "https://work.weixin.qq.com/ca/heyu-shuju",
    price: 0,
    student_num: 12860,
    compilation_num: 20000,
    valid_type: 1,
    valid_time: 0,
    commission: 0,
    about: `# 公益班，免费加入
      和一万两千多名同学一起打卡，完成六个真实数据项目。`,
  });
  // The list of head teachers replaces the default one, so the usual name is repeated beside the
  // second. The files in `classLife.ts` and three of its announcements belong to this class, by
  // its id.
  addClass(205, {
    name: "新教师试讲陪练班",
    marketing_language: "小班上台，名师点评",
    attr_val_ids: [12, 23],
    grade_name: "冲刺",
    course_ids: [105, 130],
    teacher_ids: [3, 7],
    head_teachers: ["周晓棠", "许一鸣"],
    schedule_image: media("timetable-205.jpg"),
    price: 168000,
    underlined_price: 218000,
    student_num: 36,
    compilation_num: 40,
    about: `# 每个人都要上台
      四十人分成五组，每周两次试讲，讲完当场听到评语，第二天拿到自己的录像。`,
  });
  // Full: `student_num` and `compilation_num` are both 20. `state` stays "running", so only the
  // two numbers tell that no place is left.
  addClass(206, {
    name: "申论小班批改营·第八期",
    marketing_language: "二十人，一篇改到底",
    attr_val_ids: [13, 23],
    grade_name: "冲刺",
    course_ids: [107],
    teacher_ids: [2],
    price: 59900,
    underlined_price: 79900,
    student_num: 20,
    compilation_num: 20,
    about: `# 每周两篇，逐句批改
      二十个名额，已经坐满。第九期下月开始报名。`,
  });
  // The empty `grade_name` is needed to get rid of the default grade; leaving the field out would
  // bring it back.
  addClass(207, {
    name: "企业财务内训班",
    marketing_language: "按公司的账本备课",
    attr_val_ids: [11, 22],
    grade_name: "",
    course_ids: [103, 102],
    teacher_ids: [1],
    price: 680000,
    student_num: 64,
    buy_online_switch: 2,
    valid_type: 1,
    valid_time: 0,
    about: `# 先聊需求，再定课表
      请联系客服，告诉我们人数和行业，三天内给出方案。`,
  });
  // Ended three days ago by `valid_time`, while `state` keeps its default "running". Whoever wants
  // to know whether a class is over has to look at both.
  addClass(208, {
    name: "教资面试集训·春季班",
    attr_val_ids: [12, 23],
    grade_name: "冲刺",
    course_ids: [105],
    teacher_ids: [3],
    price: 128000,
    student_num: 88,
    valid_time: clock.at(-3),
    about: "# 本期已经结束",
  });
  addClass(209, {
    name: "表格提速训练营·第一期",
    attr_val_ids: [16, 21],
    grade_name: "",
    course_ids: [111],
    student_num: 320,
    valid_type: 1,
    valid_time: 0,
    state: "done",
    about: "# 第一期已经结业\n回放长期有效。",
  });
  addClass(210, {
    name: "Python 早鸟班",
    attr_val_ids: [16, 21],
    course_ids: [110],
    student_num: 45,
    valid_type: 1,
    valid_time: 0,
    state: "closed",
    about: "# 已由数据分析师成长班代替",
  });

  const coursePackages: Record<string, CoursePackage> = {};
  // Works as `addClass` does, but the type does not ask for `package_name`: an entry without it
  // gets an empty name. An entry without `classify_id` falls under 11, as 303, 304 and 307 do.
  const addPackage = (id: number, fields: Partial<CoursePackage> & { about: string }) => {
    const { about, ...rest } = fields;
    coursePackages[id] = {
      id,
      package_name: "",
      cover_img: media(`package-${id}.jpg`),
      classify_id: 11,
      course_ids: [],
      price: 0,
      sale_money: 0,
      sales_num: 0,
      stock: 999,
      status: 1,
      course_service: PACKAGE_SERVICE,
      detail: richText(about),
      ...rest,
    };
  };
  addPackage(301, {
    package_name: "办公效率三件套：Excel、Python 与简历",
    classify_id: 16,
    course_ids: [110, 111, 122],
    price: 25800,
    sale_money: 29800,
    sales_num: 1860,
    about: "# 三门课，一杯奶茶的差价\n先把表格做顺，再让代码替你做表，最后把这些写进简历。",
  });
  addPackage(302, {
    package_name: "准教师成长包：笔试、普通话与硬笔字",
    classify_id: 12,
    course_ids: [104, 117, 118],
    price: 72800,
    sale_money: 79800,
    sales_num: 946,
    about: "# 站上讲台前要练的三件事\n笔试全程班，加上每天十二分钟的跟读和十分钟的练字。",
  });
  addPackage(303, {
    package_name: "财务新人上岗包",
    course_ids: [103, 102, 111],
    price: 49900,
    sale_money: 59600,
    sales_num: 2310,
    about: "# 入职第一个月不慌\n出纳实操、税法常识和表格技巧，正好够用。",
  });

  addPackage(304, {
    package_name: "财务求职包：经济法与求职辅导",
    course_ids: [102, 127],
    price: 45900,
    sale_money: 59700,
    sales_num: 318,
    about: "# 学完就投简历\n经济法考点串讲，加上一份能过筛选的简历和一次模拟面试。",
  });
  // Both prices are 19900, so nothing is saved, and the empty `course_service` keeps the shared
  // promises away from this package.
  addPackage(305, {
    package_name: "自学起步包：Python 与时间管理",
    classify_id: 16,
    course_ids: [110, 125],
    price: 19900,
    sale_money: 19900,
    sales_num: 704,
    course_service: [],
    about: "# 先有时间，再学技能\n一张周清单，配一门从零开始的编程课。",
  });
  // Sold out through `stock` alone; `status` stays at 1, so being on sale does not mean that there
  // is one left to buy.
  addPackage(306, {
    package_name: "省考百日双科包",
    classify_id: 13,
    course_ids: [106, 107],
    price: 69900,
    sale_money: 89800,
    sales_num: 500,
    stock: 0,
    about: "# 五百份，已经售完\n行测和申论，一百天一起练。",
  });
  // Uses the picture of package 303 in place of the default, which would be `package-307.jpg`. It
  // gives no `sale_money`, which therefore stays 0.
  addPackage(307, {
    package_name: "财务新人上岗包（2025 版）",
    cover_img: media("package-303.jpg"),
    course_ids: [103, 102],
    price: 39900,
    status: 2,
    about: "# 已由新版代替",
  });

  const lessonPacks: Record<string, LessonPack> = {};
  // The same pattern for lesson packs. By default a pack is in stock, its hours never lapse, and
  // it has a picture for asking first; an entry must say so where one of these doesn't hold.
  const addPack = (id: number, fields: Partial<LessonPack> & { about: string }) => {
    const { about, ...rest } = fields;
    lessonPacks[id] = {
      id,
      name: "",
      cover_img: media(`pack-${id}.jpg`),
      sign_type: 1,
      teaching_type: 1,
      sale_price: 0,
      original_price: 0,
      sales_num: 0,
      sales_base: 0,
      pack_num: 1,
      is_stock: 1,
      status: 1,
      classify_name: "",
      grade_name: "不限基础",
      pack_item: [],
      dispatch_type: 1,
      dispatch_start_time: 0,
      dispatch_end_time: 0,
      consult_image: media("mp-poster.jpg"),
      consult_title: "想先聊聊？",
      consult_brief: "加老师微信，免费做一次学习诊断。",
      content_detail: richText(about),
      commission: 8000,
      ...rest,
    };
  };
  addPack(401, {
    name: "考研英语一对一·二十课时",
    sale_price: 398000,
    original_price: 480000,
    sales_num: 86,
    sales_base: 100,
    classify_name: "考研",
    pack_num: 20,
    pack_item: [
      { sub_name: "阅读", class_hours: 12 },
      { sub_name: "写作", class_hours: 8 },
    ],
    about:
      "# 按你的弱项排课\n先做一次九十分钟诊断，再由许老师排出二十节课的计划。时间自己约，提前六小时可改。",
  });
  // The empty `consult_image` switches off the asking that the default would offer; the default
  // title and brief remain in the record.
  addPack(402, {
    name: "Python 小组课·十课时",
    sign_type: 2,
    sale_price: 89000,
    original_price: 89000,
    sales_num: 214,
    classify_name: "职业技能",
    pack_num: 10,
    pack_item: [{ sub_name: "编程", class_hours: 10 }],
    consult_image: "",
    about: "# 四个人一位老师\n一起做一个小项目，代码当场改。",
  });
  // The one pack with `dispatch_type` 2, so the one that needs both times: its hours can be spent
  // from 20 days ago until 160 days ahead, a span of 180 days that includes today.
  addPack(403, {
    name: "教资试讲面授班课·八课时",
    sign_type: 3,
    teaching_type: 2,
    sale_price: 126000,
    original_price: 158000,
    sales_num: 73,
    classify_name: "教师资格",
    grade_name: "",
    dispatch_type: 2,
    dispatch_start_time: clock.at(-20),
    dispatch_end_time: clock.at(160),
    pack_num: 8,
    pack_item: [
      { sub_name: "试讲", class_hours: 6 },
      { sub_name: "答辩", class_hours: 2 },
    ],
    about: "# 走进真正的教室练\n有黑板、有讲台、有“学生”，在杭州和成都四个校区开课。",
  });
  addPack(404, {
    name: "申论面批一对一·六课时",
    sale_price: 168000,
    original_price: 198000,
    sales_num: 40,
    classify_name: "公考",
    pack_num: 6,
    pack_item: [{ sub_name: "申论", class_hours: 6 }],
    is_stock: 0,
    about: "# 本季名额已满\n每节课批改一篇，当面讲透。",
  });
  // `null` has to be written out, since a missing `is_stock` becomes 1. It differs from the 0 of
  // pack 404, so a plain test for falsy would mix up the two.
  addPack(405, {
    name: "企业团队写作课·十二课时",
    sign_type: 3,
    teaching_type: 2,
    sale_price: 268000,
    classify_name: "职业技能",
    pack_num: 12,
    pack_item: [{ sub_name: "写作", class_hours: 12 }],
    is_stock: null,
    about: "# 只向签约企业开放\n课时由公司统一发放。",
  });
  // No longer sold, which only `status` tells: `is_stock` is still 1 by default.
  addPack(406, {
    name: "普通话一对一·五课时",
    sale_price: 49900,
    classify_name: "教师资格",
    pack_num: 5,
    pack_item: [{ sub_name: "普通话", class_hours: 5 }],
    status: 2,
    about: "# 已停售",
  });

  return { classes, coursePackages, lessonPacks };
}
