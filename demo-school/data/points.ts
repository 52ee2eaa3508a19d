/*
 * Builds the points mall and the points history of the first learner. Exchanges, rewards and
 * sign-ins each add a movement to one shared list, in no order of time. `ledger` then sorts that
 * list, adds one opening reward to make the sum come out, and works out the balance after each
 * movement. It must therefore run after the last movement was added. The daily and weekly points
 * are constants shared by the sign-ins and the rules shown to learners, so the amounts and the
 * text stay in step.
 */
import type { Clock } from "../clock.ts";
import { richText } from "./media.ts";
import { EXCHANGED_ORDERS } from "./sampleOrders.ts";

/** What points buy. The thing itself is kept with its kind. */
export interface MallItem {
  id: number;
  /** 1 course, 2 goods, 3 coupon. */
  type: number;
  item_id: number;
  exchange_price: number;
  author: string;
  /** Pieces in all, exchanged ones included. */
  stock: number;
  sales_num: number;
}

export interface PointExchange {
  id: number;
  learner_id: number;
  mall_item_id: number;
  points: number;
  created_at: number;
  /** 0 where nothing was ordered. */
  order_id: number;
}

/** One movement of a learner's points. */
export interface PointRecord {
  id: number;
  learner_id: number;
  /** 1 income, 2 expense. */
  change_type: number;
  /**
   * The amount without a sign; `change_type` tells whether it is added or taken away.
   */
  change_price: number;
  remark: string;
  /**
   * The balance just after this movement.
   */
  remaining_sum: number;
  created_at: number;
}

export interface EarningEvent {
  id: number;
  name: string;
  /** "1" once, "3" as often as one likes. */
  period_type: string;
  key: string;
  integral: number;
}

export interface SignIn {
  learner_id: number;
  day: string;
  point: number;
}

export const COURSE = 1;
export const GOODS = 2;
export const COUPON = 3;

export const DAILY = 5;
/** For every seventh day in a row. */
export const WEEKLY = 20;

/** Days ago on which the first learner signed in. */
const SIGNED = [1, 2, 3, 5, 6, 9, 10, 11, 12, 13, 14, 15, 18, 20, 21, 24, 27, 28, 33, 34, 40, 41];

export function pointData(clock: Clock) {
  const mallItems: Record<string, MallItem> = {};
  const offer = (
    type: number,
    item_id: number,
    exchange_price: number,
    [sales_num, stock]: [number, number],
    author = "禾屿学堂",
  ) => {
    // The id follows from the number of items so far, starting at 19001. The exchanges below name
    // these ids as numbers, so a new offer belongs at the end: inserted higher up, it would make
    // them point to other items.
    const id = 19001 + Object.keys(mallItems).length;
    mallItems[id] = { id, type, item_id, exchange_price, author, sales_num, stock };
  };
  offer(COURSE, 118, 490, [316, 500]);
  // The pair holds the pieces exchanged, then the stock in all, so 72 of this course are left.
  // Where both are equal, as with course 108, the item is sold out.
  offer(COURSE, 101, 1980, [128, 200]);
  offer(COURSE, 106, 3680, [41, 100]);
  offer(COURSE, 108, 860, [50, 50]);
  offer(COURSE, 112, 1180, [87, 300]);
  offer(GOODS, 605, 200, [1204, 2000]);
  offer(GOODS, 602, 320, [865, 1000]);
  offer(GOODS, 603, 2190, [36, 60]);
  offer(GOODS, 606, 450, [100, 100], "禾屿教研组");
  offer(GOODS, 604, 390, [274, 400]);
  offer(GOODS, 607, 360, [198, 300], "许念安");
  offer(GOODS, 608, 650, [94, 200]);
  offer(GOODS, 609, 320, [156, 300]);
  offer(GOODS, 610, 190, [347, 500]);
  offer(GOODS, 612, 260, [205, 400], "沈知秋");
  offer(GOODS, 611, 580, [112, 300], "周砚");
  offer(GOODS, 613, 1680, [37, 100], "林若溪");
  offer(COUPON, 1012, 100, [832, 2000]);
  offer(COUPON, 1013, 150, [640, 1000]);
  offer(COUPON, 1014, 2000, [18, 50]);
  offer(COUPON, 1015, 60, [300, 300]);
  offer(COUPON, 1016, 240, [75, 200]);

  const pointExchanges: Record<string, PointExchange> = {};
  // Id, learner and balance are left out, because `ledger` can set them only once the movements
  // are in order.
  const records: Omit<PointRecord, "id" | "learner_id" | "remaining_sum">[] = [];
  // Stores an exchange and the matching expense together, at the price of the mall item. An
  // unknown item would cost 0 instead of failing. It uses `spent`, which is defined further down,
  // so the first call has to come after that definition.
  const exchanged = (mall_item_id: number, what: string, created_at: number, order_id = 0) => {
    const id = Object.keys(pointExchanges).length + 1;
    const points = mallItems[mall_item_id]?.exchange_price ?? 0;
    pointExchanges[id] = { id, learner_id: 1, mall_item_id, points, created_at, order_id };
    spent(points, `兑换：${what}`, created_at);
  };
  const earned = (change_price: number, remark: string, created_at: number) =>
    records.push({ change_type: 1, change_price, remark, created_at });
  const spent = (change_price: number, remark: string, created_at: number) =>
    records.push({ change_type: 2, change_price, remark, created_at });

  exchanged(19002, "初级会计实务·零基础精讲班", clock.at(-62, "20:30"));
  // Goods have to be sent, so these exchanges name an order; the course and the coupon keep 0.
  exchanged(19010, "考场专用计算器", clock.at(-26, "12:40"), EXCHANGED_ORDERS.received);
  exchanged(19007, "禾屿错题本 活页款", clock.at(-3, "21:05"), EXCHANGED_ORDERS.sent);
  exchanged(19011, "考研英语真题手译本", clock.at(-1, "19:20"), EXCHANGED_ORDERS.waiting);
  exchanged(19019, "文具券 满29减10", clock.at(-4, "08:15"));

  earned(100, "注册奖励", clock.at(-390, "09:02"));
  earned(200, "邀请好友：木易", clock.at(-88, "10:26"));
  earned(30, "评价课程", clock.at(-33, "21:48"));
  earned(50, "连续学习七天", clock.at(-12, "23:10"));
  earned(30, "评价课程", clock.at(-7, "22:41"));
  earned(20, "听完一节直播", clock.at(-3, "21:00"));

  const signIns: Record<string, SignIn> = {};
  for (const days of SIGNED) {
    const day = clock.day(-days);
    // Looks at this day and the six before it; a higher number lies further back. Day 9 finds 9 to
    // 15 and earns 5 + 20 = 25, while day 10 fails at 16 and earns 5.
    const isSeventh = Array.from({ length: 7 }, (_, back) => days + back).every((each) =>
      SIGNED.includes(each),
    );
    const point = DAILY + (isSeventh ? WEEKLY : 0);
    // The key joins learner and day, so a learner has at most one sign-in a day.
    signIns[`1-${day}`] = { learner_id: 1, day, point };
    // Spreads the times between 07:10 and 09:19. For day 1 the hour is 1 + 7 and the minute ends
    // in 1, which gives 08:11.
    earned(point, "每日签到", clock.at(-days, `0${(days % 3) + 7}:1${days % 10}`));
  }

  return { mallItems, pointExchanges, signIns, pointRecords: ledger(records, 1280), ...rules() };
}

