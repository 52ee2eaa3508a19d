import type { Clock } from "../clock.ts";
import type { Paper, PaperSection } from "./papers.ts";
import { blankReport, givenAnswer, type PracticeReport } from "./practice.ts";
import type { Question } from "./questions.ts";

export interface Exam {
  id: number;
  test_title: string;
  remark: string;
  /** 1 anybody may sign up, 2 it comes with its courses. */
  is_public: number;
  /** Courses that it belongs to. */
  course_ids: number[];
  /** How far, in per cent, these must be studied before. */
  requires: { course_id: number; rate: number }[];
  /** 3 once it was taken down; with `view_exam` 1 its learners may still look at their reports. */
  status: number;
  view_exam: number;
  /** When it may be entered, Unix seconds; 0 for a standing exam. */
  start_time: number;
  end_time: number;
  /** When everybody must have handed in, 0 for never. */
  access_end_time: number;
  /** Seconds for answering, 0 for no limit. */
  time: number;
  /** How often it may be sat, 0 for any number. */
  times: number;
  sections: PaperSection[];
  total_ques_num: number;
  score: number;
  pass_score: number;
  /** 1 when a teacher marks the short answers, and how many seconds that takes. */
  audit: number;
  marking_time: number;
  /** 1 shows scores and results, 2 hides them. */
  show_answer_rule: number;
  /** When ranks that count a teacher's marks are published, 0 at once. */
  publish_time: number;
  price: number;
  underlined_price: number;
  vip_price: number;
  /** 1 when the member price applies. */
  switch: number;
  apply_num: number;
  group_name: string;
  /** The deposit for a seat in an exam room, and whether the learner picks the seat (1) or gets one (2). */
  bet_price: number;
  is_auto_select: number;
}

/** Where an exam can be sat in person. */
export interface ExamPlace {
  id: number;
  exam_id: number;
  name: string;
  province_name: string;
  city_name: string;
  district_name: string;
  address: string;
  rooms: {
    id: number;
    room_name: string;
    /** Rows, and seats in each. */
    area_x: number;
    area_y: number;
    /** Ids of seats that somebody has: the room's id, the row and the place in it, two digits each. */
    taken: number[];
  }[];
}

export interface ExamApplication {
  exam_id: number;
  learner_id: number;
  created_at: number;
}

type Room = [name: string, area_x: number, area_y: number, taken: number[]];

const REMARK =
  "<p>请在安静的环境里独立作答。中途退出不会丢失答案，有效期内可以回来继续。</p><p>时间一到，试卷会自动提交。</p>";

const MINUTE = 60;

