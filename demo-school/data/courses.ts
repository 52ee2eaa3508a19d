/*
 * Builds the sample catalogue: courses, their chapters and lessons, and the ratings, each as a
 * record keyed by id. The inner `add` of `courseData` turns one compact sheet into a course and
 * derives chapters and lessons from its outline, with ids, dates and lengths worked out from their
 * position. After the courses listed here, `addCoursesInEveryState` adds more through the same
 * function, and one public lesson is moved to the present. Lesson dates are relative to the clock
 * passed in, so the mix of past, running and coming lessons survives as time goes by.
 */
import type { Clock } from "../clock.ts";
import { addCoursesInEveryState } from "./courseStates.ts";
import { media, richText } from "./media.ts";

/** Kinds of a lesson, as the app names them. */
export const LIVE = 2;
export const SMALL_LIVE = 3;
const PUBLIC_LIVE = 4;
export const VIDEO = 5;
export const FACE = 7;
export const AUDIO = 8;
export const PICTURE = 10;

/** The `course_type` of a public course, which is free and has one lesson. */
export const PUBLIC_COURSE = 3;

export interface Course {
  id: number;
  title: string;
  cover_img: string;
  /** 1 common, 2 with a class, 3 public and free, 7 face to face. */
  course_type: number;
  attr_val_ids: number[];
  /** Campuses that offer it; none for all. */
  campus_ids: number[];
  teacher_ids: number[];
  /** Fen. */
  price: number;
  /**
   * Fen; higher than `price` wherever it is given, and 0 by default.
   */
  underlined_price: number;
  is_has_cert: number;
  is_show_discount: number;
  /** Tenths: "8.5" takes 15 % off. */
  discount: string;
  sales_num: number;
  browse_num: number;
  /** 0 for no limit. */
  store_num: number;
  /** 1 for ever, 2 until `valid_time`, 3 for `valid_time` days. */
  valid_type: number;
  /**
   * A Unix time when `valid_type` is 2 and a number of days when it is 3. The default of 365 also
   * stays in place with `valid_type` 1, where it has no meaning.
   */
  valid_time: number;
  /** 1 on sale, 2 taken off, 3 not yet on sale. */
  status: number;
  /** 0 when a course that was taken off is closed to its owners, too. */
  is_go_to_study?: number;
  /**
   * Unix seconds; 0 when enrolment has no closing date.
   */
  enter_end_date: number;
  created_at: number;
  /**
   * Rich text made from `about` of the sheet.
   */
  course_details: string;
  service: { name: string; description: string }[];
  /** Printed materials are shipped to whoever buys it. */
  is_materials: number;
  /** 1 when it is sold only as a part of something else. */
  is_allow_sold: number;
  /** 1 when whoever buys it must sign a contract before the first lesson. */
  contract: number;
}

export interface Chapter {
  id: number;
  course_id: number;
  title: string;
}

export interface Lesson {
  id: number;
  course_id: number;
  chapter_id: number;
  title: string;
  /**
   * One of the kinds at the top, or 16 for two teachers, which is set only in courseStates.ts.
   */
  periods_type: number;
  teacher_id: number;
  minutes: number;
  /** Unix seconds; 0 for lessons without a date. */
  start_play: number;
  /**
   * Unix seconds; 0 whenever `start_play` is 0.
   */
  end_play: number;
  /**
   * 1 for the first lesson of a course whose sheet has no schedule, otherwise 0.
   */
  is_try_see: number;
  /** Rich text of a picture lesson, or what to know about one in a classroom. */
  content: string;
  /** A lesson with two teachers can have a small room beside the big one. */
  has_small_room?: boolean;
  has_no_replay?: boolean;
  materials: { id: number; file_name: string; file_url: string }[];
}

export interface Comment {
  id: number;
  /** 1 course, 2 teacher, 3 goods. */
  type: number;
  type_id: number;
  learner_id: number;
  grade: number;
  content: string;
  created_at: number;
  /** The teacher's answer. */
  reply?: { reply_content: string; created_at: number };
}

interface Schedule {
  /** Days from today to the first lesson, and between lessons. */
  from: number;
  /**
   * Has no effect on a course with a single lesson.
   */
  every: number;
  time: string;
}

/**
 * What `add` takes for one course. Fields of `Course` may be given to replace defaults, while
 * `about`, `kind`, `minutes`, `schedule` and `outline` are no part of a course and are taken out
 * before the rest is copied. Without `schedule`, `add` leaves the lessons undated.
 */
