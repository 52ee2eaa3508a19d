import type { Clock } from "../clock.ts";

/** Lessons with one teacher, and what is kept of them. */

/** A lesson that a learner has booked and paid for. */
export interface Appointment {
  id: number;
  learner_id: number;
  teacher_id: number;
  title: string;
  start_at: number;
  end_at: number;
  cancelled_at?: number;
  /** The learner's rating. */
  mark?: { grade: number; content: string; tag_id: string };
  /** What the teacher says of the learner. */
  comment?: string;
}

/** A lesson on offer: whoever buys it has the appointment. */
export interface OtoCourse {
  id: number;
  teacher_id: number;
  title: string;
  price: number;
  start_at: number;
  end_at: number;
}

/** Between a learner and a teacher, about one appointment. */
export interface LessonMessage {
  id: number;
  appointment_id: number;
  /** 0 the learner, 1 the teacher. */
  belong: number;
  content: string;
  /** Address to name. */
  img_url: Record<string, string>[];
  file: Record<string, string>[];
  created_at: number;
}

/** The first id of the slots in the teachers' weekly plans. */
export const FIRST_SLOT = 18001;

export function appointmentData(clock: Clock) {
  const appointments: Record<string, Appointment> = {};
  const booked = (
    teacher_id: number,
    title: string,
    days: number,
    time: string,
    more: Partial<Appointment> = {},
  ) => {
    const id = Object.keys(appointments).length + 1;
    const start_at = clock.at(days, time);
    const end_at = start_at + 3600;
    appointments[id] = { id, learner_id: 1, teacher_id, title, start_at, end_at, ...more };
  };
  booked(3, "试讲一对一", 2, "19:00");
  booked(1, "会计答疑一对一", -6, "20:00", {
    comment: "长期股权投资已经理清了，回去把三道真题再做一遍。",
  });
  booked(2, "行测诊断一对一", -13, "19:30", {
    mark: { grade: 5, content: "老师把我的做题顺序整个改了，快了不少。", tag_id: "1,3" },
  });
  booked(4, "代码评审一对一", -8, "21:00", { cancelled_at: clock.at(-9, "12:20") });

  const otoCourses: Record<string, OtoCourse> = {};
  const offer = (id: number, teacher_id: number, title: string, price: number, start: number) => {
    otoCourses[id] = { id, teacher_id, title, price, start_at: start, end_at: start + 3600 };
  };
  offer(1, 1, "会计答疑一对一", 12900, clock.at(3, "19:30"));
  offer(2, 3, "试讲一对一", 16900, clock.at(4, "19:30"));
  offer(3, 2, "行测诊断一对一", 0, clock.at(5, "19:30"));
  // The weekly plans: this week and the next, whatever day it is.
  let slot = FIRST_SLOT;
  for (let days = -6; days <= 13; days++) {
    for (const time of ["09:00", "10:30", "14:00", "19:00", "20:15"]) {
      const start = clock.at(days, time);
      offer(slot++, 1, "会计答疑一对一", 12900, start);
      offer(slot++, 2, "行测诊断一对一", 0, start);
      if (days % 2) offer(slot++, 3, "试讲一对一", 16900, start);
    }
  }
  // A slot that another learner has taken.
  booked(1, "会计答疑一对一", 1, "14:00", { learner_id: 5 });
  booked(2, "行测诊断一对一", 1, "14:00", { learner_id: 6 });

  const lessonMessages: Record<string, LessonMessage> = {};
  const say = (
    belong: number,
    content: string,
    time: string,
    more: Partial<LessonMessage> = {},
  ) => {
    const id = Object.keys(lessonMessages).length + 1;
    const created_at = clock.at(-1, time);
    const own = { id, appointment_id: 1, belong, content, img_url: [], file: [], created_at };
    lessonMessages[id] = { ...own, ...more };
  };
  say(0, "老师好，我抽到的是《荷花》，想先听听导入怎么设计。", "20:10", {
    img_url: [{ "/demo/media/snap-notes.jpg": "教案第一页.jpg" }],
  });
  say(1, "可以先用一张图片提问，两句话就进入课文。讲义发你了，课前看一遍。", "21:35", {
    file: [{ "/demo/media/handout.pdf": "试讲十分钟结构.pdf" }],
  });

  return { appointments, otoCourses, lessonMessages };
}
