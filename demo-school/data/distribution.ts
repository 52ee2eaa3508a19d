/*
 * Builds the sample records of a referral scheme in which learners sell for the school, earn
 * commission and withdraw it. Sales stand in a compact table of tuples, which `distributionData`
 * expands into full orders. Distributors and levels have to exist before the orders, since the
 * seller's level gives the commission rate. Customers, orders, accounts and withdrawals are
 * numbered by counting what their record already holds, so the sequence of entries decides the
 * ids. The records refer to each other by learner id, and nothing checks that they agree.
 */
import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

export interface Distributor {
  learner_id: number;
  /** 1 waiting, 2 approved, 3 refused, 4 removed. */
  status: number;
  refuse_reason: string;
  parent_uid: number;
  level: number;
  /** 1 uploads invoices, 3 needs a verified name and pays tax, any other neither. */
  group_id: number;
  created_at: number;
}

export interface DistributeLevel {
  id: number;
  level_name: string;
  /** Percent. */
  commission_rate: number;
  invite_rate: number;
  /** What a distributor must reach, 0 for no condition; money in fen. */
  total_commission: number;
  total_sale: number;
  distribute_num: number;
  custom_num: number;
}

export interface Customer {
  id: number;
  distributor_id: number;
  learner_id: number;
  /** 1 bound, 2 unbound. */
  status: number;
  updated_at: number;
  untie_at: number;
}

/** An order that a customer placed through a distributor's link. */
export interface DistributeOrder {
  id: number;
  distributor_id: number;
  /**
   * The buyer's learner id, not a `Customer.id`: learner 10 has orders here, although the
   * customers' own ids end at 9.
   */
  customer_id: number;
  /** The school's own order, which knows its latest state; 0 for those from before. */
  order_id: number;
  shop_type: number;
  product_name: string;
  cover_img: string;
  order_price: number;
  ship_price: number;
  /** 1 trading, 2 complete, 3 closed. */
  order_status: number;
  /** 1 unpaid, 2 paid, 5 refunded. */
  pay_status: number;
  ship_status: number;
  pay_type: number;
  commission: number;
  parent_commission: number;
  created_at: number;
}

export interface WithdrawAccount {
  id: number;
  learner_id: number;
  type: number;
  incarnate_name: string;
  incarnate_account: string;
  is_default: number;
}

export interface Withdrawal {
  id: number;
  learner_id: number;
  amount: number;
  tax_amount: number;
  /** 1 passed, 2 refused, 0 pending. */
  audit_status: number;
  audit_msg: string;
  invoice_url: string;
  type: number;
  status: number;
  client: number;
  created_at: number;
}

/** Without a commission of its own a thing pays the rate of the seller's level. */
type Item = [shop_type: number, id: number, name: string, price: number, commission?: number];
/**
 * `days` is the offset handed to the clock, 0 or negative in the table. A sale without `state`
 * counts as `DONE`.
 */
type Sale = [item: Item, customer_id: number, days: number, state?: [order: number, pay: number]];

const GOODS = 12;
/**
 * Each pair is `order_status`, then `pay_status`. Refunded and cancelled orders are both closed
 * and differ only in the second number.
 */
const DONE: [number, number] = [2, 2];
const PAID: [number, number] = [1, 2];
const UNPAID: [number, number] = [1, 1];
const REFUNDED: [number, number] = [3, 5];
const CANCELLED: [number, number] = [3, 1];

const ACCOUNTING: Item = [1, 101, "初级会计实务·零基础精讲班", 59800];
const LAW: Item = [1, 102, "经济法基础·考点串讲", 29800];
const TEACHER: Item = [2, 104, "小学教师资格证·笔试全程班", 68000];
const PYTHON: Item = [1, 110, "Python 零基础入门", 19900];
const DESIGN: Item = [7, 113, "UI 设计线下集训：从临摹到原创", 268000];
/**
 * The order loop compares with this very object to charge 600 for shipping; an equal tuple written
 * inline in `SALES` would ship for 0. The 500 replaces the seller's percentage, which at 12
 * percent would come to 359.
 */
const NOTEBOOK: Item = [GOODS, 602, "禾屿错题本 活页款", 2990, 500];
const TEXTBOOKS = "教师资格证笔试教材与真题套装：综合素质、教育教学知识两科六册，赠面试试讲手册";

