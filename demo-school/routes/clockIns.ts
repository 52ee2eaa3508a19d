/*
 * Lets a learner take part in clock-ins, activities whose steps are punched one after another, and
 * cash out what they earn. No current step is stored: it follows from the number of punches, so
 * the punch route accepts only the next step, and each accepted punch adds a row. Withdrawals add
 * rows too, after the balance and the SMS code are checked, with amounts kept in hundredths of a
 * yuan.
 */
import {
  clockInCard,
  clockInDetail,
  FILM,
  hasJoined,
  hasPunchedToday,
  itemsOf,
  kindOf,
  ownClockIns,
  punchesOf,
  RUNNING,
  rewardBalance,
  statusOf,
  stepCard,
  totalReward,
} from "../clockIns.ts";
import type { ClockIn } from "../data/clockIns.ts";
import { media } from "../data/media.ts";
import { MATERIAL } from "../practice/bank.ts";
import {
  type Call,
  find,
  get,
  insert,
  int,
  isRecord,
  jsonList,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { checkSmsCode } from "./login.ts";

/**
 * The least number of seconds of a film that counts as watched; the refusal text says 2 minutes,
 * so both must change together.
 */
const WATCHED = 120;
const PAID_OUT = 1;

/** Those that a filter asks for, the running ones first. An empty state and type 0 stand for all. */
function filtered(call: Call, clockIns: ClockIn[]): ClockIn[] {
  const { query, now } = call;
  // Status 1 gets rank 0 and status 0 gets rank 1, so these two swap places, while 2 and 3 follow.
  // The state filter below tests the text, because 0 is a state of its own: "0" is a non-empty
  // string and filters.
  const rank = (clockIn: ClockIn) => [1, 0, 2, 3][statusOf(clockIn, now)] ?? 0;
  return clockIns
    .filter((clockIn) => !int(query.type) || kindOf(clockIn) === int(query.type))
    .filter((clockIn) => !text(query.status) || statusOf(clockIn, now) === int(query.status))
    .sort((left, right) => rank(left) - rank(right));
}

const clockInOf = ({ data, params }: Call) => find(data.clockIns, params.id, "打卡活动");

function ownClockIn(call: Call): ClockIn {
  signedIn(call);
  const clockIn = clockInOf(call);
  return hasJoined(call, clockIn) ? clockIn : refuse("您还没有参加这个活动");
}

function accountsOf(call: Call) {
  return ownedBy(signedIn(call), call.data.clockInAccounts);
}

export const clockInRoutes = [
  get("api/app/clockIn/take/getList", (call) =>
    paged(
      filtered(call, Object.values(call.data.clockIns)).map((one) => clockInCard(call, one)),
      call.query,
    ),
  ),

  get("api/app/clockIn/take/info/:id", (call) => {
    // Called just for its sign-in check; a learner who has not joined can still read this detail.
    signedIn(call);
    return clockInDetail(call, clockInOf(call));
  }),

  get("api/app/clockIn/takeInfo/:id", (call) => {
    const clockIn = ownClockIn(call);
    // Punches pair with steps by position, punches[0] with steps[0], which holds because steps can
    // only be punched in order.
    const punches = punchesOf(call, clockIn);
    return {
      ...clockInDetail(call, clockIn),
      is_take: hasPunchedToday(call, clockIn) ? 1 : 0,
      rabbit_activity: clockIn.steps.map((step, index) => stepCard(call, step, punches[index])),
    };
  }),

  get("api/app/clockIn/take/detail/:id", (call) =>
    punchesOf(call, ownClockIn(call)).map(({ created_at }, index) => ({
      num: index + 1,
      created_at,
    })),
  ),

  /** The film of a step. A browser has no player that takes the token, but plays the address. */
  get("api/app/clockIn/take/videoToken/:video", (call) => {
    const { id } = signedIn(call);
    return { token: `clock-in-${call.params.video}-${id}`, url: media("reading.mp4") };
  }),

  /** A punch: the answers to everything in the next step. */
  post("api/app/clockIn/take", (call) => {
    const { data, body, now } = call;
    const learner = signedIn(call);
    const answers = new Map(
      jsonList(body.dataInfo)
        .filter(isRecord)
        .map((answer) => [int(answer.activity_item_detail_id), text(answer.user_answer)]),
    );
    // The request does not name a clock-in, so the first of the learner's own that has an answered
    // item in any step is taken.
    const clockIn = ownClockIns(call).find(({ steps }) =>
      steps.some((step) => itemsOf(step).some(({ id }) => answers.has(id))),
    );
    if (!clockIn) return refuse("您还没有参加这个活动");
    if (statusOf(clockIn, now) !== RUNNING) refuse("活动不在进行中");
    if (hasPunchedToday(call, clockIn)) refuse("今天已经打过卡了，明天再来吧");
    // With 3 punches done the next step is steps[3], the fourth; after the last step it is
    // undefined and the punch is refused.
    const next = clockIn.steps[punchesOf(call, clockIn).length];
    if (!next || !itemsOf(next).some(({ id }) => answers.has(id))) return refuse("请按顺序打卡");
    const items = itemsOf(next);
    // Material questions need no answer: they pass the check below and are stored with an empty
    // string.
    const isMaterial = (question: number) => data.questions[question]?.ques_type === MATERIAL;
    if (items.some(({ id, question_id }) => !answers.get(id) && !isMaterial(question_id)))
      refuse("请先完成今天的任务");
    const isFilm = stepCard(call, next).type === FILM;
    if (isFilm && items.some(({ id }) => int(answers.get(id)) < WATCHED)) refuse("至少观看2分钟");
    insert(data.punches, {
      learner_id: learner.id,
      step_id: next.id,
      created_at: now,
      answers: Object.fromEntries(
        items.map(({ id, question_id }) => [question_id, answers.get(id) ?? ""]),
      ),
    });
  }),

  get("api/app/clockIn/myTake/detail", (call) => {
    signedIn(call);
    return {
      reward: totalReward(call),
      data: filtered(call, ownClockIns(call)).map((clockIn) => {
        const { id, ...card } = clockInCard(call, clockIn);
        return { activity_id: id, ...card };
      }),
    };
  }),

  get("api/app/clockIn/withdrawal", (call) => ({
    reward_balance: rewardBalance(call),
    info: ownedBy(signedIn(call), call.data.clockInWithdrawals).sort(
      (left, right) => right.drawal_time - left.drawal_time,
    ),
  })),

  get("api/app/clockIn/withdrawal/account/list", accountsOf),

  post("api/app/clockIn/withdrawal/account", (call) => {
    const { data, body } = call;
    const learner = signedIn(call);
    const fields = {
      learner_id: learner.id,
      name: text(body.name) || refuse("请输入姓名"),
      account: text(body.account) || refuse("请输入支付宝账号"),
    };
    // An own account with this id is overwritten, an unknown id is refused, and a request without
    // an id adds an account.
    const known = accountsOf(call).find(({ id }) => id === int(body.id));
    if (known) Object.assign(known, fields);
    else if (text(body.id)) refuse("账号不存在");
    else insert(data.clockInAccounts, fields);
  }),

  /** The amount is typed in yuan. */
  post("api/app/clockIn/withdrawal/true/:account", (call) => {
    const { data, body, params, now } = call;
    const learner = signedIn(call);
    if (!accountsOf(call).some(({ id }) => id === int(params.account))) refuse("请选择提现账户");
    const typed = text(body.drawal_price);
    // "0.29" times 100 is 28.999999999999996 in floating point, hence the rounding to 29. Zero, a
    // sign or a third decimal gives 0, which is refused.
    const drawal_price = /^\d+(\.\d{1,2})?$/.test(typed) ? Math.round(Number(typed) * 100) : 0;
    if (!drawal_price) refuse("提现金额不正确");
    if (drawal_price > rewardBalance(call)) refuse("可提现奖金不足");
    // Comes after the other checks, so a wrong amount is refused before the code is looked at.
    checkSmsCode(call, learner.mobile, "cashOut", body.code);
    insert(data.clockInWithdrawals, {
      learner_id: learner.id,
      drawal_time: now,
      drawal_price,
      drawal_type: PAID_OUT,
    });
    return 1;
  }),
];
