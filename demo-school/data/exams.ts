import type { Clock } from "../clock.ts";

export interface Exam {
  id: number;
  test_title: string;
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
}

export interface ExamApplication {
  exam_id: number;
  learner_id: number;
  created_at: number;
}

export function examData(clock: Clock) {
  const exams: Record<string, Exam> = {
    901: {
      id: 901,
      test_title: "初级会计全国模考大赛（第三期）",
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
    },
    902: {
      id: 902,
      test_title: "省考行测全真模拟卷",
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
    },
  };
  const examApplications: Record<string, ExamApplication> = {
    1: { exam_id: 901, learner_id: 1, created_at: clock.at(-4, "20:15") },
    2: { exam_id: 903, learner_id: 1, created_at: clock.at(-40, "21:02") },
  };
  return { exams, examApplications };
}
