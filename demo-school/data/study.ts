import type { Clock } from "../clock.ts";
import { media } from "./media.ts";
import { SIGNED_ORDER, SIGNING_ORDER } from "./sampleOrders.ts";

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
  /** The contract of a thing without an order, as orders have it in `sign_status`. */
  sign_status?: number;
}

/** What is special about a learner's course. Most courses have no such record. */
export interface Enrolment {
  learner_id: number;
  course_id: number;
  /** Taken from the list of courses by the learner. */
  is_hidden: boolean;
  /** Shut out by the school. */
  is_barred: boolean;
  /** The order behind it was cancelled afterwards. */
  is_void: boolean;
}

/** Where the learners of a course meet: a picture to scan (1) or a link (2). */
export interface StudyGroup {
  code_type: number;
  code_title: string;
  code_img: string;
}

/** A learner who can't come to a lesson of a class; 1 waits for the head teacher, 2 granted, 3 refused. */
export interface Leave {
  id: number;
  learner_id: number;
  class_id: number;
  lesson_id: number;
  leave_cause: string;
  status: number;
  created_at: number;
}

/** How far a learner has come in a lesson. */
export interface Progress {
  learner_id: number;
  lesson_id: number;
  /** Seconds from the start of the film: where the learner left it, and the farthest point. */
  position: number;
  furthest: number;
  /** Seconds watched in all. */
  watched: number;
  updated_at: number;
}

export function studyData(clock: Clock) {
  const purchases: Record<string, Purchase> = {};
  const own = (
    learner_id: number,
    kind: ItemKind,
    item_id: number,
    days: number,
    { sign_status, order_id = 0 }: Partial<Purchase> = {},
  ) => {
    const id = Object.keys(purchases).length + 1;
    const created_at = clock.at(days, "20:30");
    purchases[id] = { id, learner_id, kind, item_id, created_at, order_id, sign_status };
  };
  own(1, "class", 208, -160);
  own(1, "class", 209, -240);
  own(1, "class", 210, -420);
  own(1, "course", 101, -62);
  own(1, "course", 104, -21);
  own(1, "course", 110, -118);
  own(1, "course", 121, -3);
  own(1, "class", 204, -110);
  own(1, "course", 111, -380);
  own(1, "course", 116, -45);
  own(1, "course", 123, -200);
  own(1, "course", 125, -30);
  own(1, "course", 130, -12);
  own(1, "class", 205, -20);
  own(1, "micro", 502, -15);
  own(1, "ebook", 701, -40);
  own(1, "ebook", 703, -12);
  own(1, "paper", 1104, -8);
  own(2, "course", 106, -30);
  own(1, "course", 129, -1, { sign_status: 0, order_id: SIGNING_ORDER });
  own(1, "course", 131, -400);
  own(1, "course", 132, -45);
  own(1, "course", 133, -3, { sign_status: 2, order_id: SIGNED_ORDER });
  own(1, "course", 135, -150);
  own(1, "package", 305, -118);
  for (const clockIn of [3, 4, 5, 11]) own(1, "clockIn", clockIn, -4);
  for (const clockIn of [6, 7, 9]) own(1, "clockIn", clockIn, -31);
  for (const learner of [2, 3, 4, 5, 6, 7, 8, 9, 10]) {
    for (const clockIn of [1, 3, 4, 5, 6, 7, 10]) own(learner, "clockIn", clockIn, -14);
  }

  const progress: Record<string, Progress> = {};
  const watch = (learner_id: number, lesson_id: number, furthest: number, days: number) => {
    progress[`${learner_id}-${lesson_id}`] = {
      learner_id,
      lesson_id,
      position: furthest,
      furthest,
      watched: furthest,
      updated_at: clock.at(days, "22:10"),
    };
  };
  watch(1, 10101, 20, -60);
  watch(1, 10102, 20, -58);
  watch(1, 10103, 8, -2);
  for (let lesson = 11001; lesson <= 11010; lesson++) watch(1, lesson, 20, -33);
  for (const lesson of [12501, 12502, 12503, 12504]) watch(1, lesson, 20, -20);
  for (const lesson of [11101, 11102, 11103, 11104, 11105, 11106]) watch(1, lesson, 20, -200);
  watch(1, 13001, 20, -10);

  const enrolments: Record<string, Enrolment> = {};
  const mark = (course_id: number, state: Partial<Enrolment>) => {
    const fresh = { is_hidden: false, is_barred: false, is_void: false };
    enrolments[`1-${course_id}`] = { learner_id: 1, course_id, ...fresh, ...state };
  };
  mark(116, { is_hidden: true });
  mark(111, { is_void: true });
  mark(132, { is_barred: true });

  const studyGroups: Record<string, StudyGroup> = {
    101: { code_type: 1, code_title: "加入初级会计备考群", code_img: media("mp-poster.jpg") },
    104: { code_type: 2, code_title: "", code_img: "https://work.weixin.qq.com/ca/heyu-jiaozi" },
  };

  return {
    purchases,
    progress,
    enrolments,
    studyGroups,
    leaves: {} as Record<string, Leave>,
  };
}
