import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

export interface Courseware {
  id: number;
  ware_url: string;
  /** 1 a document, 3 a recording. */
  ware_type: number;
  ware_filename: string;
}

/** Hours of one subject. */
export interface ContractItem {
  id: number;
  sub_name: string;
  hours: number;
  /** What is taught in them, where the school has planned it. */
  chapters: { title: string; lessons: string[] }[];
}

/** The hours of a package that a learner has bought. */
export interface LessonContract {
  id: number;
  learner_id: number;
  /** 1 alone, 2 in a small group, 3 in a class. */
  type: number;
  /** 0 for hours that were bought at the school's desk. */
  order_id: number;
  title: string;
  classify_name: string;
  grade_name: string;
  items: ContractItem[];
  created_at: number;
}

/** A lesson out of a lesson-hour package, which the school has arranged for a learner. */
export interface ArrangedLesson {
  id: number;
  learner_id: number;
  /** 1 alone, 2 in a small group, 3 in a class. */
  type: number;
  /** 1 online, 2 face to face. */
  class_type: number;
  teacher_id: number;
  /** The hours that it takes one of; 0 for none. */
  item_id: number;
  /** Its place in their outline, from 1; 0 for none. */
  chapter_id: number;
  /** The teacher's slot, when the learner has booked it. */
  period_id: number;
  chapter_title: string;
  sub_name: string;
  classify_name: string;
  grade_name: string;
  /** The class that it is held for. */
  group_name: string;
  /** The room in which it is held. */
  class_name: string;
  /** The campus of a lesson face to face; 0 for none. */
  campus_id: number;
  start_at: number;
  end_at: number;
  notes: Courseware[];
  notes_url: string;
  has_attended: boolean;
  has_leave: boolean;
  /** What the learner and the teacher say of it. */
  s_remark: string;
  t_remark: string;
}

/** A lesson, with defaults for all that isn't given. */
export const arranged = (
  fields: Partial<ArrangedLesson> & Pick<ArrangedLesson, "learner_id" | "start_at" | "end_at">,
): Omit<ArrangedLesson, "id"> => ({
  ...{ type: 1, class_type: 1, teacher_id: 3, item_id: 0, chapter_id: 0, period_id: 0 },
  ...{ chapter_title: "", sub_name: "", classify_name: "", grade_name: "" },
  ...{ group_name: "", class_name: "", campus_id: 0, notes: [], notes_url: "" },
  ...{ has_attended: false, has_leave: false, s_remark: "", t_remark: "" },
  ...fields,
});

export interface ChatFile {
  file_name: string;
  file_url: string;
}

/** Between a learner and a teacher, about an arranged lesson. */
export interface ArrangedMessage {
  id: number;
  lesson_id: number;
  /** 0 the learner, 1 the teacher. */
  belong: number;
  chat_content: string;
  img_url: ChatFile[];
  file: ChatFile[];
  created_at: number;
  is_read: boolean;
}

/** A meeting of a class with its head teacher. */
export interface ClassMeeting {
  id: number;
  class_id: number;
  meeting_name: string;
  teacher_name: string;
  start_at: number;
  end_at: number;
  has_playback: boolean;
}

/** The ids of a contract's subjects begin with its own. */
const TRIAL_LESSON = 41;
const PYTHON = { classify_name: "职业技能", grade_name: "不限基础", teacher_id: 4 };