export interface CourseSheet extends Partial<Course> {
  title: string;
  teacher_ids: number[];
  attr_val_ids: number[];
  about: string;
  kind: number;
  /**
   * Base length; `add` lengthens each lesson by 0 to 10 minutes.
   */
  minutes: number;
  schedule?: Schedule;
  /** Chapter title → lesson titles, one a line. */
  outline: Record<string, string>;
}

/**
 * This object and the three after it are shared, not copied: the same one sits in the `service`
 * list of many courses, so changing it through one course would change it in the others.
 */
const ANSWERS = { name: "答疑无忧", description: "工作日 9:00–21:00，两小时内回复课程问题。" };
const REPLAY = {
  name: "回放不限次",
  description: "直播结束后次日上午上传回放，有效期内可反复观看。",
};
const REFUND = {
  name: "七天可退",
  description: "购买七天内且学习进度不超过 10%，可申请全额退款。",
};
const RETAKE = { name: "重读保障", description: "未通过当年考试，凭成绩单可免费重读一期。" };

/**
 * `getDay` runs from 0 on Sunday to 6 on Saturday, in the time zone of the process, so the result
 * is 6 on a Sunday and 0 on a Saturday. The clock holds seconds and `Date` takes milliseconds,
 * hence the factor.
 */
const daysToSaturday = ({ now }: Clock) => 6 - new Date(now * 1000).getDay();

/**
 * `add` fills the three records as a side effect, so a new course needs just one more call with an
 * unused id. A used id would replace the earlier course and overwrite its chapters and lessons
 * wherever their ids coincide.
 */
