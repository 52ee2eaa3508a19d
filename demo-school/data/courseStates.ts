/*
 * Adds thirteen courses, 123 to 135, many of them in a special state: taken off, not yet on sale,
 * free, sold out, closed for enrolment or bound to a contract. They go through the `add` callback
 * of courses.ts, which also writes their lessons into the shared `lessons` record. The loop at the
 * end then changes the lessons of course 130 in place, so it has to run after that course was
 * added.
 */
import type { Clock } from "../clock.ts";
import type { CourseSheet, Lesson } from "./courses.ts";
import { media, richText } from "./media.ts";

/** Courses that show what can stand in the way of a purchase or of a lesson. */

const LIVE = 2;
const VIDEO = 5;
const FACE = 7;
const AUDIO = 8;
const PICTURE = 10;
/**
 * Found only here, while the numbers above repeat those in courses.ts and must stay equal to them.
 * This file takes only types from there, so the two do not import each other in a circle at run
 * time.
 */
const TWO_TEACHERS = 16;

/**
 * `add` must write into the same `lessons` object that is passed here. With a different record the
 * loop at the end would find nothing and skip its eight changes without an error.
 */
export function addCoursesInEveryState(
  clock: Clock,
  lessons: Record<string, Lesson>,
  add: (id: number, sheet: CourseSheet) => void,
) {
  // Taken off sale by `status` 2, but `is_go_to_study` is left unset, so owners can go on
  // learning. Course 135 sets it to 0 and is closed to them as well.
  add(123, {
    title: "手机摄影入门（2023 版）",
    teacher_ids: [8],
    attr_val_ids: [17, 21],
    price: 9900,
    status: 2,
    sales_num: 3140,
    kind: VIDEO,
    minutes: 14,
    about: "# 已由新版《短视频剪辑与账号运营》代替\n老学员可以继续学习。",
    outline: { 拍好一张照片: "对焦和曝光\n构图三招\n修图只用三步" },
  });
  add(124, {
    title: "中级会计·全科预习班",
    teacher_ids: [1],
    attr_val_ids: [11, 22],
    price: 69800,
    status: 3,
    kind: VIDEO,
    minutes: 30,
    about: "# 下个月开售",
    outline: { 预习: "三科怎么搭配着学\n先修知识自测" },
  });
  // No `price` is given, so the default of 0 makes it free, and `valid_type` 1 replaces the usual
  // 365 days.
  add(125, {
    title: "时间管理：一张清单过一周",
    teacher_ids: [7],
    attr_val_ids: [17, 21],
    valid_type: 1,
    sales_num: 30260,
    browse_num: 64100,
    kind: VIDEO,
    minutes: 9,
    about: `# 免费，长期有效
      把脑子里的事倒在纸上，分成四堆，每天只排三件。学完送一张可以打印的周清单。`,
    outline: {
      一周的清单: `先把事情倒出来
        四个格子分轻重
        每天只排三件
        周日晚上十分钟复盘`,
    },
  });
  // Sold out, as `store_num` and `sales_num` are both 50. The six lessons fall on days 5, 7, 9,
  // 11, 13 and 15.
  add(126, {
    title: "短视频带货陪跑营·首期",
    teacher_ids: [8, 4],
    attr_val_ids: [16, 23],
    price: 199900,
    underlined_price: 299900,
    store_num: 50,
    sales_num: 50,
    browse_num: 8820,
    kind: LIVE,
    minutes: 90,
    schedule: { from: 5, every: 2, time: "20:00" },
    about: "# 五十人，三十天\n每晚复盘一场直播，老师跟着你的账号改。",
    outline: {
      开播前: "选品和定价\n一场直播的脚本\n灯光、声音和背景",
      开播后: "数据怎么看\n复盘第一场\n复盘第二场",
    },
  });
  // On sale by its default status, yet `is_allow_sold` 1 keeps it from being bought alone.
  add(127, {
    title: "财务岗求职辅导：简历与模拟面试",
    teacher_ids: [1, 8],
    attr_val_ids: [11, 23],
    price: 29900,
    is_allow_sold: 1,
    sales_num: 640,
    browse_num: 3910,
    kind: VIDEO,
    minutes: 20,
    about: "# 随课程包赠送，不单独出售\n一份能过筛选的财务简历，加一次模拟面试。",
    outline: { 求职: "财务简历的四段式\n面试官会问的十个问题\n谈薪水" },
  });
  // Enrolment ended yesterday, although nine of the 40 places are left and the first lesson is two
  // days away. The date alone is what closes it.
  add(128, {
    title: "公文写作两日工作坊（杭州）",
    teacher_ids: [2],
    attr_val_ids: [13, 22],
    course_type: FACE,
    campus_ids: [1, 2],
    price: 88000,
    store_num: 40,
    sales_num: 31,
    browse_num: 2740,
    enter_end_date: clock.at(-1, "18:00"),
    kind: FACE,
    minutes: 180,
    schedule: { from: 2, every: 1, time: "09:30" },
    about: "# 带着自己的稿子来改\n两天写完通知、报告和讲话稿各一篇。",
    outline: { 两日工作坊: "通知和报告\n讲话稿" },
  });
  add(129, {
    title: "教师资格·签约保过班",
    teacher_ids: [3],
    attr_val_ids: [12, 23],
    price: 298000,
    underlined_price: 368000,
    contract: 1,
    sales_num: 218,
    browse_num: 6130,
    kind: VIDEO,
    minutes: 35,
    about: "# 签协议，不过退费\n报名后先签署电子协议，签完即可上课。",
    outline: {
      笔试: "协议班怎么学\n综合素质提分路线\n教育知识提分路线",
      面试: "试讲过关标准\n结构化过关标准",
    },
  });
  // Its eight lessons are entered as undated videos and then rewritten one by one from `kinds`
  // below. Adding, removing or moving a line of the outline shifts the match between titles and
  // kinds. With `valid_type` 2, `valid_time` is a date and not a number of days.
  add(130, {
    title: "教学技能综合课",
    teacher_ids: [3, 7],
    attr_val_ids: [12, 22],
    price: 39900,
    underlined_price: 59900,
    valid_type: 2,
    valid_time: clock.at(200, "23:59"),
    sales_num: 1870,
    browse_num: 9460,
    kind: VIDEO,
    minutes: 25,
    about: "# 听、看、练、评，一门课学全\n录播打基础，双师直播当堂练，最后到校区上一次台。",
    outline: {
      打基础: "一节好课长什么样\n声音的停顿与重音\n板书的四种布局",
      双师直播: "当堂练：导入环节\n当堂练：提问与追问\n当堂练：课堂小结\n名师面对面",
      上台: "杭州校区试讲日",
    },
  });
  add(131, {
    title: "PPT 汇报设计：一页只说一件事",
    teacher_ids: [4],
    attr_val_ids: [16, 22],
    price: 9900,
    underlined_price: 15900,
    sales_num: 8420,
    browse_num: 31200,
    kind: VIDEO,
    minutes: 16,
    about: "# 让老板看完第一页就点头\n三套可以直接改字的模板，和一套配色规则。",
    outline: { 一页一件事: "先写结论\n图表代替形容词", 排版: "对齐、留白和对比\n三套配色" },
  });
  add(132, {
    title: "BIM 建模集中实训",
    teacher_ids: [6],
    attr_val_ids: [15, 23],
    price: 128000,
    sales_num: 386,
    browse_num: 4120,
    kind: VIDEO,
    minutes: 40,
    about: "# 从图纸到模型\n四周完成一栋六层住宅的建筑与结构模型。",
    outline: { 建筑: "轴网与标高\n墙、门和窗", 结构: "柱与梁\n钢筋" },
  });
  add(133, {
    title: "考研复试·一对一签约辅导",
    teacher_ids: [5],
    attr_val_ids: [14, 23],
    price: 398000,
    contract: 1,
    sales_num: 74,
    browse_num: 2210,
    kind: VIDEO,
    minutes: 45,
    about: "# 从自我介绍到专业问答\n签约学员由许老师全程跟到录取。",
    outline: { 复试: "自我介绍怎么写\n专业问答的准备", 调剂: "调剂信息从哪里来" },
  });
  add(134, {
    title: "自己报税：个人所得税汇算十问",
    teacher_ids: [1],
    attr_val_ids: [11, 21],
    valid_type: 1,
    sales_num: 15410,
    browse_num: 40120,
    kind: VIDEO,
    minutes: 8,
    about: "# 免费\n跟着屏幕点一遍，十分钟报完，该退的钱一分不少。",
    outline: { 十问: "为什么要汇算\n专项附加扣除怎么填\n多处收入怎么合并\n退税多久到账" },
  });
  // Borrows the cover of course 102; without that line `add` would ask for course-135.jpg.
  add(135, {
    title: "经济法基础（2025 版大纲）",
    cover_img: media("course-102.jpg"),
    teacher_ids: [1],
    attr_val_ids: [11, 22],
    price: 19800,
    status: 2,
    is_go_to_study: 0,
    sales_num: 2260,
    kind: VIDEO,
    minutes: 26,
    about: "# 大纲已更新，本课停用",
    outline: { 旧大纲: "总论\n公司法律制度" },
  });

  // One row for each lesson of course 130, in order: kind, day from today, and fields that
  // override the rest. A missing day or day 0 gives no start by itself, which is why the row for
  // today brings its own `start_play`. That start lies 20 minutes back but never before
  // `clock.at(0)`: at ten past midnight it is 00:00 and not 23:50 of the day before.
  const kinds: [kind: number, day?: number, fields?: Partial<Lesson>][] = [
    [VIDEO],
    [AUDIO],
    [
      PICTURE,
      undefined,
      { content: richText("对照图示，在纸上画出自己下一节课的板书。\n! class-205.jpg") },
    ],
    [TWO_TEACHERS, -6, { has_small_room: true }],
    // On air, and one of today's lessons even just after midnight.
    [
      TWO_TEACHERS,
      0,
      { has_small_room: true, start_play: Math.max(clock.at(0), clock.now - 1200) },
    ],
    [TWO_TEACHERS, 3, { has_small_room: true }],
    [LIVE, -2, { has_no_replay: true }],
    [
      FACE,
      9,
      {
        content: "<p>请提前十五分钟到杭州滨江校区二号教室，自带教案两份。</p>",
        teacher_id: 3,
        start_play: clock.at(9, "09:00"),
      },
    ],
  ];
  for (const [index, [periods_type, day, fields]] of kinds.entries()) {
    // Lesson ids are the course id times 100 plus a position from 1, so the rows reach lessons
    // 13001 to 13008.
    const lesson = lessons[13001 + index];
    if (!lesson) continue;
    // Later sources win in `Object.assign`, so a `start_play` in `fields` replaces the one at
    // 16:00: the classroom lesson starts at 09:00.
    Object.assign(lesson, { periods_type, start_play: day ? clock.at(day, "16:00") : 0 }, fields);
    // Only dated lessons get an end, 90 minutes after the start; the others keep the 0 that `add`
    // gave them.
    if (lesson.start_play) lesson.end_play = lesson.start_play + 5400;
  }
}
