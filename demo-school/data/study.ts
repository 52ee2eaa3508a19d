import type { Clock } from "../clock.ts";

export type ItemKind =
  "course" | "class" | "package" | "pack" | "micro" | "ebook" | "paper" | "clockIn";

/** What a learner owns. Whoever buys a class or a package also owns its courses. */
export interface Purchase {
  id: number;
  learner_id: number;
  kind: ItemKind;
  item_id: number;
  created_at: number;
  /** The order that brought it, 0 for what the learner had before. */
  order_id: number;
}

/** How far a learner has come in a lesson. */
export interface Progress {
  learner_id: number;
  lesson_id: number;
  /** Seconds from the start of the video. */
  position: number;
  /** Seconds watched in all. */
  watched: number;
  updated_at: number;
}

/** A one-to-one lesson with a teacher. */
export interface Appointment {
  id: number;
  learner_id: number;
  teacher_id: number;
  title: string;
  start_at: number;
  end_at: number;
}

/** A one-to-one lesson on offer: whoever buys it has the appointment. */
export interface OtoCourse {
  id: number;
  teacher_id: number;
  title: string;
  price: number;
  start_at: number;
  end_at: number;
}

export interface Homework {
  id: number;
  learner_id: number;
  title: string;
  course_id: number;
  /** 1 not handed in, 2 handed in, 3 marked. */
  status: number;
  deadline: number;
}

/** A question that a learner has put aside: 3 from practice, 7 from an exam. */
export interface Favourite {
  id: number;
  learner_id: number;
  ques_id: number;
  type: number;
  created_at: number;
}

export function studyData(clock: Clock) {
  const purchases: Record<string, Purchase> = {};
  const own = (learner_id: number, kind: ItemKind, item_id: number, days: number) => {
    const id = Object.keys(purchases).length + 1;
    const created_at = clock.at(days, "20:30");
    purchases[id] = { id, learner_id, kind, item_id, created_at, order_id: 0 };
  };
  own(1, "course", 101, -62);
  own(1, "course", 104, -21);
  own(1, "course", 110, -118);
  own(1, "course", 121, -3);
  own(1, "class", 204, -110);
  own(1, "micro", 502, -15);
  own(1, "ebook", 701, -40);
  own(1, "ebook", 703, -12);
  own(2, "course", 106, -30);

  const progress: Record<string, Progress> = {};
  const watch = (lesson_id: number, position: number, watched: number, days: number) => {
    progress[`1-${lesson_id}`] = {
      learner_id: 1,
      lesson_id,
      position,
      watched,
      updated_at: clock.at(days, "22:10"),
    };
  };
  watch(10101, 0, 1980, -60);
  watch(10102, 0, 1860, -58);
  watch(10103, 725, 725, -2);
  watch(11001, 0, 1340, -115);
  watch(11002, 0, 1420, -112);
  watch(11003, 318, 318, -33);

  const appointments: Record<string, Appointment> = {
    1: {
      id: 1,
      learner_id: 1,
      teacher_id: 3,
      title: "试讲一对一",
      start_at: clock.at(2, "19:00"),
      end_at: clock.at(2, "20:00"),
    },
    2: {
      id: 2,
      learner_id: 1,
      teacher_id: 1,
      title: "会计答疑一对一",
      start_at: clock.at(-6, "20:00"),
      end_at: clock.at(-6, "21:00"),
    },
  };
  const otoCourses: Record<string, OtoCourse> = {};
  const oto = (id: number, teacher_id: number, title: string, price: number, days: number) => {
    const [start_at, end_at] = [clock.at(days, "19:30"), clock.at(days, "20:30")];
    otoCourses[id] = { id, teacher_id, title, price, start_at, end_at };
  };
  oto(1, 1, "会计答疑一对一", 12900, 3);
  oto(2, 3, "试讲一对一", 16900, 4);
  oto(3, 2, "行测诊断一对一", 0, 5);

  const homeworks: Record<string, Homework> = {
    1: {
      id: 1,
      learner_id: 1,
      title: "写一篇教学设计",
      course_id: 104,
      status: 1,
      deadline: clock.at(2, "22:00"),
    },
    2: {
      id: 2,
      learner_id: 1,
      title: "奶茶店第一周的分录",
      course_id: 101,
      status: 1,
      deadline: clock.at(5, "22:00"),
    },
    3: {
      id: 3,
      learner_id: 1,
      title: "批量改名脚本",
      course_id: 110,
      status: 3,
      deadline: clock.at(-90, "22:00"),
    },
  };
  const signIns: Record<string, { learner_id: number; day: string }> = {};
  for (const days of [-1, -2, -3, -5]) {
    signIns[`1-${clock.day(days)}`] = { learner_id: 1, day: clock.day(days) };
  }
  return {
    purchases,
    progress,
    appointments,
    otoCourses,
    homeworks,
    signIns,
    favourites: {} as Record<string, Favourite>,
  };
}