export function courseData(clock: Clock) {
  const courses: Record<string, Course> = {};
  const chapters: Record<string, Chapter> = {};
  const lessons: Record<string, Lesson> = {};

  // Stores one course, a chapter for each key of `outline` and a lesson for each line below it.
  // JavaScript lists keys that are whole numbers before the others, so a bare number as a chapter
  // title would lose its place in the order.
  const add = (id: number, sheet: CourseSheet) => {
    const { about, kind, minutes, schedule, outline, ...fields } = sheet;
    // Defaults come first and `fields` last, so a sheet can replace any of them. A public course
    // is valid for ever by default, another one for 365 days. `created_at` is spread by the
    // remainder of the id: 101 % 17 is 16, which gives 174 days ago, while 102 % 17 is 0 and gives
    // 30.
    courses[id] = {
      id,
      cover_img: media(`course-${id}.jpg`),
      course_type: 1,
      campus_ids: [],
      price: 0,
      underlined_price: 0,
      is_has_cert: 0,
      is_show_discount: 0,
      discount: "",
      sales_num: 0,
      browse_num: 0,
      store_num: 0,
      valid_type: sheet.course_type === PUBLIC_COURSE ? 1 : 3,
      valid_time: 365,
      status: 1,
      enter_end_date: 0,
      created_at: clock.at(-30 - (id % 17) * 9, "10:00"),
      course_details: richText(about),
      service: [LIVE, PUBLIC_LIVE].includes(kind) ? [ANSWERS, REPLAY, REFUND] : [ANSWERS, REFUND],
      is_materials: 0,
      is_allow_sold: 0,
      contract: 0,
      ...fields,
    };
    // Runs on across the chapters without a reset, so that lesson ids and dates continue from one
    // chapter to the next.
    let count = 0;
    for (const [index, [title, titles]] of Object.entries(outline).entries()) {
      // Course 101 gets the chapters 1011 to 1014. Ten chapters fit; an eleventh would be 1021,
      // which is the first chapter of course 102.
      const chapter_id = id * 10 + index + 1;
      chapters[chapter_id] = { id: chapter_id, course_id: id, title };
      // The pattern swallows blank lines and the spaces around line breaks, so an outline may be
      // indented freely. An empty text still gives one lesson, with an empty title.
      for (const line of titles.trim().split(/\s*\n\s*/)) {
        // Reads `count` before it is raised, so the first lesson falls on day `from`. Course 104,
        // with -9 and 2, runs on days -9, -7 and so on up to 11 for its eleventh lesson.
        const start = schedule
          ? clock.at(schedule.from + schedule.every * count, schedule.time)
          : 0;
        count += 1;
        // Positions start at 1, so 10101 is the first lesson of course 101. More than 100 lessons
        // would run into the ids of the next course. Lessons 11901 and 13001 to 13008 are looked
        // up by this scheme, so it cannot change alone.
        const lessonId = id * 100 + count;
        // `count` is already 1 for the first lesson, so of two teachers the second begins: course
        // 105 gives lesson 1 to teacher 7 and lesson 2 to teacher 3. An empty list of teachers
        // makes the index NaN and falls back to 1. The first three lessons of course 101 last 39,
        // 35 and 42 minutes. Handouts go to lessons 1, 4, 7 and so on, and `start &&` keeps the
        // end at 0 for undated lessons.
        lessons[lessonId] = {
          id: lessonId,
          course_id: id,
          chapter_id,
          title: line,
          periods_type: kind,
          teacher_id: fields.teacher_ids[count % fields.teacher_ids.length] ?? 1,
          minutes: minutes + ((count * 7) % 11),
          start_play: start,
          end_play: start && start + minutes * 60,
          is_try_see: !schedule && count === 1 ? 1 : 0,
          content:
            kind === PICTURE
              ? richText(
                  `${line}。请对照图示练习，完成后把作品拍照发到学习群。\n! ${`course-${id}.jpg`}`,
                )
              : "",
          materials:
            count % 3 === 1
              ? [{ id: lessonId, file_name: `${line}·讲义.pdf`, file_url: media("handout.pdf") }]
              : [],
        };
      }
    }
  };

  // The `service` given here replaces the default list and brings in `RETAKE`. The 14 lines of the
  // outline become lessons 10101 to 10114.
  add(101, {
    title: "初级会计实务·零基础精讲班",
    teacher_ids: [1],
    attr_val_ids: [11, 21],
    price: 59800,
    underlined_price: 98000,
    is_has_cert: 1,
    sales_num: 12680,
    browse_num: 86420,
    kind: VIDEO,
    minutes: 32,
    service: [ANSWERS, REFUND, RETAKE],
    about: `# 适合谁学
      没有学过会计，想在今年拿下初级职称的人；在岗出纳、打算转行做财务的人。
      # 你会得到什么
      四章精讲、一次全国模考、一次结业测试。沈老师用一间奶茶店从开张到年底结账的故事，把分录、账簿和报表连成一条线。
      ! detail-accounting.jpg
      # 怎么安排时间
      每天 40 分钟，十周学完一遍。学不完也不要紧，课程一年内都能看。`,
    outline: {
      "第一章 会计的基本逻辑": `会计在记录什么：从奶茶店的第一天说起
        会计要素与会计等式
        借和贷到底是什么意思
        会计科目与账户`,
      "第二章 流动资产": `库存现金与银行存款
        应收账款和坏账准备
        存货的四种计价方法
        随堂练习讲评`,
      "第三章 非流动资产": `固定资产的取得
        四种折旧方法怎么选
        无形资产与长期待摊费用`,
      "第四章 财务报表": `资产负债表：公司此刻的样子
        利润表：这一年赚了多少
        三张报表怎么互相印证`,
    },
  });
  add(102, {
    title: "经济法基础·考点串讲",
    teacher_ids: [1],
    attr_val_ids: [11, 22],
    price: 29800,
    underlined_price: 39800,
    sales_num: 6315,
    browse_num: 40210,
    kind: VIDEO,
    minutes: 28,
    about: `# 三周把法条变成常识
      劳动合同、增值税、个人所得税，都是每天会碰到的事。课程把 186 个考点归成 24 张对比表，考前一周只看表就够。`,
    outline: {
      "第一章 劳动与社保": `试用期最长能约定多久
        加班费怎么算
        五险一金一次讲清`,
      "第二章 税法": `增值税：税率和征收率
        个人所得税汇算清缴实操
        小税种速记`,
      "第三章 支付结算": `支票、本票和汇票
        票据权利的时效`,
    },
  });
  add(103, {
    title: "出纳岗位实操：从凭证到报表",
    teacher_ids: [1],
    attr_val_ids: [11, 21],
    price: 19900,
    underlined_price: 29900,
    is_has_cert: 1,
    sales_num: 3842,
    browse_num: 21004,
    kind: VIDEO,
    minutes: 24,
    about: `# 上班第一周就用得上
      报销单怎么审、网银怎么对账、月底怎么结现金日记账。跟着做完 12 份真实单据，结课发放实操证书。`,
    outline: {
      "第一章 日常收付": `一张合格的报销单
        备用金管理
        网银制单与复核`,
      "第二章 月末工作": `现金盘点表
        银行余额调节表
        和会计交接凭证`,
    },
  });
  // Already under way, with lessons both behind and ahead of today. `REPLAY` has to be named,
  // since a list in the sheet replaces the default for live courses instead of adding to it.
  add(104, {
    title: "小学教师资格证·笔试全程班",
    teacher_ids: [3],
    attr_val_ids: [12, 21],
    course_type: 2,
    price: 68000,
    is_materials: 1,
    underlined_price: 88000,
    sales_num: 8926,
    browse_num: 65230,
    kind: LIVE,
    minutes: 90,
    schedule: { from: -9, every: 2, time: "19:30" },
    service: [ANSWERS, REPLAY, RETAKE],
    about: `# 隔天一晚直播，跟着一个班走
      综合素质和教育教学知识两科同步讲，写作每周批改一篇。班主任每天早上发打卡提醒，晚上十点前答疑。
      ! detail-teacher.jpg
      # 往期成绩
      上一期 1,204 名学员参加笔试，两科一次通过 871 人。`,
    outline: {
      "第一阶段 综合素质": `开班仪式与学习方法
        职业理念：三观题怎么选
        教育法律法规对比记忆
        教师职业道德规范
        文化素养高频考点`,
      "第二阶段 教育教学知识": `教育学基础
        学生指导与班级管理
        学科知识与教学设计
        教学设计题答题模板`,
      "第三阶段 写作与冲刺": `议论文开头结尾怎么写
        全真模拟与讲评`,
    },
  });
  // `SMALL_LIVE` is not among the kinds that bring `REPLAY` by default, so this course promises
  // only answers and refunds. Its seven lessons fall on days 4 to 16.
  add(105, {
    title: "教资面试·试讲与结构化小班",
    teacher_ids: [3, 7],
    attr_val_ids: [12, 23],
    price: 128000,
    underlined_price: 158000,
    sales_num: 412,
    browse_num: 9120,
    kind: SMALL_LIVE,
    minutes: 60,
    schedule: { from: 4, every: 2, time: "20:00" },
    about: `# 每班 24 人，人人上台
      两位老师一位当考官、一位当学生，还原抽题、备课、试讲、答辩全过程。每次试讲都有录像和书面点评。`,
    outline: {
      "第一周 打磨教案": `十分钟教案的骨架
        语文试讲示范与拆解
        数学试讲示范与拆解`,
      "第二周 轮流上台": `试讲演练 A 组
        试讲演练 B 组
        结构化问答二十题
        最后一次彩排`,
    },
  });
  add(106, {
    title: "行测提速 30 天训练营",
    teacher_ids: [2],
    attr_val_ids: [13, 22],
    price: 39900,
    underlined_price: 59900,
    sales_num: 15230,
    browse_num: 120480,
    kind: VIDEO,
    minutes: 26,
    about: `# 不是讲得更多，而是做得更快
      每天一个题型、二十道限时题、一次错题复盘。三十天后，你会知道哪些题该做、哪些题该放。
      ! detail-civil.jpg`,
    outline: {
      "第一周 资料分析": `先看选项再动笔
        增长率的五种速算
        比重与平均数
        资料分析限时训练`,
      "第二周 数量关系": `代入排除法
        工程与行程
        概率题怎么拿分`,
      "第三周 判断推理": `图形推理的七个规律
        定义判断找关键词
        逻辑判断真假话`,
      "第四周 言语与模考": `主旨题看结构
        全真模考讲评`,
    },
  });
  // `discount` restates the ratio of the two prices and is not computed: 49900 / 69900 is about
  // 0.714, hence "7.1". Change the three values together.
  add(107, {
    title: "申论写作批改营",
    teacher_ids: [2],
    attr_val_ids: [13, 23],
    course_type: 2,
    price: 49900,
    underlined_price: 69900,
    is_show_discount: 1,
    discount: "7.1",
    sales_num: 2764,
    browse_num: 18750,
    kind: LIVE,
    minutes: 75,
    schedule: { from: -4, every: 3, time: "19:00" },
    about: `# 八篇作文，逐句批改
      写得多不如改得细。每篇作文 48 小时内返回批注稿，下一次直播挑典型问题现场修改。`,
    outline: {
      归纳与分析: `概括题：从材料里捞要点
        综合分析题的三段式
        对策题写到多具体`,
      大作文: `立意：题目在问什么
        分论点怎么写才不空
        开头五种写法
        考前一周写作计划`,
    },
  });
  add(108, {
    title: "考研英语（一）阅读真题精讲",
    teacher_ids: [5],
    attr_val_ids: [14, 22],
    price: 69900,
    underlined_price: 99900,
    is_has_cert: 0,
    sales_num: 9874,
    browse_num: 73320,
    kind: VIDEO,
    minutes: 36,
    about: `# 近十五年真题，一篇一篇拆
      每篇先限时做，再逐句讲，最后整理同义替换表。讲义附许老师手写批注，打印出来就能当笔记。
      ! detail-english.jpg`,
    outline: {
      长难句: `找到句子的主干
        从句套从句怎么读
        插入语和省略`,
      阅读理解: `细节题：回到原文
        推断题：别想太多
        态度题：看形容词
        例证题与主旨题`,
      真题实战: `真题精讲 Text 1
        真题精讲 Text 2
        同义替换总表`,
    },
  });
  // Five lessons on consecutive evenings, from day 6 to day 10.
  add(109, {
    title: "考研政治冲刺串讲",
    teacher_ids: [2],
    attr_val_ids: [14, 23],
    price: 19900,
    underlined_price: 29900,
    sales_num: 3120,
    browse_num: 15980,
    kind: LIVE,
    minutes: 120,
    schedule: { from: 6, every: 1, time: "20:30" },
    about: `# 五个晚上，串完五门
      只讲会考的，只背能得分的。每晚结束发一张 A4 背诵卡。`,
    outline: {
      五晚串讲: `马原：选择题的陷阱
        毛中特：关键词速记
        史纲：时间线
        思修法基：材料题怎么答
        时政热点与大题预测`,
    },
  });
  add(110, {
    title: "Python 零基础入门",
    teacher_ids: [4],
    attr_val_ids: [16, 21],
    price: 19900,
    underlined_price: 39900,
    is_has_cert: 1,
    sales_num: 21560,
    browse_num: 158300,
    kind: VIDEO,
    minutes: 22,
    about: `# 第一行代码，从少加一次班开始
      不讲晦涩概念，四十个小练习带你做出四件真东西：批量改名、自动对账、天气提醒、一键周报。
      ! detail-python.jpg
      # 需要准备
      一台能上网的电脑。安装有问题，助教远程帮你装。`,
    outline: {
      "第一周 认识 Python": `安装与第一行代码
        变量：给数据起名字
        条件判断：帮食堂算折扣
        循环：把一百次变成一次`,
      "第二周 处理数据": `列表和字典
        函数：把步骤打包
        读写文件：批量改名`,
      "第三周 做点有用的": `读取 Excel 自动对账
        定时发送天气提醒
        一键生成周报`,
    },
  });
  add(111, {
    title: "Excel 数据处理实战",
    teacher_ids: [4],
    attr_val_ids: [16, 21],
    price: 9900,
    underlined_price: 19900,
    sales_num: 18240,
    browse_num: 96540,
    kind: VIDEO,
    minutes: 15,
    about: `# 二十四个函数，够用一辈子
      从一张乱糟糟的销售表开始，清洗、汇总、作图、做成老板看得懂的一页纸。`,
    outline: {
      整理数据: `三步清洗一张脏表
        查找匹配：VLOOKUP 和 XLOOKUP
        条件函数组合`,
      分析与展示: `数据透视表
        五种图表怎么选
        做一页经营看板`,
    },
  });
  // Here, too, `discount` follows from the prices: 29900 / 49900 is about 0.599, given as "6".
  add(112, {
    title: "短视频剪辑与账号运营",
    teacher_ids: [8],
    attr_val_ids: [16, 21],
    price: 29900,
    underlined_price: 49900,
    is_show_discount: 1,
    discount: "6",
    sales_num: 5467,
    browse_num: 48210,
    kind: VIDEO,
    minutes: 18,
    about: `# 一部手机，拍出有节奏的故事
      从选题、脚本、布光到剪辑、字幕、封面，每周交一支作品。优秀作业会出现在学校首页。`,
    outline: {
      拍摄: `手机拍摄的五个参数
        一个人怎么拍自己
        自然光和一盏台灯`,
      剪辑: `剪掉废话的艺术
        卡点与转场
        字幕、音效和封面`,
      运营: `选题从哪里来
        看懂后台数据`,
    },
  });
  // Two weeks plus the days left until Saturday put the first lesson on a Saturday 14 to 20 days
  // ahead, and steps of 7 keep the others on Saturdays. On a Wednesday it is 14 + 3 = 17.
  // Enrolment closes on day 12, so it ends before the first lesson whatever weekday it is today.
  add(113, {
    title: "UI 设计线下集训：从临摹到原创",
    teacher_ids: [8],
    attr_val_ids: [16, 22],
    course_type: 7,
    campus_ids: [1, 2],
    price: 268000,
    underlined_price: 328000,
    store_num: 30,
    sales_num: 22,
    browse_num: 4310,
    enter_end_date: clock.at(12, "18:00"),
    kind: FACE,
    minutes: 180,
    schedule: { from: 14 + daysToSaturday(clock), every: 7, time: "09:30" },
    about: `# 六个周六，杭州滨江校区面授
      小班三十人，配高性能电脑。上午讲评，下午动手，结课完成一套可上线的应用界面。`,
    outline: {
      六周集训: `临摹：看懂优秀设计的尺寸
        栅格、间距与留白
        颜色和字体
        组件与规范
        自己的第一个应用
        作品集与模拟面试`,
    },
  });
  add(114, {
    title: "二级建造师·建筑实务精讲",
    teacher_ids: [6],
    attr_val_ids: [15, 22],
    price: 88000,
    underlined_price: 128000,
    is_has_cert: 0,
    sales_num: 4218,
    browse_num: 35470,
    kind: VIDEO,
    minutes: 40,
    service: [ANSWERS, REFUND, RETAKE],
    about: `# 用现场照片讲规范
      秦老师带着相机跑了三十多个工地。每个知识点配一张现场照片，案例题先看图再写答案。
      ! detail-building.jpg`,
    outline: {
      施工技术: `测量与土方
        地基与基础工程
        主体结构：混凝土浇筑
        防水和装饰装修`,
      项目管理: `网络计划图一次学会
        质量与安全事故处理
        合同与索赔案例`,
      案例冲刺: `近五年案例题精讲
        答题规范与时间分配`,
    },
  });
  // Four days in a row, 8 to 11, with enrolment closing on day 5. Three of the 40 places are left.
  add(115, {
    title: "消防设施操作员·实训班",
    teacher_ids: [6],
    attr_val_ids: [15, 21],
    course_type: 7,
    campus_ids: [4, 5],
    price: 198000,
    underlined_price: 228000,
    store_num: 40,
    sales_num: 37,
    browse_num: 5120,
    enter_end_date: clock.at(5, "18:00"),
    kind: FACE,
    minutes: 240,
    schedule: { from: 8, every: 1, time: "09:00" },
    about: `# 成都高新校区实训室，手把手操作
      报警主机、喷淋系统、防火卷帘全部真机练习，四天练完考试的每一个操作步骤。`,
    outline: {
      四天实训: `火灾自动报警系统
        自动喷水灭火系统
        防排烟与防火分隔
        模拟考核`,
    },
  });
  add(116, {
    title: "健康管理师（三级）全程班",
    teacher_ids: [7],
    attr_val_ids: [17, 21],
    price: 128000,
    underlined_price: 168000,
    is_has_cert: 1,
    sales_num: 2980,
    browse_num: 22640,
    kind: VIDEO,
    minutes: 30,
    about: `# 考一张证，也照顾好一家人
      营养、运动、睡眠、慢病四大模块，作业是给家里人做一份健康档案。宋老师逐份批改。`,
    outline: {
      健康评估: `怎么读一份体检报告
        健康风险评估
        给家人建一份健康档案`,
      营养与运动: `一日三餐怎么配
        减脂与增肌的误区
        适合中老年的运动处方`,
      慢病管理: `高血压与日常饮食
        糖尿病人的一天
        实操技能考核讲解`,
    },
  });
  add(117, {
    title: "普通话冲刺二甲·跟读训练",
    teacher_ids: [7, 3],
    attr_val_ids: [12, 21],
    price: 6900,
    underlined_price: 12900,
    sales_num: 11420,
    browse_num: 70310,
    kind: AUDIO,
    minutes: 12,
    about: `# 每天跟读十二分钟
      平翘舌、前后鼻音、儿化音，各练一周。上传录音，老师标出每一个读错的字。`,
    outline: {
      发音: `平舌和翘舌
        前鼻音和后鼻音
        轻声与儿化`,
      朗读与说话: `五十篇短文精选
        三分钟说话不卡壳`,
    },
  });
  // The kind makes `add` fill the `content` of each lesson with its title, a note on practising
  // and the picture course-118.jpg; for other kinds `add` leaves that text empty.
  add(118, {
    title: "人人都能写好的硬笔书法",
    teacher_ids: [3],
    attr_val_ids: [17, 21],
    price: 4900,
    underlined_price: 9900,
    sales_num: 7205,
    browse_num: 30980,
    kind: PICTURE,
    minutes: 10,
    about: `# 一天一个偏旁，三十天换一手字
      图文课程，随时翻开随时练。附可打印的练字格。`,
    outline: {
      基本笔画: `横、竖、撇、捺
        点和钩
        握笔与坐姿`,
      常用偏旁: `三点水与言字旁
        走之底
        抄一首小诗`,
    },
  });
  // Has no schedule, so `add` leaves its only lesson undated, and the end of `courseData` sets the
  // times instead.
  add(119, {
    title: "两小时看懂新版初级会计大纲",
    teacher_ids: [1],
    attr_val_ids: [11, 21],
    course_type: PUBLIC_COURSE,
    sales_num: 3260,
    browse_num: 8420,
    kind: PUBLIC_LIVE,
    minutes: 120,
    about: "# 今年改了哪些\n新增三节、删去两节、两处税率变化。直播间现场答疑，课后发放思维导图。",
    outline: { 公开课: "两小时看懂新版初级会计大纲" },
  });
  // Its one lesson is tomorrow, while course 121 had its lesson two days ago and course 122 has it
  // in four days.
  add(120, {
    title: "教资面试抽到冷门题怎么办",
    teacher_ids: [3],
    attr_val_ids: [12, 23],
    course_type: PUBLIC_COURSE,
    sales_num: 1185,
    browse_num: 2960,
    kind: PUBLIC_LIVE,
    minutes: 60,
    schedule: { from: 1, every: 1, time: "18:00" },
    about: "# 三个万能框架\n林老师现场抽题、现场备课、现场试讲，你来当考官打分。",
    outline: { 公开课: "教资面试抽到冷门题怎么办" },
  });
  add(121, {
    title: "资料分析速算五法",
    teacher_ids: [2],
    attr_val_ids: [13, 21],
    course_type: PUBLIC_COURSE,
    sales_num: 6420,
    browse_num: 18730,
    kind: PUBLIC_LIVE,
    minutes: 90,
    schedule: { from: -2, every: 1, time: "19:30" },
    about: "# 少算一步，多对一题\n截位、化除为乘、份数法……五个方法各配十道真题。",
    outline: { 公开课: "资料分析速算五法" },
  });
  add(122, {
    title: "用一页纸写好求职简历",
    teacher_ids: [8, 4],
    attr_val_ids: [16, 21],
    course_type: PUBLIC_COURSE,
    sales_num: 940,
    browse_num: 2110,
    kind: PUBLIC_LIVE,
    minutes: 60,
    schedule: { from: 4, every: 1, time: "19:30" },
    about: "# 改三份真实简历\n两位老师一位改版式、一位改内容，现场抽取报名学员的简历修改。",
    outline: { 公开课: "用一页纸写好求职简历" },
  });

  // Has to come after `add` is defined, and gets the very `lessons` record that `add` fills,
  // because it goes on to edit entries just written there.
  addCoursesInEveryState(clock, lessons, add);

  // One public lesson is always on air.
  const onAir = lessons[11901];
  // If course 119 were renumbered, the lookup would find nothing and no lesson would be moved to
  // the present, without an error.
  if (onAir) {
    // Fixed at the moment of the call: 25 minutes have passed, and as the lesson lasts 120 + 7 =
    // 127 minutes, 102 are left.
    onAir.start_play = clock.now - 25 * 60;
    onAir.end_play = onAir.start_play + onAir.minutes * 60;
  }
  return { courses, chapters, lessons, comments: commentData(clock) };
}