export function examData(
  clock: Clock,
  questions: Record<string, Question>,
  papers: Record<string, Paper>,
) {
  const exams: Record<string, Exam> = {};
  /** `scores` are those of one question in each section of the paper. */
  const exam = (
    id: number,
    test_title: string,
    [paper, scores]: [number, number[]],
    fields: Partial<Exam>,
  ) => {
    const sections = (papers[paper]?.sections ?? []).map((section, index) => ({
      ...section,
      score: scores[index] ?? 1,
    }));
    const sizes = sections.map(({ question_ids }) => question_ids.length);
    const score = sections.reduce((sum, part) => sum + part.score * part.question_ids.length, 0);
    exams[id] = {
      id,
      test_title,
      remark: REMARK,
      is_public: 1,
      course_ids: [],
      requires: [],
      status: 1,
      view_exam: 1,
      start_time: 0,
      end_time: 0,
      access_end_time: fields.end_time ?? 0,
      time: 0,
      times: 0,
      sections,
      total_ques_num: sizes.reduce((sum, size) => sum + size, 0),
      score,
      pass_score: score * 0.6,
      audit: 2,
      marking_time: 3 * MINUTE,
      show_answer_rule: 1,
      publish_time: 0,
      price: 0,
      underlined_price: 0,
      vip_price: 0,
      switch: 0,
      apply_num: 300 + ((id * 97) % 900),
      group_name: "",
      bet_price: 0,
      is_auto_select: 2,
      ...fields,
    };
  };
  const accounting: [number, number[]] = [14001, [4, 6, 2, 5, 5, 10]];
  const tenQuestions: [number, number[]] = [14002, [8, 12, 8, 12]];
  const teaching: [number, number[]] = [14003, [5, 8, 4, 6, 8, 12]];
  const civil: [number, number[]] = [14004, [6, 10, 4, 5, 6]];

  exam(901, "初级会计全国模考大赛（第三期）", accounting, {
    course_ids: [101],
    start_time: clock.at(2, "09:00"),
    end_time: clock.at(2, "11:30"),
    time: 9000,
    times: 1,
    audit: 1,
    publish_time: clock.at(3, "20:00"),
    apply_num: 2318,
    group_name: "加入模考交流群",
  });
  exam(902, "省考行测全真模拟卷", civil, {
    course_ids: [106],
    requires: [
      { course_id: 121, rate: 60 },
      { course_id: 106, rate: 0 },
    ],
    start_time: clock.at(-3, "08:00"),
    end_time: clock.at(11, "22:00"),
    time: 7200,
    price: 1990,
    underlined_price: 3990,
    vip_price: 990,
    switch: 1,
    apply_num: 864,
    bet_price: 3000,
    is_auto_select: 1,
  });
  exam(903, "会计基础结业测试", tenQuestions, { course_ids: [101], time: 1200, apply_num: 5206 });
  exam(904, "教师资格笔试自测", teaching, {
    course_ids: [130],
    audit: 1,
    price: 990,
    vip_price: 490,
    switch: 1,
    apply_num: 1742,
    bet_price: 2000,
  });

  // Exams that open or close soon
  exam(905, "会计基础快问快答·下一场", tenQuestions, {
    start_time: clock.now + MINUTE,
    end_time: clock.now + 40 * MINUTE,
    time: 600,
  });
  exam(906, "会计基础快问快答·本场", tenQuestions, {
    start_time: clock.now - 59 * MINUTE,
    end_time: clock.now + MINUTE,
  });
  exam(907, "行测晚间限时赛", civil, {
    start_time: clock.now - 20 * MINUTE,
    end_time: clock.now + 10 * MINUTE,
    time: 1800,
    times: 1,
  });

  // What came with the learner's courses
  const ofCourse = { is_public: 2, course_ids: [104] };
  exam(908, "教资冲刺班·期中测验", teaching, {
    ...ofCourse,
    start_time: clock.at(-2, "09:00"),
    end_time: clock.at(9, "21:00"),
    time: 5400,
    audit: 1,
    marking_time: 3 * 86400,
    publish_time: clock.at(2, "20:00"),
  });
  exam(909, "教资冲刺班·入班测验", teaching, {
    ...ofCourse,
    start_time: clock.at(-21, "09:00"),
    end_time: clock.at(30, "21:00"),
    time: 5400,
    times: 3,
    audit: 1,
  });
  exam(910, "教资冲刺班·周测（一）", tenQuestions, {
    ...ofCourse,
    start_time: clock.at(-12, "19:00"),
    end_time: clock.at(-11, "21:00"),
    time: 1200,
  });
  exam(911, "教资冲刺班·心理测评", tenQuestions, { ...ofCourse, show_answer_rule: 2 });
  exam(912, "教资冲刺班·结业考试", teaching, {
    ...ofCourse,
    requires: [{ course_id: 104, rate: 80 }],
    time: 7200,
    audit: 1,
  });
  exam(913, "旧版教材摸底考", tenQuestions, { ...ofCourse, status: 3, view_exam: 2 });
  exam(914, "行测提速·结营测验", civil, { is_public: 2, course_ids: [106], time: 1200 });
  exam(915, "行测二十分钟热身", civil, { time: 1200, apply_num: 3087 });

  const examAttempts: Record<string, PracticeReport> = {};
  /** The first learner at an exam, with `right` of ten answers right; `done` is how much of the paper was answered. */
  const sat = (
    id: number,
    test_id: number,
    start_time: number,
    right: number,
    { done = 1, minutes = 16 } = {},
  ) => {
    const { test_title: title = "", sections = [], time = 0 } = exams[test_id] ?? {};
    const ids = sections.flatMap(({ question_ids }) => question_ids);
    const answers: PracticeReport["answers"] = {};
    for (const [index, ques_id] of ids.slice(0, ids.length * done).entries()) {
      const question = questions[ques_id];
      const isRight = (index * 7) % 10 < right;
      if (question) answers[ques_id] = givenAnswer(question, isRight, start_time);
    }
    const answer_time = minutes * MINUTE;
    examAttempts[id] = {
      ...blankReport(),
      ...{ id, learner_id: 1, type: 7, title, test_id, limit_time: time, start_time, answer_time },
      submit_time: done === 1 ? start_time + answer_time : 0,
      sections,
      answers,
    };
  };
  sat(15101, 903, clock.at(-30, "20:10"), 5);
  sat(15102, 903, clock.at(-9, "21:02"), 8, { minutes: 11 });
  sat(15103, 908, clock.at(-1, "19:30"), 7, { minutes: 71 });
  sat(15104, 909, clock.at(-20, "10:00"), 3, { minutes: 58 });
  sat(15105, 911, clock.at(-15, "10:00"), 6);
  sat(15106, 907, clock.now - 8 * MINUTE, 8, { done: 0.5, minutes: 7 });

  const examApplications: Record<string, ExamApplication> = {};
  for (const [index, exam_id] of [901, 903, 905, 906, 907].entries()) {
    const created_at = clock.at(-4 - index, "20:15");
    examApplications[index + 1] = { exam_id, learner_id: 1, created_at };
  }
  const examPlaces: Record<string, ExamPlace> = {};
  const place = (id: number, exam_id: number, name: string, where: string, rooms: Room[]) => {
    const [province_name = "", city_name = "", district_name = "", address = ""] = where.split(" ");
    examPlaces[id] = {
      id,
      exam_id,
      name,
      province_name,
      city_name,
      district_name,
      address,
      rooms: rooms.map(([room_name, area_x, area_y, taken], index) => ({
        id: id * 10 + index + 1,
        room_name,
        area_x,
        area_y,
        taken: taken.map((seat) => (id * 10 + index + 1) * 10000 + seat),
      })),
    };
  };
  place(1, 902, "杭州滨江校区", "浙江省 杭州市 滨江区 江南大道588号禾屿大厦3楼", [
    ["A101", 5, 6, [101, 102, 204, 305]],
    ["阶梯教室", 6, 8, [101, 108, 402, 403, 404]],
  ]);
  place(2, 902, "上海徐汇考点", "上海市 上海市 徐汇区 漕溪北路88号9楼", [
    ["B203", 4, 5, [101, 203]],
  ]);
  place(3, 904, "成都高新校区", "四川省 成都市 武侯区 天府二街368号A座6楼", [
    ["二号教室", 3, 6, [101, 206]],
  ]);
  place(4, 904, "杭州文三校区", "浙江省 杭州市 西湖区 文三路259号二层", [["二层东", 3, 4, []]]);

  return { exams, examAttempts, examApplications, examPlaces };
}
