/*
 * Supplies the teachers as plain records keyed by id. A helper fills in what follows from the id,
 * namely the pictures and the place in the order, and the table adds what is particular to each
 * person. Nothing here depends on the time, so no clock is passed in. The sample reviews name
 * teachers 1, 2 and 8 by number, so those ids have to stay.
 */
import { media } from "./media.ts";

/**
 * The two flags at the end are independent: teachers 1, 3 and 4 have both, 2, 6 and 7 take
 * consultations alone, 5 and 8 bookings alone.
 */
export interface Teacher {
  id: number;
  real_name: string;
  /** 0 man, 1 woman. */
  sex: number;
  age: number;
  teach_age: number;
  photo: string;
  avatar: string;
  /**
   * Empty for a teacher without a title, as for 7 and 8.
   */
  level_name: string;
  marketing_language: string;
  /**
   * Plain text whose paragraphs are parted by a line break, not HTML.
   */
  introduction: string;
  tag_content: string[];
  /** Takes consultations. */
  is_consult: number;
  /** Takes bookings of lesson periods. */
  is_invite_teacher: number;
  /**
   * A teacher can have several, as 3 does with 12 and 17, and teachers can share one: 16 belongs
   * to both 4 and 8.
   */
  attr_val_ids: number[];
  sort: number;
}

/**
 * Derives the pictures from the id: 3 gives `teacher-3.jpg` and `teacher-3-avatar.jpg`, so a new
 * teacher needs two files named like that. `Omit` keeps callers from passing the derived fields,
 * which matters because `fields` is spread last and would win over them.
 */
const teacher = (
  id: number,
  fields: Omit<Teacher, "id" | "photo" | "avatar" | "sort">,
): Teacher => ({
  id,
  photo: media(`teacher-${id}.jpg`),
  avatar: media(`teacher-${id}-avatar.jpg`),
  sort: id,
  ...fields,
});

/**
 * Each call builds new records, so a change to one result doesn't show in another.
 */
export function teacherData() {
  // The key and the first argument are both written by hand and must be the same number, or a
  // lookup by key returns a teacher with a different id.
  const teachers: Record<string, Teacher> = {
    1: teacher(1, {
      real_name: "沈知秋",
      sex: 1,
      age: 38,
      teach_age: 12,
      level_name: "金牌讲师",
      marketing_language: "把会计讲成故事，零基础也能听懂",
      introduction:
        "注册会计师，曾在会计师事务所做了六年审计。\n2014 年起专职教学，带过的学员里有宝妈、有转行的工程师，也有 52 岁还想考证的老出纳。课上爱用菜市场、奶茶店举例子。",
      tag_content: ["思路清晰", "例子接地气", "答疑很快"],
      is_consult: 1,
      is_invite_teacher: 1,
      attr_val_ids: [11],
    }),
    2: teacher(2, {
      real_name: "周砚",
      sex: 0,
      age: 35,
      teach_age: 9,
      level_name: "特级讲师",
      marketing_language: "行测提速，从删掉多余的步骤开始",
      introduction:
        "应用数学硕士，主讲行测，也带申论和考研政治。\n研究近十年省考真题，整理出一套“先看选项再动笔”的解题次序，学员平均提速四分之一。",
      tag_content: ["方法实用", "节奏紧凑", "重点突出"],
      is_consult: 1,
      is_invite_teacher: 0,
      attr_val_ids: [13],
    }),
    3: teacher(3, {
      real_name: "林若溪",
      sex: 1,
      age: 32,
      teach_age: 8,
      level_name: "金牌讲师",
      marketing_language: "前小学班主任，陪你走进真正的课堂",
      introduction:
        "在公立小学教了五年语文，当过三年面试考官助理。\n她的试讲课会把你讲的每一分钟录下来，一句一句陪你改，直到你站上讲台不再发抖。",
      tag_content: ["温柔耐心", "点评细致", "很会鼓励人"],
      is_consult: 1,
      is_invite_teacher: 1,
      attr_val_ids: [12, 17],
    }),
    4: teacher(4, {
      real_name: "顾北辰",
      sex: 0,
      age: 34,
      teach_age: 6,
      level_name: "高级讲师",
      marketing_language: "写给普通人的编程课",
      introduction:
        "做过八年数据工程师，现在只想让更多人用代码少加班。\n课程里的每个练习都来自真实工作：对账、排班、批量改文件名、自动出周报。",
      tag_content: ["案例真实", "代码规范", "幽默"],
      is_consult: 1,
      is_invite_teacher: 1,
      attr_val_ids: [16],
    }),
    5: teacher(5, {
      real_name: "许念安",
      sex: 1,
      age: 36,
      teach_age: 11,
      level_name: "特级讲师",
      marketing_language: "长难句不难，难的是没人陪你拆",
      introduction:
        "英语语言文学硕士，考研英语阅读与写作主讲。\n每年带着学员把近十五年的真题从头拆一遍，讲义上的手写批注被学员称为“安安笔记”。",
      tag_content: ["讲义精美", "督学严格", "发音好听"],
      is_consult: 0,
      is_invite_teacher: 1,
      attr_val_ids: [14],
    }),
    6: teacher(6, {
      real_name: "秦川",
      sex: 0,
      age: 45,
      teach_age: 13,
      level_name: "金牌讲师",
      marketing_language: "工地上干过十年，图纸我替你看懂",
      introduction:
        "一级建造师、注册消防工程师，主持过十余个公共建筑项目。\n讲规范先讲现场，一张照片、一个节点，条文自然就记住了。",
      tag_content: ["经验丰富", "现场感强", "押题准"],
      is_consult: 1,
      is_invite_teacher: 0,
      attr_val_ids: [15],
    }),
    7: teacher(7, {
      real_name: "宋晚晴",
      sex: 1,
      age: 41,
      teach_age: 10,
      level_name: "",
      marketing_language: "先照顾好自己，再照顾好家人",
      introduction:
        "营养与食品卫生学硕士，曾任社区医院健康管理中心主管。\n兼任普通话水平测试辅导老师，一副好嗓子，学员说听她的课像听电台。",
      tag_content: ["声音治愈", "知识面广", "作业批得认真"],
      is_consult: 1,
      is_invite_teacher: 0,
      attr_val_ids: [17],
    }),
    8: teacher(8, {
      real_name: "陆时雨",
      sex: 0,
      age: 29,
      teach_age: 4,
      level_name: "",
      marketing_language: "审美可以练，作品会说话",
      introduction:
        "独立设计师，短片导演，作品入选过两届青年设计展。\n从选题、拍摄到剪辑一条龙带练，结课时每个人都会有一支能放进简历的作品。",
      tag_content: ["有创意", "作业有趣", "改稿很细"],
      is_consult: 0,
      is_invite_teacher: 1,
      attr_val_ids: [16],
    }),
  };
  return { teachers };
}