export function arrangedData(clock: Clock) {
  const lessonContracts: Record<string, LessonContract> = {};
  const contract = (
    fields: Pick<LessonContract, "title" | "classify_name"> & Partial<LessonContract>,
    days: number,
    ...items: [sub_name: string, hours: number, chapters?: ContractItem["chapters"]][]
  ) => {
    const id = 1 + Object.keys(lessonContracts).length;
    lessonContracts[id] = {
      ...{ id, learner_id: 1, type: 1, order_id: 0, grade_name: "不限基础" },
      items: items.map(([sub_name, hours, chapters = []], index) => ({
        ...{ id: id * 10 + 1 + index, sub_name, hours, chapters },
      })),
      created_at: clock.at(days, "10:12"),
      ...fields,
    };
  };
  contract(
    { title: "考研英语一对一·二十课时", classify_name: "考研" },
    -30,
    [
      "阅读",
      12,
      [
        { title: "读懂句子", lessons: ["长难句拆解", "指代与省略"] },
        { title: "读懂题目", lessons: ["主旨题", "细节题", "推断题"] },
      ],
    ],
    ["写作", 8],
  );
  contract(
    { title: "Python 小组课·十课时", classify_name: "职业技能", type: 2, order_id: 12 },
    -3,
    ["编程", 10],
  );
  contract(
    { title: "教资试讲面授班课·八课时", classify_name: "教师资格", grade_name: "", type: 3 },
    -15,
    ["试讲", 6],
    ["答辩", 2],
  );
  contract(
    { title: "教资试讲一对一·十课时", classify_name: "教师资格", grade_name: "小学语文" },
    -40,
    [
      "试讲",
      10,
      [
        { title: "站上讲台", lessons: ["第一课时", "第二课时", "第三课时"] },
        { title: "完整试讲", lessons: ["导入与板书", "提问与追问"] },
        { title: "考前模拟", lessons: [] },
      ],
    ],
  );
  contract({ title: "会计实务一对一·六课时", classify_name: "财会" }, -50, ["会计实务", 6]);

  const arrangedLessons: Record<string, ArrangedLesson> = {};
  const lesson = (fields: Partial<ArrangedLesson>, days: number, from: string, to: string) => {
    const id = 1 + Object.keys(arrangedLessons).length;
    const times = { start_at: clock.at(days, from), end_at: clock.at(days, to) };
    const subject = { sub_name: "试讲", classify_name: "教师资格", grade_name: "小学语文" };
    arrangedLessons[id] = { id, ...arranged({ learner_id: 1, ...subject, ...times, ...fields }) };
  };
  const handout = {
    id: 1,
    ware_url: media("handout.pdf"),
    ware_type: 1,
    ware_filename: "讲义.pdf",
  };
  const recording = {
    id: 2,
    ware_url: media("lesson.mp3"),
    ware_type: 3,
    ware_filename: "示范朗读.mp3",
  };
  const own = { item_id: TRIAL_LESSON };
  lesson(
    {
      ...own,
      chapter_id: 1,
      chapter_title: "第一课时",
      has_attended: true,
      notes_url: media("handout.pdf"),
      t_remark: "开场很自然，板书可以再收一收。",
    },
    -1,
    "10:00",
    "11:00",
  );
  lesson(
    { ...own, chapter_id: 2, chapter_title: "第二课时", notes: [handout, recording] },
    1,
    "08:30",
    "09:30",
  );
  lesson({ type: 2, chapter_title: "小组互评", sub_name: "说课" }, 1, "10:00", "11:30");
  const ofClass = { type: 3, class_type: 2, teacher_id: 7, group_name: "教资面授一班" };
  lesson(
    { ...ofClass, sub_name: "板书", class_name: "滨江校区 A101", notes_url: media("handout.pdf") },
    1,
    "14:00",
    "16:00",
  );
  lesson(
    { ...own, chapter_id: 3, chapter_title: "第三课时", class_type: 2, campus_id: 1 },
    3,
    "10:00",
    "11:00",
  );
  lesson({ ...own, has_leave: true }, 6, "19:00", "20:00");
  lesson({ ...ofClass, item_id: 31, class_name: "滨江校区 A203" }, 8, "14:00", "16:00");
  lesson(
    { ...ofClass, item_id: 32, group_name: "教资答辩冲刺班", class_type: 1, sub_name: "答辩" },
    9,
    "14:00",
    "15:30",
  );
  // One is always on air.
  const start_at = Math.max(clock.at(0), clock.now - 25 * 60);
  lesson(
    { type: 2, sub_name: "编程", item_id: 21, start_at, end_at: start_at + 5400, ...PYTHON },
    0,
    "00:00",
    "00:00",
  );
  // The lessons of the weeks before.
  for (let week = 1; week <= 12; week++) {
    lesson(
      {
        ...{ sub_name: "教案", has_attended: true },
        s_remark: week % 3 ? "" : "老师讲得很细，例子也都是考场上真会遇到的。",
        t_remark: week % 2 ? "" : "这一周的教案结构清楚，提问可以再开放一些。",
      },
      -7 * week,
      "10:00",
      "11:00",
    );
  }

  const arrangedMessages: Record<string, ArrangedMessage> = {};
  const say = (belong: number, time: string, fields: Partial<ArrangedMessage>) => {
    const id = 1 + Object.keys(arrangedMessages).length;
    arrangedMessages[id] = {
      ...{ id, lesson_id: 2, belong, chat_content: "", img_url: [], file: [], is_read: false },
      created_at: clock.at(-1, time),
      ...fields,
    };
  };
  say(0, "12:20", {
    chat_content: "老师好，这是我重写的板书，想请您先看一眼。",
    img_url: [{ file_name: "板书.jpg", file_url: media("snap-board.jpg") }],
  });
  say(1, "18:05", {
    chat_content: "标题可以再短一点。把这份讲义看完，上课我们直接试讲。",
    file: [{ file_name: "板书设计的五个原则.pdf", file_url: media("handout.pdf") }],
  });

  const classMeetings: Record<string, ClassMeeting> = {};
  const meeting = (
    meeting_name: string,
    start_at: number,
    minutes: number,
    has_playback = false,
  ) => {
    const id = 1 + Object.keys(classMeetings).length;
    classMeetings[id] = {
      ...{ id, class_id: 205, meeting_name, teacher_name: "周晓棠", has_playback },
      ...{ start_at, end_at: start_at + minutes * 60 },
    };
  };
  meeting("开班第一次班会", clock.at(-15, "19:00"), 40, true);
  meeting("月末复盘班会", clock.at(0, "18:30"), 40);
  meeting("考前动员班会", clock.at(6, "19:00"), 40);
  meeting("分组抽签", clock.at(-14, "12:30"), 15);
  meeting("随堂答疑", start_at, 90);
  return { lessonContracts, arrangedLessons, arrangedMessages, classMeetings };
}