/** type and id of what is rated: learner, stars, text. */
const COMMENTS: Record<string, [number, number, string][]> = {
  "1 101": [
    [2, 5, "四十岁才开始学会计，沈老师拿奶茶店举例子，借贷一下就通了。已经过了两门！"],
    [4, 5, "每天下班看一节，孩子睡了再做题，十周真的能学完。"],
    [6, 4, "内容很扎实，就是练习题再多一点就更好了。"],
    [8, 5, "答疑比我想的快，晚上九点多问的，十分钟就回了。"],
    [9, 5, "以前背分录靠死记，现在会自己推了。"],
    [3, 4, "第三章折旧那节建议看两遍，第一遍没跟上。"],
  ],
  "1 102": [
    [5, 5, "对比表太好用了，打印出来贴在床头，考前一周就看它。"],
    [7, 4, "语速稍快，开 0.8 倍刚好。"],
  ],
  "1 104": [
    [3, 5, "班主任每天早上叫我们打卡，三个月没断过，笔试两科都过了。"],
    [10, 5, "林老师改作文真的是一句一句改，第一次被改得满篇红，第二次就好多了。"],
    [6, 4, "偶尔有直播冲突，好在回放第二天就有。"],
  ],
  "1 106": [
    [7, 5, "资料分析从 28 分钟降到 17 分钟，谢谢周老师。"],
    [2, 5, "敢放弃题目之后，分数反而上来了。"],
    [9, 4, "训练量不小，建议留出整块时间。"],
    [4, 5, "错题复盘表很有用，已经推荐给同事。"],
  ],
  "1 108": [
    [10, 5, "安安笔记是我见过最好看的讲义。"],
    [5, 5, "长难句拆完，阅读从一篇错三个到错一个。"],
  ],
  "1 110": [
    [8, 5, "我是行政，学完第三周就把每月排班表做成自动的了，领导以为我请了外援。"],
    [3, 5, "终于有一门编程课不是从打印星号开始的。"],
    [4, 4, "Windows 装环境时遇到点问题，助教远程十分钟搞定。"],
    [6, 5, "顾老师好好笑，不知不觉就听完了。"],
  ],
  "1 112": [
    [9, 5, "第一支作品播放两百，第六支三万多，方法真的有用。"],
    [2, 4, "布光那节救了我的美食视频。"],
  ],
  "1 114": [
    [7, 5, "现场照片配规范，比光看书记得牢多了。"],
    [10, 4, "案例题讲得很细，希望多几套模拟卷。"],
  ],
  "1 116": [
    [5, 5, "给我爸做的健康档案，真的让他开始控制盐了。"],
    [8, 5, "宋老师的声音太治愈了。"],
  ],
  "2 1": [
    [2, 5, "约了两次一对一，把我最糊涂的长期股权投资讲明白了。"],
    [6, 5, "耐心，不催人。"],
  ],
  "2 3": [[3, 5, "试讲前紧张到手抖，林老师陪我练了四遍。"]],
  "3 601": [
    [4, 5, "纸张很厚，荧光笔不透。赠的思维导图比书还实用。"],
    [7, 4, "快递两天到，书角有一点压痕，不影响看。"],
  ],
  "3 603": [[9, 5, "晚上看书眼睛不酸了，孩子写作业也抢着用。"]],
};

