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
  customer_id: number;
  shop_type: number;
  item_id: number;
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

type Item = [shop_type: number, id: number, name: string, cover: string, price: number];

export function distributionData(clock: Clock) {
  const distributor = (learner_id: number, fields: Partial<Distributor> = {}): Distributor => ({
    learner_id,
    status: 2,
    refuse_reason: "",
    parent_uid: 0,
    level: 1,
    group_id: 3,
    created_at: clock.at(-160),
    ...fields,
  });
  const distributors: Record<string, Distributor> = {
    1: distributor(1, { level: 2 }),
    4: distributor(4, { parent_uid: 1, created_at: clock.at(-70) }),
    7: distributor(7, { parent_uid: 1, created_at: clock.at(-32) }),
    9: distributor(9, {
      status: 3,
      refuse_reason: "申请资料中的手机号与账号不一致，请核对后重新提交。",
    }),
  };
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
  for (const [index, learner_id] of [2, 3, 5, 6, 8, 10].entries()) {
    const left = learner_id === 8;
    customers[index + 1] = {
      id: index + 1,
      distributor_id: 1,
      learner_id,
      status: left ? 2 : 1,
      updated_at: clock.at(-80 + index * 9, "15:20"),
      untie_at: left ? clock.at(-6, "10:00") : 0,
    };
  }

  const distributeOrders: Record<string, DistributeOrder> = {};
  const order = (
    item: Item,
    people: [distributor_id: number, customer_id: number],
    state: [days: number, order_status: number, pay_status: number],
  ) => {
    const id = Object.keys(distributeOrders).length + 1;
    const [shop_type, item_id, product_name, cover, order_price] = item;
    const [distributor_id, customer_id] = people;
    const [days, order_status, pay_status] = state;
    distributeOrders[id] = {
      id,
      distributor_id,
      customer_id,
      shop_type,
      item_id,
      product_name,
      cover_img: media(`${cover}.jpg`),
      order_price,
      ship_price: shop_type === 12 ? 600 : 0,
      order_status,
      pay_status,
      ship_status: shop_type === 12 ? 3 : 2,
      pay_type: pay_status === 1 ? 0 : 1 + (id % 2),
      commission: Math.round(order_price * 0.12),
      parent_commission: distributor_id === 1 ? 0 : Math.round(order_price * 0.03),
      created_at: clock.at(days, `${10 + (id % 9)}:${12 + id}`),
    };
  };
  const accounting: Item = [1, 101, "初级会计实务·零基础精讲班", "course-101", 59800];
  const python: Item = [1, 110, "Python 零基础入门", "course-110", 19900];
  const teacher: Item = [2, 104, "小学教师资格证·笔试全程班", "course-104", 68000];
  const notebook: Item = [12, 602, "禾屿错题本 活页款", "goods-602", 2990];
  order(accounting, [1, 2], [0, 1, 2]);
  order(notebook, [1, 3], [-1, 1, 2]);
  order(python, [1, 5], [-1, 1, 1]);
  order(teacher, [1, 6], [-6, 2, 2]);
  order(python, [1, 8], [-12, 3, 5]);
  order(accounting, [1, 10], [-33, 2, 2]);
  order(teacher, [1, 3], [-58, 2, 2]);
  order(python, [4, 5], [0, 1, 2]);
  order(accounting, [4, 6], [-20, 2, 2]);
  order(notebook, [7, 2], [-9, 2, 2]);

  const withdrawAccounts: Record<string, WithdrawAccount> = {
    1: {
      id: 1,
      learner_id: 1,
      type: 1,
      incarnate_name: "林小满",
      incarnate_account: "13800000001",
      is_default: 0,
    },
  };
  const withdrawals: Record<string, Withdrawal> = {
    1: {
      id: 1,
      learner_id: 1,
      amount: 8000,
      tax_amount: 0,
      audit_status: 1,
      audit_msg: "",
      invoice_url: "",
      type: 1,
      status: 1,
      client: 2,
      created_at: clock.at(-25, "11:30"),
    },
    2: {
      id: 2,
      learner_id: 1,
      amount: 5000,
      tax_amount: 0,
      audit_status: 2,
      audit_msg: "收款账号与实名信息不一致",
      invoice_url: "",
      type: 1,
      status: 2,
      client: 2,
      created_at: clock.at(-48, "16:05"),
    },
  };
  return {
    distributors,
    distributeLevels,
    customers,
    distributeOrders,
    withdrawAccounts,
    withdrawals,
  };
}
