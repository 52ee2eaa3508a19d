/*
 * Works out where a learner stands in a challenge and builds the cards that show it. Nothing about
 * progress is stored as such: joining is a purchase of kind "clockIn", progress is the learner's
 * punches matched to the steps, and the status follows from the clock. Rewards build on all three,
 * and the balance is what they add up to less what was paid out.
 */
import { owns } from "./cards.ts";
import { formatDay } from "./clock.ts";
import type { ClockIn, ClockInStep, Punch } from "./data/clockIns.ts";
import { analysis, grade, openQuestion } from "./practice/bank.ts";
import { type Call, ownedBy, signedIn } from "./router.ts";

/** What a clock-in challenge is to a learner. */

export const RUNNING = 1;
const OVER = 2;
const CANCELLED = 3;

const FREE = 1;
const PAID = 2;

const QUESTIONS = 1;
export const FILM = 2;

/** 0 not begun, 1 running, 2 over, 3 cancelled. */
export function statusOf({ is_cancelled, start_time, end_time }: ClockIn, now: number): number {
  // Cancelling outweighs the dates, so a cancelled challenge never counts as over and pays no
  // reward.
  if (is_cancelled) return CANCELLED;
  // The start belongs to the challenge, the end doesn't: at end_time itself it is already over.
  return now < start_time ? 0 : now < end_time ? RUNNING : OVER;
}

export const kindOf = ({ price }: ClockIn) => (price > 0 ? PAID : FREE);

export const hasJoined = (call: Call, { id }: ClockIn) => owns(call, "clockIn", id);

/** The learner's punches of a challenge, in the order of its steps. */
export function punchesOf({ data, learner }: Call, { steps }: ClockIn): Punch[] {
  const own = learner ? ownedBy(learner, data.punches) : [];
  // Steps without a punch drop out, so the result is as long as steps only when each step has its
  // punch.
  return steps.flatMap(({ id }) => own.find(({ step_id }) => step_id === id) ?? []);
}

/**
 * Rounded down to whole fen: a bonus of 1000 among 3 winners gives 333 each, and 1 stays
 * undistributed. No winners give 0 instead of a division by zero.
 */
const perBonus = ({ bonus, winners }: ClockIn) => (winners ? Math.floor(bonus / winners) : 0);

/** What the learner has won, in fen. */
function rewardOf(call: Call, clockIn: ClockIn): number {
  const isDone = punchesOf(call, clockIn).length === clockIn.steps.length;
  // Even a learner who has punched every step sees 0 until the challenge is over.
  return isDone && statusOf(clockIn, call.now) === OVER ? perBonus(clockIn) : 0;
}

export const ownClockIns = (call: Call): ClockIn[] =>
  Object.values(call.data.clockIns).filter((clockIn) => hasJoined(call, clockIn));

export const totalReward = (call: Call): number =>
  ownClockIns(call).reduce((sum, clockIn) => sum + rewardOf(call, clockIn), 0);

/** What the learner has won and not yet withdrawn. */
export function rewardBalance(call: Call): number {
  const paidOut = ownedBy(signedIn(call), call.data.clockInWithdrawals)
    .filter(({ drawal_type }) => drawal_type === 1)
    .reduce((sum, { drawal_price }) => sum + drawal_price, 0);
  return totalReward(call) - paidOut;
}

export function clockInCard(call: Call, clockIn: ClockIn) {
  const { id, title, cover_img, start_time, end_time, price } = clockIn;
  return {
    ...{ id, title, cover_img, start_time, end_time, price },
    status: statusOf(clockIn, call.now),
    reward: rewardOf(call, clockIn),
  };
}

export function clockInDetail(call: Call, clockIn: ClockIn) {
  const { data } = call;
  // Everybody's purchases count here, not only the asking learner's; a buyer without a learner
  // record is left out.
  const members = Object.values(data.purchases)
    .filter(({ kind, item_id }) => kind === "clockIn" && item_id === clockIn.id)
    .flatMap(({ learner_id }) => data.learners[learner_id] ?? []);
  // A challenge with 120 others and 3 members shows 123, while only the 3 appear with an avatar.
  const user_num = clockIn.others + members.length;
  return {
    ...clockInCard(call, clockIn),
    type: kindOf(clockIn),
    bonus: clockIn.bonus,
    per_bonus: perBonus(clockIn),
    rule: clockIn.rule,
    poster_img: clockIn.poster_img,
    clock_num: clockIn.steps.length,
    user_num,
    part_num: user_num,
    rabbit_activity_user: members.map(({ id, avatar }) => ({ id, avatar })),
    participate: hasJoined(call, clockIn) ? 1 : 2,
  };
}

/** One punch a day. */
export const hasPunchedToday = (call: Call, clockIn: ClockIn): boolean =>
  punchesOf(call, clockIn).some(({ created_at }) => formatDay(created_at) === formatDay(call.now));

/** The parts of a step, which the learner answers one by one. */
export const itemsOf = ({ id, question_ids }: ClockInStep) =>
  (question_ids.length ? question_ids : [0]).map((question_id, index) => ({
    id: id * 10 + index + 1,
    question_id,
  }));

/**
 * Without a punch the card holds the bare questions; the analysis and the grade are added only
 * once the step has been punched, so answers don't show beforehand.
 */
export function stepCard(call: Call, step: ClockInStep, punch?: Punch) {
  const isFilm = step.question_ids.length === 0;
  return {
    id: step.id,
    type: isFilm ? FILM : QUESTIONS,
    item_detail: itemsOf(step).map(({ id, question_id }) => {
      const answer = punch?.answers[question_id] ?? "";
      // Spread after the question's fields, so that the item's id replaces the question's: the
      // second item of step 12 is 122.
      const state = { id, is_question: punch ? 1 : 0, answer };
      const question = call.data.questions[question_id];
      // A film step has a single item with question id 0, which finds no question and ends here,
      // with the step's id in place of a film's address.
      if (!question) return { ...state, status: 0, video_url: String(step.id) };
      const stored = { user_answer: answer, attachments: "", is_confirm: 0, at: 0 };
      return {
        ...openQuestion(call, question),
        ...(punch ? analysis(call, question) : {}),
        ...state,
        status: punch ? grade(question, stored) : 0,
      };
    }),
  };
}