/** Who brought what to whom. Learner 1 invited 4 and 7, and has a part in their sales. */
const SALES: Record<number, Sale[]> = {
  1: [
    [ACCOUNTING, 2, 0, PAID],
    [NOTEBOOK, 3, -1, PAID],
    [PYTHON, 5, -1, UNPAID],
    [[GOODS, 613, TEXTBOOKS, 16800, 500], 6, -2],
    [TEACHER, 6, -6],
    [[19, 202, "教资笔面通关班", 188000, 5000], 3, -16],
    [LAW, 10, -21, CANCELLED],
    [ACCOUNTING, 10, -33],
    [PYTHON, 8, -40, REFUNDED],
    [DESIGN, 5, -41],
    [[1, 114, "二级建造师·建筑实务精讲", 88000], 2, -47],
    [TEACHER, 3, -58],
    [LAW, 2, -66],
  ],
  4: [
    [PYTHON, 9, 0, PAID],
    [ACCOUNTING, 9, -20],
  ],
  7: [
    [NOTEBOOK, 8, -4],
    [[1, 129, "教师资格·签约保过班", 298000], 8, -6],
    [[1, 105, "教资面试·试讲与结构化小班", 128000], 8, -9],
    [[1, 133, "考研复试·一对一签约辅导", 398000], 8, -13],
    [[1, 115, "消防设施操作员·实训班", 198000], 8, -18],
    [[1, 132, "BIM 建模集中实训", 128000], 8, -22],
    [[1, 126, "短视频带货陪跑营·首期", 199900], 8, -25],
    [DESIGN, 8, -27],
    [[1, 116, "健康管理师（三级）全程班", 128000], 8, -30],
  ],
};

