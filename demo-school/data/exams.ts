import type { Clock } from "../clock.ts";

export interface Exam {
  id: number;
  test_title: string;
  /** Courses that it belongs to. */
  course_ids?: number[];
  /** How far, in per cent, these must be studied before. */
  requires?: { course_id: number; rate: number }[];
  /** Unix seconds; 0 for a standing exam. */
  start_time: number;
  end_time: number;
  /** Seconds for answering, 0 for no limit. */
  time: number;
  total_ques_num: number;
  score: number;
  pass_score: number;
  price: number;
  underlined_price: number;
  vip_price: number;
  /** 1 when the member price applies. */
  switch: number;
  apply_num: number;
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

export function examData(clock: Clock) {
  const exams: Record<string, Exam> = {
    901: {
      id: 901,
      test_title: "初级会计全国模考大赛（第三期）",
      course_ids: [101],
      start_time: clock.at(2, "09:00"),
      end_time: clock.at(2, "11:30"),
      time: 9000,
      total_ques_num: 55,
      score: 100,
      pass_score: 60,
      price: 0,
      underlined_price: 0,
      vip_price: 0,
      switch: 0,
      apply_num: 2318,
      bet_price: 0,
      is_auto_select: 2,
    },
    902: {
      id: 902,
      test_title: "省考行测全真模拟卷",
      course_ids: [101, 130],
      requires: [
        { course_id: 101, rate: 60 },
        { course_id: 106, rate: 0 },
      ],
      start_time: clock.at(-3, "08:00"),
      end_time: clock.at(11, "22:00"),
      time: 7200,
      total_ques_num: 120,
      score: 100,
      pass_score: 60,
      price: 1990,
      underlined_price: 3990,
      vip_price: 990,
      switch: 1,
      apply_num: 864,
      bet_price: 3000,
      is_auto_select: 1,
    },
    903: {
      id: 903,
      test_title: "Python 入门结业测试",
      start_time: 0,
      end_time: 0,
      time: 3600,
      total_ques_num: 30,
      score: 100,
      pass_score: 70,
      price: 0,
      underlined_price: 0,
      vip_price: 0,
      switch: 0,
      apply_num: 5206,
      bet_price: 0,
      is_auto_select: 2,
    },
    904: {
      id: 904,
      test_title: "普通话水平自测",
      start_time: 0,
      end_time: 0,
      time: 0,
      total_ques_num: 24,
      score: 100,
      pass_score: 80,
      price: 990,
      underlined_price: 0,
      vip_price: 490,
      switch: 1,
      apply_num: 1742,
      bet_price: 2000,
      is_auto_select: 2,
    },
  };
  const examApplications: Record<string, ExamApplication> = {
    1: { exam_id: 901, learner_id: 1, created_at: clock.at(-4, "20:15") },
    2: { exam_id: 903, learner_id: 1, created_at: clock.at(-40, "21:02") },
  };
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
    ["语音室", 3, 6, [101, 206]],
  ]);
  place(4, 904, "杭州文三校区", "浙江省 杭州市 西湖区 文三路259号二层", [["二层东", 3, 4, []]]);

  return { exams, examApplications, examPlaces };
}
