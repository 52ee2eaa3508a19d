/*
 * Holds the certificates that can be earned and the awards made to learners. A certificate lists
 * its conditions as courses and exams by id, and an award points back to its certificate through
 * `certificate_id`. The conditions are only data here; nothing in this code tests whether an award
 * meets them.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

/** What it takes to get a certificate; `type` is 1 for what is compulsory, 2 for a choice. */
export interface Certificate {
  id: number;
  name: string;
  /** `progress` is the percentage of each lesson that must be watched. */
  courses: { type: 1 | 2; course_id: number; progress: number }[];
  exams: { type: 1 | 2; exam_id: number; must_pass: boolean }[];
  /** How many of the choices are needed. */
  option_num: number;
  /**
   * 1 for certificate 3, the one with an exam of type 2, and 0 for the others.
   */
  exam_num: number;
}

export interface Award {
  id: number;
  certificate_id: number;
  learner_id: number;
  number: string;
  url: string;
  created_at: number;
  /**
   * `null` while the award stands. A withdrawn award keeps its number and picture, so this field
   * has to be read before it is shown as valid.
   */
  withdrawal: { reason: string; withdraw_time: number } | null;
}

export function certificateData(clock: Clock) {
  // Each key repeats the `id` inside. Certificate 3 shows the choices at work: course 103 is
  // compulsory at 90 percent, while 102 and 111 are choices at 50 percent each.
  const certificates: Record<string, Certificate> = {
    1: {
      id: 1,
      name: "初级会计实务结业证书",
      courses: [{ type: 1, course_id: 101, progress: 80 }],
      exams: [{ type: 1, exam_id: 901, must_pass: true }],
      option_num: 0,
      exam_num: 0,
    },
    2: {
      id: 2,
      name: "Python 数据助手证书",
      courses: [{ type: 1, course_id: 110, progress: 60 }],
      exams: [],
      option_num: 0,
      exam_num: 0,
    },
    3: {
      id: 3,
      name: "出纳岗位实操证书",
      courses: [
        { type: 1, course_id: 103, progress: 90 },
        { type: 2, course_id: 102, progress: 50 },
        { type: 2, course_id: 111, progress: 50 },
      ],
      exams: [{ type: 2, exam_id: 901, must_pass: false }],
      option_num: 1,
      exam_num: 1,
    },
    4: {
      id: 4,
      name: "家庭健康档案师证书",
      courses: [{ type: 1, course_id: 116, progress: 80 }],
      exams: [],
      option_num: 0,
      exam_num: 0,
    },
    5: {
      id: 5,
      name: "自动化办公能手证书",
      courses: [{ type: 1, course_id: 110, progress: 100 }],
      exams: [],
      option_num: 0,
      exam_num: 0,
    },
    6: {
      id: 6,
      name: "会计基础结业证书",
      courses: [],
      exams: [{ type: 1, exam_id: 903, must_pass: true }],
      option_num: 0,
      exam_num: 0,
    },
  };
  // All belong to learner 1. The second was given 60 days ago and withdrawn 48 days ago, so it
  // stood for twelve days.
  const awards: Record<string, Award> = {
    1: {
      id: 1,
      certificate_id: 2,
      learner_id: 1,
      number: "HY-PY-2026-00318",
      url: media("certificate-2.jpg"),
      created_at: clock.at(-30, "16:20"),
      withdrawal: null,
    },
    2: {
      id: 2,
      certificate_id: 5,
      learner_id: 1,
      number: "HY-AO-2026-00077",
      url: media("certificate-5.jpg"),
      created_at: clock.at(-60, "10:05"),
      withdrawal: {
        reason: "结课作业与他人雷同，重新提交后可再次申请。",
        withdraw_time: clock.at(-48, "11:30"),
      },
    },
    3: {
      id: 3,
      certificate_id: 6,
      learner_id: 1,
      number: "HY-KJ-2026-01204",
      url: media("certificate-6.jpg"),
      created_at: clock.at(-9, "21:13"),
      withdrawal: null,
    },
  };
  return { certificates, awards };
}