/** A message tells the first learner of the answer to it. */
export const ANSWERED_COMMENT = 50;

/**
 * Turns the table into records with ids counted through all its subjects, 1 to 33. A key such as
 * "1 101" splits into type 1 and subject 101. The table has to stay below fifty rows, because the
 * entry set after the loop would overwrite the row with id 50.
 */
function commentData(clock: Clock): Record<string, Comment> {
  const comments: Record<string, Comment> = {};
  let id = 0;
  for (const [subject, rows] of Object.entries(COMMENTS)) {
    const [type = 1, type_id = 0] = subject.split(" ").map(Number);
    for (const [index, [learner_id, grade, content]] of rows.entries()) {
      id += 1;
      // Each row of a subject is at least three days older than the one before it: six days for
      // the position, shifted by 0 to 3 through the id. Hours run from 9 to 20 and minutes from 10
      // to 58, so minutes have two digits without padding. The first comment falls on day -3 at
      // 10:17.
      const created_at = clock.at(
        -2 - index * 6 - (id % 4),
        `${9 + (id % 12)}:${10 + ((id * 7) % 49)}`,
      );
      comments[id] = { id, type, type_id, learner_id, grade, content, created_at };
    }
  }
  // Rows of the table have no place for a reply, so this comment is built by hand, under an id
  // that other code can refer to.
  comments[ANSWERED_COMMENT] = {
    id: ANSWERED_COMMENT,
    type: 1,
    type_id: 110,
    learner_id: 1,
    grade: 5,
    content: "三百个文件名，以前改一下午，现在敲一行就好了。",
    created_at: clock.at(-7, "22:40"),
    reply: {
      reply_content: "能把例子用到自己的工作里，比考高分更让我高兴。继续加油！",
      created_at: clock.at(-5, "09:05"),
    },
  };
  return comments;
}