/** Numbers the movements so that they end in the balance that the first learner has. */
function ledger(records: Omit<PointRecord, "id" | "learner_id" | "remaining_sum">[], end: number) {
  const changeOf = ({ change_type, change_price }: (typeof records)[number]) =>
    change_type === 1 ? change_price : -change_price;
  // Income minus expenses: here 560 earned and 3200 spent, so -2640.
  const moved = records.reduce((sum, record) => sum + changeOf(record), 0);
  const inTurn = records.toSorted((left, right) => left.created_at - right.created_at);
  const [first] = inTurn;
  // Makes up the difference to the wanted end: 1280 + 2640 = 3920 points. It is dated a day after
  // the earliest movement, which must leave it before the next one for the list to stay in order.
  const opening = {
    change_type: 1,
    change_price: end - moved,
    remark: "开学季学习挑战奖励",
    created_at: (first?.created_at ?? 0) + 86400,
  };
  let remaining_sum = 0;
  // Puts the opening reward in second place, after the registration. The running balance depends
  // on going through the entries from old to new: 100, then 4020, and 1280 at the last.
  const entries = inTurn.toSpliced(1, 0, opening).map((record, index) => {
    remaining_sum += changeOf(record);
    const id = index + 1;
    return [id, { id, learner_id: 1, ...record, remaining_sum }] as const;
  });
  return Object.fromEntries(entries) as Record<string, PointRecord>;
}

function rules() {
  const earningEvents: Record<string, EarningEvent> = {};
  // Events repeat unless the call says "1", as the two for registering and completing the profile
  // do.
  const event = (name: string, key: string, integral: number, period_type = "3") => {
    const id = Object.keys(earningEvents).length + 1;
    earningEvents[id] = { id, name, key, integral, period_type };
  };
  event("注册账号", "register", 100, "1");
  event("完善个人资料", "profile", 50, "1");
  event("每日签到", "sign", DAILY);
  event("评价课程", "comment", 30);
  event("直播课堂答题获得学分", "live_integral", 2);
  event("邀请好友注册并完成首次学习", "invite", 200);

  const pointRules = {
    point_rule_info: richText(POINT_RULES),
    point_sign_rule_info: richText(SIGN_RULES),
  };
  return { earningEvents, pointRules };
}

const SIGN_RULES = `每天打开签到页即完成签到，获得 ${DAILY} 积分。
  连续签到每满七天，当天额外获得 ${WEEKLY} 积分；中断后重新计算。
  签到以学校所在地的日期为准，错过的日子不能补签。`;

const POINT_RULES = `# 积分怎么来
  签到、评价课程、在直播课堂答题和邀请好友，都能获得积分。各项奖励见“积分赚取”。
  # 积分怎么用
  在积分商城兑换课程、实物商品和优惠券，每件商品每人限兑一次。实物商品包邮，兑换后三个工作日内发出。
  # 请留意
  积分不能转让、不兑换现金。兑换成功后不支持退换，商品有质量问题请联系客服补发。
  以不正当方式获得的积分，学校有权收回。`;
