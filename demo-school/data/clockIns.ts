import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

/** What is to be done on one day of a challenge: questions to answer, or without any a film to watch. */
export interface ClockInStep {
  id: number;
  question_ids: number[];
}

/** A clock-in challenge. */
export interface ClockIn {
  id: number;
  title: string;
  cover_img: string;
  poster_img: string;
  start_time: number;
  end_time: number;
  is_cancelled: boolean;
  /** Fen. */
  price: number;
  bonus: number;
  /** Who takes part, beside the learners that the school has records of. */
  others: number;
  /** Those who have done every step; they share the bonus. */
  winners: number;
  rule: string;
  steps: ClockInStep[];
}

/** A step that a learner has done. */
export interface Punch {
  id: number;
  learner_id: number;
  step_id: number;
  created_at: number;
  /** By the id of the question; the seconds watched stand under 0. */
  answers: Record<string, string>;
}

export interface ClockInAccount {
  id: number;
  learner_id: number;
  name: string;
  account: string;
}

export interface ClockInWithdrawal {
  id: number;
  learner_id: number;
  drawal_time: number;
  /** Fen. */
  drawal_price: number;
  /** 1 paid out, 2 failed. */
  drawal_type: number;
}

/** Questions of the bank that have options. */
const ACCOUNTING = [12001, 12002, 12003, 12004, 12005, 12008, 12009, 12010, 12016, 12018];
const CIVIL = [12201, 12202, 12203, 12204, 12205, 12206, 12212, 12213, 12215];
const A_DAY = 3;

const daily = (days: number, questions: number[]) =>
  Array.from({ length: days }, (_, day) =>
    questions.flatMap((_, place) =>
      place < A_DAY ? (questions[(day * A_DAY + place) % questions.length] ?? []) : [],
    ),
  );
const FILM: number[] = [];

const SHARED_BONUS = `
  # 奖金怎么分
  活动结束后，所有挑战成功的同学平分本期奖金。奖金可以提现到支付宝。`;

export function clockInData(clock: Clock) {
  const clockIns: Record<string, ClockIn> = {};
  const punches: Record<string, Punch> = {};

  /** Runs from one day until another, counted from today. `steps` are the questions of each day. */
  const add = (
    title: string,
    [from, to]: [from: number, to: number],
    steps: number[][],
    cover: number,
    fields: Partial<ClockIn> = {},
  ) => {
    const id = Object.keys(clockIns).length + 1;
    clockIns[id] = {
      id,
      title,
      cover_img: media(`clock-in-${cover}.jpg`),
      poster_img: media(`poster-${(id % 2) + 1}.jpg`),
      start_time: clock.at(from, "06:00"),
      end_time: clock.at(to, "23:59"),
      is_cancelled: false,
      price: 0,
      bonus: 0,
      others: 40 + id * 67,
      winners: 0,
      rule: richText(`
        # 怎么打卡
        每天打一次卡，按顺序打满${steps.length}次就算挑战成功。中间断了一天不要紧，活动结束前补上就行。
        ${fields.price ? SHARED_BONUS : ""}`),
      steps: steps.map((question_ids, index) => ({ id: id * 100 + index + 1, question_ids })),
      ...fields,
    };
  };
  add("七天会计基础打卡", [-1, 9], daily(7, ACCOUNTING), 1);
  add("七天行测速算挑战", [3, 12], daily(7, CIVIL), 2, { price: 990, bonus: 200000 });
  add("早起背书十四天", [-3, 17], daily(14, ACCOUNTING), 1, {
    price: 1990,
    bonus: 500000,
    others: 3842,
  });
  add("五天晨读打卡", [-1, 8], [FILM, ...daily(1, ACCOUNTING), FILM, FILM, FILM], 3);
  add("考前十天每日一练", [-4, 11], daily(10, CIVIL), 2, { price: 990, bonus: 88800 });
  add("三天养成记账习惯", [-12, -6], daily(3, ACCOUNTING), 4, {
    price: 990,
    bonus: 300000,
    winners: 243,
  });
  add("一周读完申论素材", [-30, -20], daily(7, CIVIL), 3, {
    price: 1990,
    bonus: 120000,
    winners: 65,
  });
  add("节气里的常识", [-40, -33], daily(3, CIVIL), 2);
  add("周末晨练", [-2, 5], daily(2, CIVIL), 2, { price: 500, bonus: 50000, is_cancelled: true });
  add("十四天真题打卡", [-10, 5], daily(14, CIVIL), 2, {
    price: 2990,
    bonus: 680000,
    others: 12806,
  });
  add("新学期的第一个好习惯，从每天十分钟会计开始", [2, 9], daily(5, ACCOUNTING), 4);

  /** The first steps of a challenge, one a day; the last one on `until`, counted from today. */
  const punch = (learner_id: number, clockIn: number, count: number, until: number) => {
    for (const [index, step] of (clockIns[clockIn]?.steps.slice(0, count) ?? []).entries()) {
      const id = Object.keys(punches).length + 1;
      const created_at = clock.past(until - count + 1 + index, `0${6 + (index % 2)}:${12 + index}`);
      const answers: Punch["answers"] = step.question_ids.length
        ? Object.fromEntries(step.question_ids.map((question) => [question, "1"]))
        : { 0: "131" };
      punches[id] = { id, learner_id, step_id: step.id, created_at, answers };
    }
  };
  punch(1, 3, 2, -1);
  punch(1, 5, 3, 0);
  punch(1, 6, 3, -8);
  punch(1, 7, 4, -24);
  punch(2, 6, 3, -7);

  const clockInAccounts: Record<string, ClockInAccount> = {
    1: { id: 1, learner_id: 1, name: "林小满", account: "13800000001" },
  };
  const clockInWithdrawals: Record<string, ClockInWithdrawal> = {
    1: {
      id: 1,
      learner_id: 1,
      drawal_time: clock.at(-5, "20:14"),
      drawal_price: 300,
      drawal_type: 2,
    },
    2: {
      id: 2,
      learner_id: 1,
      drawal_time: clock.at(-4, "09:31"),
      drawal_price: 200,
      drawal_type: 1,
    },
  };
  return { clockIns, punches, clockInAccounts, clockInWithdrawals };
}