export function distributionData(clock: Clock) {
  // Gives an approved distributor of level 1 without an inviter, unless `fields`, spread last,
  // says otherwise.
  const distributor = (learner_id: number, fields: Partial<Distributor> = {}): Distributor => ({
    learner_id,
    status: 2,
    refuse_reason: "",
    parent_uid: 0,
    level: 1,
    group_id: 2,
    created_at: clock.at(-160),
    ...fields,
  });
  // The keys have to cover the sellers in `SALES`: one that is missing here would get the rate of
  // level 1 without any error.
  const distributors: Record<string, Distributor> = {
    1: distributor(1, { level: 2 }),
    4: distributor(4, { parent_uid: 1, group_id: 1, created_at: clock.at(-70) }),
    7: distributor(7, { parent_uid: 1, group_id: 3, created_at: clock.at(-32) }),
    8: distributor(8, { status: 1, created_at: clock.at(-1) }),
    9: distributor(9, {
      status: 3,
      refuse_reason: "申请资料中的手机号与账号不一致，请核对后重新提交。",
    }),
    10: distributor(10, { status: 4, group_id: 3 }),
  };
  // `rates` holds the commission rate, then the invite rate; `conditions` follows the order of the
  // last four fields. All are plain numbers, so two swapped values would still compile.
  const level = (
    id: number,
    level_name: string,
    rates: [number, number],
    conditions: [number, number, number, number],
  ) => ({
    id,
    level_name,
    commission_rate: rates[0],
    invite_rate: rates[1],
    total_commission: conditions[0],
    total_sale: conditions[1],
    distribute_num: conditions[2],
    custom_num: conditions[3],
  });
  const distributeLevels: Record<string, DistributeLevel> = {
    1: level(1, "青禾伙伴", [10, 2], [0, 0, 0, 0]),
    2: level(2, "银穗伙伴", [12, 3], [50000, 500000, 2, 5]),
    3: level(3, "金穗伙伴", [15, 5], [300000, 3000000, 10, 50]),
  };

  const customers: Record<string, Customer> = {};
  // `to` left at 0 means still bound, so a tie can't end at offset 0. A learner who changes
  // distributor gets a second record: learner 8 leaves distributor 1 at -35 and joins 7 at -32.
  // Every sale in `SALES` falls within the tie between its seller and buyer, which a changed
  // offset can break.
  const bind = (distributor_id: number, learner_id: number, from: number, to = 0) => {
    const id = Object.keys(customers).length + 1;
    customers[id] = {
      id,
      distributor_id,
      learner_id,
      status: to ? 2 : 1,
      updated_at: clock.at(from, "15:20"),
      untie_at: to ? clock.at(to, "10:00") : 0,
    };
  };
  bind(1, 2, -80);
  bind(1, 3, -71);
  bind(1, 4, -71);
  bind(1, 5, -53);
  bind(1, 6, -44);
  bind(1, 8, -62, -35);
  bind(1, 10, -35);
  bind(4, 9, -22);
  bind(7, 8, -32);

  const distributeOrders: Record<string, DistributeOrder> = {};
  // Integer keys come in ascending order and as strings, so seller 1 gets orders 1 to 13, seller 4
  // gets 14 and 15, and seller 7 gets 16 to 24. A sale inserted further up renumbers those after
  // it, which also changes their `pay_type` and time.
  for (const [affiliate, sales] of Object.entries(SALES)) {
    for (const [item, customer_id, days, [order_status, pay_status] = DONE] of sales) {
      const id = Object.keys(distributeOrders).length + 1;
      const [shop_type, item_id, product_name, order_price, fixed] = item;
      // Seller 1 is at level 2, so 59800 at 12 percent gives 7176. Seller 4, at level 1, gets 5980
      // for the same course, with 1794 as `parent_commission`. That share is a literal 0.03 below:
      // it equals the `invite_rate` of level 2 but does not follow it.
      const rate = distributeLevels[distributors[affiliate]?.level ?? 1]?.commission_rate ?? 0;
      // Picks the prefix of the picture's name. Types other than 12 and 19 fall back to a course,
      // so `DESIGN` with its type 7 gives course-113.jpg.
      const kind = { [GOODS]: "goods", 19: "class" }[shop_type] ?? "course";
      // `affiliate` is a string, hence the comparison with "1", the seller without an inviter.
      // Commissions are filled in for closed orders too. `pay_type` is 0 while unpaid, otherwise 1
      // for an even id and 2 for an odd one. The time comes from the id: order 7 gets 17:19, and
      // `days` 0 gives hour 00. The minute stays below 60 up to id 47.
      distributeOrders[id] = {
        id,
        distributor_id: Number(affiliate),
        customer_id,
        order_id: 0,
        shop_type,
        product_name,
        cover_img: media(`${kind}-${item_id}.jpg`),
        order_price,
        ship_price: item === NOTEBOOK ? 600 : 0,
        order_status,
        pay_status,
        ship_status: shop_type === GOODS ? 3 : 2,
        pay_type: pay_status === 1 ? 0 : 1 + (id % 2),
        commission: fixed ?? Math.round((order_price * rate) / 100),
        parent_commission: affiliate === "1" ? 0 : Math.round(order_price * 0.03),
        created_at: clock.past(days, `${days ? 10 + (id % 9) : "00"}:${12 + id}`),
      };
    }
  }

  const withdrawAccounts: Record<string, WithdrawAccount> = {};
  const account = (learner_id: number, incarnate_name: string, incarnate_account: string) => {
    const id = Object.keys(withdrawAccounts).length + 1;
    // Each account is marked as the default, which works as long as a learner has just one.
    withdrawAccounts[id] = {
      ...{ id, learner_id, type: 1, incarnate_name, incarnate_account },
      is_default: 1,
    };
  };
  account(1, "林小满", "13800000001");
  account(4, "何哲", "zhe@heyu.example");
  account(7, "周远山", "13800000007");

  const withdrawals: Record<string, Withdrawal> = {};
  // `status` copies `audit_status` unless `fields`, spread last, sets it.
  const withdraw = (
    learner_id: number,
    amount: number,
    days: number,
    audit_status: number,
    fields: Partial<Withdrawal> = {},
  ) => {
    const id = Object.keys(withdrawals).length + 1;
    withdrawals[id] = {
      ...{ id, learner_id, amount, tax_amount: 0, audit_status, audit_msg: "", invoice_url: "" },
      ...{ type: 1, status: audit_status, client: 2, created_at: clock.at(days, "11:30") },
      ...fields,
    };
  };
  withdraw(1, 8000, -25, 1);
  withdraw(1, 5000, -48, 2, { audit_msg: "收款账号与实名信息不一致" });
  withdraw(4, 2000, -8, 1, { invoice_url: media("feedback-1.jpg") });
  // Learner 7 is in group 3, which pays tax. The tax is entered by hand, 20 percent of 81000, and
  // has to change with the amount.
  withdraw(7, 81000, -3, 0, { tax_amount: 16200 });
  return {
    distributors,
    distributeLevels,
    customers,
    distributeOrders,
    withdrawAccounts,
    withdrawals,
  };
}
